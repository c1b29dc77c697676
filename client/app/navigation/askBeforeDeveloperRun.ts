/*
 * Asks for consent in a dialog box before a reset or a playthrough. `start` is called only from
 * the OK button; Cancel merely closes the overlays.
 */
import { trans } from '@/texts/trans';
import { closeOverlays, openOverlay } from './overlays';
import { PopupBoxObj } from './PopupBoxObj';

const questions = {
  RESET: 'This deletes your account and everything you have learned. Do you want that?',
  PLAYTHROUGH: 'The app will now answer tasks by itself, at random and in your name. Do you want that?',
};

/** Links may offer what only developers need; the learner decides. */
export function askBeforeDeveloperRun(run: keyof typeof questions, start: () => void): void {
  openOverlay({
    popupBoxObj: new PopupBoxObj({
      text: trans(questions[run]),
      button1Text: trans('Cancel'),
      button1Type: 'SEE-THROUGH',
      button1OnPress: closeOverlays,
      button2Text: trans('OK'),
      button2Type: 'ORANGE',
      // Closing comes first, so an overlay that `start` opens isn't closed right after.
      button2OnPress: () => {
        closeOverlays();
        start();
      },
      closableOnClickOutside: true,
    }),
  });
}
