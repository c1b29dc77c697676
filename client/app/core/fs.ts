import { isPhoneApp } from '@/platform/os';
import { cw } from './cw';
import { doEval } from './doEval';
import { isDevMode } from './isDevMode';
import { registry } from './registry';

declare module './registry' {
  interface Registry {
    fs: typeof fs;
  }
}

const growth = isPhoneApp ? 1.15 : isDevMode ? 1.1 : 1;

/** Pixels for a font size of the design. */
export const fs = (x: number): number => doEval<number>('fs', x) || cw(x) * growth;
registry.fs = fs;
