/*
 * Names the platform once, at load: Android, iOS or otherwise Web.
 */
import { isAndroid, isIos } from '@/platform/os';

export const deviceTypeStr = isAndroid ? 'Android' : isIos ? 'iOS' : 'Web';
