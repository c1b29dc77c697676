/*
 * Decides where Continue leads after a lesson. The flow plan comes first, then an onboarding page,
 * the streak page, the home page if no lesson is left, and last the next lesson, directly or by
 * way of a list.
 */
import { abParams } from '@/core/abParams';
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getIfLessonIsDone } from '@/course/getIfLessonIsDone';
import { getNextLesson } from '@/course/getNextLesson';
import type { Lesson } from '@/course/Lesson';
import { enterLesson } from '@/engine/enterLesson';
import { getNextPageInOnboarding } from '@/navigation/getNextPageInOnboarding';
import { goPage } from '@/navigation/goPage';
import { goBackToPage } from '@/navigation/goPreviousPage';

/** On from a finished lesson: as planned when it ended, else to whatever comes next. */
export function onPressContinueLesson(): void {
  // A truthy result means the press has been dealt with.
  if (doEval('FinishedScreen onPressContinueLesson')) return;
  const { activeFlowPlan: plan, activeLesson, isInOnboarding } = gState;
  if (plan?.getNextPage()) {
    plan.goNextPage();
    return;
  }
  const next = getNextLesson(activeLesson);
  const onboardingPage = isInOnboarding && getNextPageInOnboarding();
  // The type check passes over both `false`, when not in onboarding, and a missing page.
  if (typeof onboardingPage === 'string') goPage(onboardingPage);
  else if (gState.streakWasJustExtended) goPage('StreakWasExtendedPage');
  else if (!next) goPage('HomePage');
  else if (abParams.lessonEnter.directLessonToLesson) enterLesson(next);
  else goToLessonList(next);
}

function goToLessonList(next: Lesson): void {
  const module = next.getModule();
  // An undone first lesson means a new module is being reached, except in the course's first one,
  // which has none before it.
  if (module.getLessons()[0] === next && !getIfLessonIsDone(next) && module.getIndexInCourse() !== 0) {
    // Set before the page opens, since both module pages read it from gState.
    gState.activeModule = module;
    goPage('NewModulePage');
  } else if (abParams.lessonEnter.skipModulePage) goPage('HomePage');
  else {
    gState.activeModule = module;
    // True means a page was found to go back to; otherwise this is reported and the home page
    // opened.
    if (goBackToPage('ModulePage', 'HomePage')) return;
    report('4d19ce07b2');
    goPage('HomePage');
  }
}
