import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { report } from '@/core/report';
import type { Lesson } from '@/course/Lesson';
import { generatePathFragmentLesson } from './fragmentPath/generatePathFragmentLesson';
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
    if (!lesson.getFragmentsByLuId() && !lesson.getIfRepLesson()) {
      generateOwnPath(lesson);
      return;
    }
    // Without what teachers wrote, the lesson is one like any other: nobody is kept from going on in the course.
    prodWrap(
      () => void generatePathFragmentLesson(lesson),
      (error) => {
        report('generatePathFragmentLesson', error);
        generateOwnPath(lesson);
      },
    );
  },
);

function generateOwnPath(lesson: Lesson): void {
  lesson.setFlowState(new LessonFlowState({ lesson, ...new NormalLessonPath(lesson).generate() }));
}
