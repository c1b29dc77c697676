/*
 * Sets the icons of the lesson page and what leaving it does, which depends on whether the
 * onboarding is running.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { goFurther } from './goFurther';
import { goPreviousPage } from './goPreviousPage';
import { logLeftLesson } from './logLeftLesson';
import { PageSettings } from './PageSettings';
import { whichPageCameLast } from './pageHistory';

/**
 * Functions rather than values, since the settings are built once while the onboarding can end
 * later.
 */
const isInOnboarding = () => gState.isInOnboarding;
const isOutsideOnboarding = () => !gState.isInOnboarding;

/** A guest who came to the lesson straight from the welcome page. */
export const getIfLessonAfterWelcomePage = () =>
  !gState.authToken && whichPageCameLast('WelcomePage', 'HomePage') === true;

export const lessonPageSettings = new PageSettings({
  topBar: {
    showExitIcon: isInOnboarding,
    showBackIcon: isOutsideOnboarding,
    showSkipIcon: isInOnboarding,
    showFlagIcon: isOutsideOnboarding,
  },
  // After the welcome page a guest goes back, where "Exit from lesson" would lead home.
  onPressBackOrExitIcon() {
    if (gState.isInOnboarding) goFurther('Skip lesson');
    else if (getIfLessonAfterWelcomePage()) goPreviousPage();
    else goFurther('Exit from lesson');
  },
  onPressSkipIcon: () => goFurther('Skip lesson'),
  // A finished lesson wasn't left early, so going to `FinishedLessonPage` isn't logged as leaving.
  onLeaveForNewPage(newPage) {
    if (!newPage) report('b8287fb735');
    if (newPage !== 'FinishedLessonPage') logLeftLesson('Leaving page');
  },
});
