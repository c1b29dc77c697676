import { gState } from '@/core/gState';
import type { Lesson } from '@/course/Lesson';
import { LessonFlowState } from './LessonFlowState';
import { NormalLessonPath } from './NormalLessonPath';
import { traced } from './traced';

/** Gives a normal lesson a new run, unless the learner is in the middle of one. */
export const generateLessonPath_normalLesson = traced(
  'generateLessonPath_normalLesson',
  (lesson: Lesson | null = gState.activeLesson): void => {
    if (!lesson?.isNormalLesson()) throw new Error('2a6ce0b94d');
    const flowState = lesson.getFlowState();
    if (flowState && !flowState.getIfFinished()) return;
    // Their paths, made from what teachers wrote for each sign, aren't built yet.
    if (lesson.getFragmentsByLuId() || lesson.getIfRepLesson())
      throw new Error(`Lessons with fragments and repetition lessons can't be taken yet, ${lesson.getId()}`);
    lesson.setFlowState(new LessonFlowState({ lesson, ...new NormalLessonPath(lesson).generate() }));
  },
);
