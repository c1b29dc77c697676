/*
 * Leaves the page by the first way that applies: a handler of its own, reopening the collection's
 * intro, or the previous page.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { goPreviousPage } from './goPreviousPage';
import { logLeftLesson } from './logLeftLesson';

/** What the icon at the top left does. */
export function handleBackOrExitPress(): void {
  // Kept beforehand, because `leave` may change `activePage` and the lesson would no longer be
  // recognised.
  const pagePressedOn = gState.activePage;
  leave();
  if (pagePressedOn === 'LessonPage') logLeftLesson('Leaving page');
}

function leave(): void {
  const ownHandler = gState.onPressExitIcon ?? gState.activePageSettings?.getOnPressBackOrExitIcon();
  if (ownHandler) ownHandler();
  else if (gState.activePage === 'CollectionPage' && gState.activeCollectionState === 'DROP-UP-CLOSED') {
    gState.activeCollectionState = 'INTRO-DROP-UP';
    notify('Update collection-page');
  } else goPreviousPage();
}
