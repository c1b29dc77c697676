import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { reportLocal } from '@/core/reportLocal';
import { trackObj } from '@/core/trackObj';
import { FlowPlan } from './FlowPlan';
import { getCourse } from './getCourse';
import { getIfToAskForNotifications } from './getIfToAskForNotifications';
import { getIndexOfFurthestModuleWithDoneLesson } from './getIndexOfFurthestModuleWithDoneLesson';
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
  registry.registerFinishActiveLesson!();
  const lesson = gState.activeLesson!;
  const module = getModuleTaken(lesson);
  const next = module ? (module.getNextLesson(lesson) ?? getNextLesson()) : getNextLesson(lesson);
  if (!next && !gState.isInFastTestMode) reportLocal(`No next lesson found for ${lesson.getId()}`);
  trackObj.INCR('sendPlaceFinishedLesson');

  gState.activeFlowPlan = planPages(lesson, module ?? lesson.getModule(), next);
  gState.activeFlowPlan.goFirstPage();
  trackObj.OUT('sendPlaceFinishedLesson');
}
registry.sendPlaceFinishedLesson = sendPlaceFinishedLesson;

/** A few lessons stand in two modules. The learner goes on in the one they came from, or in the one after it. */
function getModuleTaken(lesson: Lesson): Module | undefined {
  const modules = getCourse().getModules();
  const index = modules.findIndex((module) => module.id === gState.lastActiveModule?.id);
  return [modules[index], modules[index + 1]].find((module) => module?.lessons.includes(lesson));
}

function planPages(lesson: Lesson, module: Module, next: Lesson | null): FlowPlan {
  const { isInOnboarding, streakWasJustExtended } = gState;
  const plan = new FlowPlan();
  const enterNextModule = () => {
    gState.activeModule = next?.getModule() ?? null;
  };

  if (streakWasJustExtended) plan.addToPlan('StreakWasExtendedPage');
  const cameFromWelcomePage = registry.whichPageCameLast!('WelcomePage', 'HomePage');
  if (!isInOnboarding && cameFromWelcomePage && getIfToAskForNotifications()) plan.addToPlan('AskNotificationsPage');
  plan.addToPlan('FinishedLessonPage');
  if (!isInOnboarding && next && opensNewModule(next, lesson, module)) {
    plan.addToPlan('NewModulePage', enterNextModule, 'SEND_TO_PAGE');
  }

  const { skipModulePage, directLessonToLesson } = abParams.lessonEnter;
  if (directLessonToLesson && next) {
    plan.addToPlan('LessonPage', () => registry.enterLesson!(next), 'FUN_SENDS_TO_PAGE');
  } else if (skipModulePage) {
    plan.addToPlan('HomePage');
  } else {
    const showModule = () => {
      enterNextModule();
      registry.trimPageHistoryBackTo!('HomePage');
    };
    plan.addToPlan('ModulePage', showModule, 'SEND_TO_PAGE');
  }
  return plan;
}

/** Only the first time, while no lesson of a later module is done. */
function opensNewModule(next: Lesson, lesson: Lesson, module: Module): boolean {
  const nextModule = next.getModule();
  return (
    nextModule !== module &&
    nextModule.getLessons()[0] === next &&
    nextModule.getIndexInCourse() !== 0 &&
    getIndexOfFurthestModuleWithDoneLesson() === module.getIndexInCourse(lesson.getIfForOnboarding())
  );
}
