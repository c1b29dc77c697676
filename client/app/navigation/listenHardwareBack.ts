import { gState } from '@/core/gState';
import { onBackPress } from '@/platform/backButton';
import { isPhoneApp } from '@/platform/os';
import { goPreviousPage } from './goPreviousPage';

/** The phone's or browser's back button goes back through the app's pages. Only the browser leaves from the first one. */
export function listenHardwareBack(): void {
  onBackPress(() => {
    if (!gState.activePage) return isPhoneApp;
    const isAtStart = gState.pageHistory.length <= 1 && gState.activePage === 'HomePage';
    if (isAtStart) return isPhoneApp;
    goPreviousPage();
    return true;
  });
}
