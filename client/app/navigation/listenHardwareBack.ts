import { gState } from '@/core/gState';
import { onBackPress } from '@/platform/backButton';
import { isPhoneApp } from '@/platform/os';
import { goPreviousPage } from './goPreviousPage';
import { isOverlayOpen, pressBackdrop } from './overlays';

/** The phone's or browser's back button goes back through the app's pages. Only the browser leaves from the first one. */
export function listenHardwareBack(): void {
  onBackPress(() => {
    if (isOverlayOpen()) {
      pressBackdrop();
      return true;
    }
    const isAtStart = !gState.activePage || (gState.activePage === 'HomePage' && gState.pageHistory.length <= 1);
    if (!isAtStart) goPreviousPage();
    return isPhoneApp || !isAtStart;
  });
}
