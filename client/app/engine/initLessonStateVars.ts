import { gState } from '@/core/gState';
import { generateLessonPath_normalLesson } from './generateLessonPath_normalLesson';
import { generateLessonPath_staticLesson } from './generateLessonPath_staticLesson';
import { traced } from './traced';

/** Prepares the run of the active lesson. Normal and static lessons go on where the learner left them. */
export const initLessonStateVars = traced('initLessonStateVars', (): void => {
  const lesson = gState.activeLesson;
  if (!lesson) throw new Error('e91d2b47c0');
  if (lesson.isChatLesson()) gState.activeChatSteps = lesson.getChatFlow().slice(0, 1);
  else if (lesson.isNormalLesson()) generateLessonPath_normalLesson(lesson);
  else if (lesson.isStaticLesson()) {
    const flowState = lesson.getFlowState();
    if (!flowState || flowState.getIfFinished()) generateLessonPath_staticLesson(lesson);
  }
});
