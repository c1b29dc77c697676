import { gState } from '@/core/gState';
import { getCourseLessons } from '@/course/getCourseLessons';
import { Lesson } from '@/course/Lesson';
import { LessonFlowState } from '@/engine/LessonFlowState';
import { stopKeepingRecords } from '@/records/stopKeepingRecords';
import type { Task } from '@/tasks/Task';

/** Asks the same task again and again. */
class OneTaskFlow extends LessonFlowState {
  override logTaskAnswer() {}

  override setNextElement() {
    if (this.currentElement?.objectType === 'Task') this.currentElement.reset();
  }
}

/** Answers then take their usual way, but to no lesson of the course and not into the developer's own records. */
export function pretendToBeInLesson(task: Task): void {
  void stopKeepingRecords();
  const module = getCourseLessons()[0]!.getModule();
  const lesson = new Lesson({ id: 'Workshop', lessonType: 'NORMAL_LESSON', luIds: [], module });
  gState.activeLesson = lesson;
  gState.isInNormalLesson = true;
  gState.activeFlowState = new OneTaskFlow({ lesson, mainFlow: [task] });
  lesson.setFlowState(gState.activeFlowState);
}
