/*
 * Runs `goOn` at once if the terms are ticked, and otherwise asks in a popup. OK there counts as
 * ticking them; Cancel closes the popup and changes neither value.
 */
import { gState } from '@/core/gState';
import { setStateVars } from '@/core/stateVars';
import { closeOverlays, openOverlay } from '@/navigation/overlays';
import { PopupBoxObj } from '@/navigation/PopupBoxObj';
import { trans } from '@/texts/trans';

/** Leads on from the welcome page, after the terms were accepted. */
export function tryGoingFurther(goOn: () => void): void {
  if (gState.tosCheckButtonValue === 1) {
    goOn();
    setStateVars({ hasFinishedWelcomePage: 1 });
    return;
  }
  openOverlay({
    popupBoxObj: new PopupBoxObj({
      boxId: 'TOS',
      faceId: 'CONTENT',
      headerText: trans('Do you accept our Privacy Policy and Terms Of Service?'),
      text: trans('You need to accept Terms Of Service and Privacy Policy before going further.'),
      button1Text: trans('Cancel'),
      button1Type: 'SEE-THROUGH',
      button1OnPress: closeOverlays,
      button2Text: trans('OK'),
      button2Type: 'ORANGE',
      button2OnPress() {
        // Closed before `goOn` runs, so that an overlay opened by `goOn` isn't closed along with
        // the popup.
        closeOverlays();
        goOn();
        setStateVars({ tosCheckButtonValue: 1, hasFinishedWelcomePage: 1 });
      },
    }),
  });
}
