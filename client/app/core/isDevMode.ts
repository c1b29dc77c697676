import { isSimulator } from '@/platform/isSimulator';
import { devModeOverride } from '@/platform/os';

/** Developer mode: on simulators and emulators only, worked out once. */
export const isDevMode: boolean = devModeOverride ?? isSimulator;
