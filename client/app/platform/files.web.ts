import type { DeviceFiles } from './files.types';

/** A browser keeps what it has loaded in a cache of its own. */
export const files: DeviceFiles | null = null;
