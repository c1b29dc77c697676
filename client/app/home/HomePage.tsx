/*
 * Prepares the shared state for the start page and leaves the drawing to `HomePageContent`. The
 * constructor does its part before the first render, so the content already sees the recalculated
 * streak; the rest waits until the page is mounted.
 */
import { hideFirstOnboardingLesson } from '@/analytics/experiments/lessonAvailability';
import { identifyUser } from '@/analytics/identifyUser';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { settings } from '@/core/settings';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { isPhoneApp } from '@/platform/os';
import { alertIfRundo } from './alertIfRundo';
import { HomePageContent } from './HomePageContent';

const pageSettings = new PageSettings({
  path: '/',
  topBar: { showBackIcon: true },
  postMountFunction: () => {
    gState.lessonUserStartedEntering = null;
    // Only in the phone app outside dev mode, and not when there is a flash message.
    if (isPhoneApp && !isDevMode && !gState.flashMessage) alertIfRundo(settings.codeDate, 5000);
  },
});

/** Where the learner sees what comes next. */
export default class HomePage extends Page {
  constructor(props: object) {
    super(props, 'HomePage', pageSettings);
    // Clearing the flag keeps a later visit from reporting the onboarding as completed again.
    if (gState.isInOnboarding) {
      identifyUser({ onboardingStatus: 'Completed', lastPageOnboarding: null });
      gState.isInOnboarding = false;
    }
    // The argument is false only for English speakers outside the UK.
    hideFirstOnboardingLesson(!settings.isEnglishSpeaking || settings.isUK);
    // Lookups by kind would otherwise still find the fields of an earlier page.
    gState.activeInputFields = null;
    // The app may have been open since yesterday.
    calculateStreakStuff();
  }

  override render() {
    return <HomePageContent />;
  }
}
