/*
 * Skips the current page by its own handler if it has one, else by the onboarding's order; outside
 * the onboarding a press without a handler is only reported.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { goFurther } from './goFurther';

declare module '@/core/registry' {
  interface Registry {
    enterOnboardingLesson: () => void;
  }
}

export function handleSkipIconPress(): void {
  // Asked first, so a page with a handler, such as the lesson page, never reaches the cases below.
  const ownHandler = gState.activePageSettings?.getOnPressSkipIcon();
  if (ownHandler) ownHandler();
  else if (gState.activePage === 'LetsTryYourFirstLessonPage') registry.enterOnboardingLesson?.();
  // These two ask before they let go, with a button of their own.
  else if (gState.activePage === 'WelcomeEmailPage' || gState.activePage === 'WelcomeNamePage') return;
  else if (gState.isInOnboarding) goFurther('Onboarding-flow continue');
  else report('2882b432b3');
}
