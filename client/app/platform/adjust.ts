/*
 * Imports the attribution library only when someone asks for it.
 */
import type { LoadAdjust } from './adjust.types';

export const loadAdjust: LoadAdjust = () => import('react-native-adjust');
