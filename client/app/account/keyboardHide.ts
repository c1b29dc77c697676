/*
 * Puts off a move until the keyboard has closed. Without an open keyboard it happens at once;
 * otherwise the keyboard's event or a timer sets it off, whichever comes first, unless the active
 * page has changed by then.
 */
import { Keyboard } from 'react-native';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { goFurther } from '@/navigation/goFurther';
import { goPage } from '@/navigation/goPage';
import type { PageName } from '@/navigation/pageRegistry';

const LONGEST_WAIT_MS = 500;

/** As `goFurther` and `goPage`, once the keyboard has gone: the next page then has its full height from the start. */
export const goFurtherOnKeyboardHide = (context: string): void => moveOnKeyboardHide(() => goFurther(context));
export const goPageOnKeyboardHide = (page: PageName): void => moveOnKeyboardHide(() => goPage(page));

function moveOnKeyboardHide(move: () => void): void {
  if (!gState.keyboardIsOpened) {
    move();
    return;
  }
  const pageToLeave = gState.activePage;
  let isWaiting = true;
  // Event and timer both end up here. The first call uses up the move even if the learner has
  // left, so coming back to the page sets off nothing later.
  const moveOnce = () => {
    if (isWaiting && gState.activePage === pageToLeave) move();
    isWaiting = false;
    listener.remove();
  };
  const listener = Keyboard.addListener('keyboardDidHide', moveOnce);
  setTimeout(moveOnce, LONGEST_WAIT_MS);
  try {
    Keyboard.dismiss();
  } catch (error) {
    report('The keyboard could not be closed', error);
  }
}
