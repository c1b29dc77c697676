import { useState } from 'react';
import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { resetActiveLessonState } from '@/engine/resetActiveLessonState';
import { LearnContent } from '@/lessonScreens/LearnContent';
import { Task_Options } from '@/tasks/Task_Options';
import { pretendToBeInLesson } from '../pretendToBeInLesson';

/** One task as a lesson shows it, for whoever changes its screen. */
export function TaskTypeWorkshop() {
  useState(beginTask);
  return <LearnContent />;
}

function beginTask(): void {
  const task = new Task_Options({
    taskType: 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS',
    mainLu: getLU('Tree')!,
    options: [getLU('Name')!, getLU('Sign')!],
  });
  // What an earlier panel or lesson has left would be shown in its place.
  resetActiveLessonState();
  pretendToBeInLesson(task);
  gState.activeTask = task;
}
