/*
 * Puts the platform flags on the registry in a single assignment.
 */
import { Platform } from 'react-native';
import { registry } from '@/core/registry';
import { isAndroid, isIos } from '@/platform/os';

declare module '@/core/registry' {
  interface Registry {
    isAndroid: boolean;
    isIos: boolean;
    isPad: boolean | undefined;
    isPhone: boolean;
    isDesktop: boolean;
  }
}

/** For developer pages and hooks. */
export function setPlatformGlobals(): void {
  // Where Platform has no isPad key this stays undefined, so isPhone below comes out true there.
  const isPad = 'isPad' in Platform ? Platform.isPad : undefined;
  Object.assign(registry, { isAndroid, isIos, isPad, isPhone: !isPad, isDesktop: false });
}
