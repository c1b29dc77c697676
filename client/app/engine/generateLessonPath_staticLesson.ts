/*
 * Resets the tasks of a static lesson and gives it a new flow state over its stored flow.
 */
import { gState } from '@/core/gState';
import type { Lesson } from '@/course/Lesson';
import { LessonFlowState } from './LessonFlowState';
import { traced } from './traced';

/** Starts a static lesson from its beginning. All its runs share the same tasks. */
export const generateLessonPath_staticLesson = traced(
  'generateLessonPath_staticLesson',
  (lesson: Lesson | null = gState.activeLesson): void => {
    if (!lesson) throw new Error('c05d8f7a31');
    const mainFlow = lesson.getStaticLessonFlow();
    if (!mainFlow.length) throw new Error(`There is nothing to show in ${lesson.getId()}`);
    // What the last run left on a task must not reach the new one. The checks above come first, so
    // a lesson that can't start keeps its tasks and flow state untouched.
    for (const element of mainFlow) if (element.objectType === 'Task') element.reset();
    lesson.setFlowState(
      new LessonFlowState({ lesson, mainFlow, noCongratScreens: true, noMistakeRedo: true, noLast2: true }),
    );
  },
);
