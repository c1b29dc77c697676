import { gState } from '@/core/gState';
import { onBackPress } from '@/platform/backButton';
import { isPhoneApp } from '@/platform/os';
import { goPreviousPage } from './goPreviousPage';
import { handleBackOrExitPress } from './handleBackOrExitPress';
import { isOverlayOpen, pressBackdrop } from './overlays';

/** They first close what is open in them, such as a sign. */
const pagesWithSteps = new Set(['CollectionPage', 'CollectionEditPage']);

/** The phone's or browser's back button closes what lies on top, goes back a page, and leaves the app from the first. */
export function listenHardwareBack(): void {
  onBackPress(() => {
    if (isOverlayOpen()) pressBackdrop();
    else if (isFirstPage()) return false;
    else if (isPhoneApp && pagesWithSteps.has(gState.activePage)) handleBackOrExitPress();
    else return goBack();
    return true;
  });
}

/** Between two visits of the home page there may be finished lessons only: such a press leads on, too. */
function goBack(): boolean {
  const pageLeft = gState.activePage;
  goPreviousPage();
  return gState.activePage !== pageLeft;
}

function isFirstPage(): boolean {
  const { activePage, pageHistory } = gState;
  if (activePage !== 'HomePage') return !activePage || activePage === 'WelcomePage';
  // On phones the welcome and its questions lie behind the first visit, or the page of a link.
  const first = isPhoneApp ? pageHistory.indexOf('HomePage') : 0;
  return pageHistory.length - 1 <= first;
}
