import { gState } from '@/core/gState';
import { getCourseLessons } from '@/course/getCourseLessons';
import { LessonFlowState } from '@/engine/LessonFlowState';
import type { Task } from '@/tasks/Task';

/** Answers then take their usual way. Half of the lesson is always left, so it never ends. */
export function pretendToBeInLesson(task: Task): void {
  const lesson = getCourseLessons()[0]!;
  gState.activeLesson = lesson;
  gState.isInNormalLesson = true;
  gState.activeFlowState = new LessonFlowState({
    lesson,
    mainFlow: [task, task],
    noCongratScreens: true,
    noLast2: true,
  });
}
