/*
 * Asks for the window at each call, so no width is cached.
 */
import { getWindow } from '@/platform/screen';

export const screenWidth = () => getWindow().width;
