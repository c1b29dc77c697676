/*
 * Makes a named page the active one and records the move. `move` changes the state and the history
 * first, then notifies the listeners, and after that settles the onboarding and runs the
 * follow-up. The follow-up needs the settings of the page left, so they are taken before anything
 * changes.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { abParams } from '@/core/abParams';
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { notify } from '@/core/notify';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { setStateVar, setStateVars } from '@/core/stateVars';
import { trackObj } from '@/core/trackObj';
import { addBackStep } from '@/platform/backButton';
import { getOnboardingStartPages } from './onboardingFlow';
import { followPageChange } from './pageChangeFollowUp';
import type { PageName } from './pageRegistry';

declare module '@/core/registry' {
  interface Registry {
    goPage: typeof goPage;
  }
}

/** Moves to a page by its name. One written in the code must be in the list; what comes from outside is looked up. */
export function goPage<Name extends string>(name: string extends Name ? Name : PageName): void {
  prodWrap(() => {
    trackObj.IN('goPage');
    try {
      // The hook may send the move elsewhere; a falsy result keeps the name asked for.
      move(doEval<string>('goPage 1', name) || name);
    } finally {
      trackObj.OUT('goPage');
    }
  }, 'goPage');
}
registry.goPage = goPage;

function move(name: string): void {
  if (settings.dontUpdateScreen) return;
  // Types don't bind what the hook returns at run time.
  if (typeof name !== 'string') throw new Error('b73e7e9d6b6a1');
  // Without this a second press would add the page to the history twice, and "back" would seem to
  // do nothing.
  if (name === gState.activePage) {
    logToDevConsole(`goPage ${name} same`);
    return;
  }
  const settingsOfPageLeft = gState.activePageSettings;
  gState.activePage = name;
  // `goPreviousPage` shortens this list, but not the two below.
  gState.pageHistory.push(name);
  gState.pageHistoryReal.push(name);
  gState.pageHistoryMs.push(Date.now());
  gState.pageVisitCount += 1;
  gState.activeFlowPlan?.updateOnPageChange(name);
  trackObj.INCR('goPage');
  // Home as the very first page has nothing behind it, so it gets no back step.
  if (name !== 'HomePage' || gState.pageHistory.length > 1) addBackStep();

  notify('Page was changed');
  // Can hold back only what follows: the page is already changed and announced.
  if (doEval('goPage 2', name)) return;
  markOnboarding(name);
  followPageChange(name, settingsOfPageLeft);
}

function markOnboarding(name: string): void {
  if (!abParams.onboarding.useOnboarding) return;
  // Someone already in the onboarding doesn't start it again on another start page, so
  // `msOnboardingStart` keeps its first value.
  if (!gState.isInOnboarding && getOnboardingStartPages().has(name)) {
    gState.isInOnboarding = true;
    setStateVars({ msOnboardingStart: Date.now(), onboardingStatus: 'Initiated' });
  } else endOnboardingMaybe(name);
}

/** Whoever has got there, forwards or back, is through with it. */
export function endOnboardingMaybe(name: string): void {
  // Ends it once: the flag is cleared below, so later visits to home log nothing.
  if (!gState.isInOnboarding || (name !== 'HomePage' && name !== 'ModulePage')) return;
  gState.isInOnboarding = false;
  setStateVar('onboardingStatus', 'Completed');
  logEventSegment('Completed onboarding');
}
