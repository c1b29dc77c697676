import { gState } from '@/core/gState';
import { subscribe } from '@/core/notify';
import { pageHasNavbar } from '@/core/pageHasNavbar';
import { registry } from '@/core/registry';
import { setStateVar } from '@/core/stateVars';
import { goPage } from '@/navigation/goPage';
import { closeOverlays, openOverlay } from '@/navigation/overlays';
import { PopupBoxObj } from '@/navigation/PopupBoxObj';
import { getAddress } from '@/records/farewell';
import { trans } from '@/texts/trans';

declare module '@/core/registry' {
  interface Registry {
    askToLogInAgain: typeof askToLogInAgain;
  }
}

let refusedToken: string | null = null;
let isToBeAsked = false;
/** Once each time the app is opened is enough. */
let msOfOpeningWithQuestion: number | undefined;

/**
 * For when the server no longer takes this device's log-in. It ends one that was begun without a code as soon as the
 * learner uses a code elsewhere. That is no log-out: what was learned here stays, and joins the rest at the next log-in.
 */
export function askToLogInAgain(): void {
  refusedToken = gState.authToken;
  if (msOfOpeningWithQuestion === gState.lastOpenMs) return;
  msOfOpeningWithQuestion = gState.lastOpenMs;
  isToBeAsked = true;
  askBetweenLessons();
}
registry.askToLogInAgain = askToLogInAgain;

export const isLogInOver = (): boolean => !!refusedToken && refusedToken === gState.authToken;

function askBetweenLessons(): void {
  if (!isToBeAsked || !pageHasNavbar()) return;
  isToBeAsked = false;
  if (isLogInOver()) offerCode();
}
subscribe('Page was changed', askBetweenLessons);

/** @param nextPage where the learner wants to get by logging in */
export function offerCode(nextPage = ''): void {
  const email = getAddress();
  openOverlay({
    popupBoxObj: new PopupBoxObj({
      headerText: trans('Please log in again'),
      text: trans(
        'Someone logged in as [email] on another device. Was that you? Then enter the code that we send there. What you learn here is kept.',
        email,
      ),
      textAlign: 'center',
      button1Text: trans('Later'),
      button1Type: 'SEE-THROUGH',
      button1OnPress: closeOverlays,
      button2Text: trans('Send code'),
      button2Type: 'ORANGE',
      button2OnPress() {
        closeOverlays();
        gState.pageToGoToWhenInited = nextPage;
        setStateVar('emailGivenInAuthFlow', email);
        goPage(email ? 'AuthCodePage' : 'LogInPage');
      },
    }),
  });
}
