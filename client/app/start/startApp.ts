import { gState } from '@/core/gState';
import { loadCode, MANY_TRIES } from '@/core/loadCode';
import { listenHardwareBack } from '@/navigation/listenHardwareBack';
import { loadFonts } from '@/platform/loadFonts';
import { isPhoneApp } from '@/platform/os';
import { initAnalyticsApp } from './initAnalyticsApp';
import { initSentry } from './initSentry';
import { initShared } from './initShared';
import { installGlobalErrorHandler } from './installGlobalErrorHandler';
import { listenKeyboard } from './listenKeyboard';
import { listenRefetchOnActive } from './listenRefetchOnActive';
import { setPlatformGlobals } from './setPlatformGlobals';

/** From the first drawing to the first page. Rejects when there is no page to show. */
export async function startApp(): Promise<void> {
  gState.lastOpenMs = Date.now();
  gState.firstOpenInRamMs ??= gState.lastOpenMs;
  installGlobalErrorHandler();
  const fonts = loadFonts().catch((error) => console.warn('The fonts could not be loaded', error));
  setTimeout(initSentry, 3000);
  setPlatformGlobals();
  initAnalyticsApp();
  listenRefetchOnActive();
  listenHardwareBack();
  listenKeyboard();
  // A phone never redraws a text for a font that comes later.
  if (isPhoneApp) await fonts;
  await initShared();
  const { workInBackground } = await loadCode(() => import('./workInBackground'), MANY_TRIES);
  workInBackground();
}
