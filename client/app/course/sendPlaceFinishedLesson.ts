/*
 * Turns the end of a lesson into a FlowPlan and opens its first page. sendPlaceFinishedLesson
 * registers the completion and finds the next lesson; planPages then lines up the optional streak
 * and notification pages, FinishedLessonPage, perhaps NewModulePage, and one closing page. The
 * functions handed to the plan change gState only when their page's turn comes. Other code reaches
 * the entry point through registry, whose own functions must be registered before it is called.
 */
import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { reportLocal } from '@/core/reportLocal';
import { trackObj } from '@/core/trackObj';
import { FlowPlan } from './FlowPlan';
import { getIfToAskForNotifications } from './getIfToAskForNotifications';
import { getIndexOfFurthestModuleWithDoneLesson } from './getIndexOfFurthestModuleWithDoneLesson';
import { getModuleTaken } from './getModuleTaken';
import { getNextLesson } from './getNextLesson';
import type { Lesson } from './Lesson';
import type { Module } from './Module';

declare module '@/core/registry' {
  interface Registry {
    sendPlaceFinishedLesson: typeof sendPlaceFinishedLesson;
  }
}

/** Records that the active lesson is finished, plans the pages that follow and opens the first of them. */
export function sendPlaceFinishedLesson(): void {
  trackObj.IN('sendPlaceFinishedLesson');
  // Comes first, so that whatever it records is in place when the next lesson is looked up and the
  // plan reads gState.
  registry.registerFinishActiveLesson!();
  const lesson = gState.activeLesson!;
  const next = getNextLesson(lesson);
  if (!next && !gState.isInFastTestMode) reportLocal(`No next lesson found for ${lesson.getId()}`);
  trackObj.INCR('sendPlaceFinishedLesson');

  // Stored before the first page opens, so that this plan is already the active one during that
  // page change.
  gState.activeFlowPlan = planPages(lesson, next);
  gState.activeFlowPlan.goFirstPage();
  trackObj.OUT('sendPlaceFinishedLesson');
}
registry.sendPlaceFinishedLesson = sendPlaceFinishedLesson;

function planPages(lesson: Lesson, next: Lesson | null): FlowPlan {
  const module = getModuleTaken(lesson);
  const nextModule = next && getModuleOfNext(next, lesson, module);
  const { isInOnboarding, streakWasJustExtended } = gState;
  const plan = new FlowPlan();
  // Deferred, so activeModule stays as it was until the learner moves on. It becomes null when no
  // lesson follows.
  const enterNextModule = () => {
    gState.activeModule = nextModule;
  };

  if (streakWasJustExtended) plan.addToPlan('StreakWasExtendedPage');
  const cameFromWelcomePage = registry.whichPageCameLast!('WelcomePage', 'HomePage');
  if (!isInOnboarding && cameFromWelcomePage && getIfToAskForNotifications()) plan.addToPlan('AskNotificationsPage');
  plan.addToPlan('FinishedLessonPage');
  if (!isInOnboarding && nextModule && opensNewModule(nextModule, next, module)) {
    plan.addToPlan('NewModulePage', enterNextModule, 'SEND_TO_PAGE');
  }

  const { skipModulePage, directLessonToLesson } = abParams.lessonEnter;
  // Wins over skipModulePage, but needs a next lesson; at the end of the course one of the other
  // branches closes the plan.
  if (directLessonToLesson && next) {
    const enterNextLesson = () => {
      enterNextModule();
      registry.enterLesson!(next);
    };
    // Here the function itself leads to the page, through enterLesson; with SEND_TO_PAGE the plan
    // opens the page.
    plan.addToPlan('LessonPage', enterNextLesson, 'FUN_SENDS_TO_PAGE');
  } else if (skipModulePage) {
    plan.addToPlan('HomePage');
  } else {
    const showModule = () => {
      // At the end of the course none follows, and the page shows this one.
      gState.lastActiveModule = module;
      enterNextModule();
      registry.trimPageHistoryBackTo!('HomePage');
    };
    plan.addToPlan('ModulePage', showModule, 'SEND_TO_PAGE');
  }
  return plan;
}

/** The next lesson may stand in an earlier module as well. */
function getModuleOfNext(next: Lesson, lesson: Lesson, module: Module): Module {
  // After a module's last lesson the following module is tried, otherwise the same one. If that
  // has no place for next, or no module follows, the lesson's own getModule decides.
  const following = module.lessons.at(-1) === lesson ? module.getCourse().getNextModule(module) : module;
  return following?.lessons.includes(next) ? following : next.getModule();
}

/** Only the first time, while no lesson of a later module is done. */
function opensNewModule(nextModule: Module, next: Lesson | null, module: Module): boolean {
  // The new module must open with next and must not be the first of the course. Once a lesson of a
  // later module is done, the furthest index no longer equals this module's, and the page is left
  // out.
  return (
    nextModule !== module &&
    nextModule.getLessons()[0] === next &&
    nextModule.getIndexInCourse() !== 0 &&
    getIndexOfFurthestModuleWithDoneLesson() === module.getIndexInCourse(true)
  );
}
