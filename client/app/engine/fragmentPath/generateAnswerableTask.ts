import { generateStaticTask } from '@/course/generateStaticTask';
import type { Lesson } from '@/course/Lesson';
import type { StaticTaskParams } from '@/curriculum/contentTypes';
import type { Task } from '@/tasks/Task';
import { Task_Options } from '@/tasks/Task_Options';

/** A missed task comes back until it is answered: one without its right option would never end. */
export function generateAnswerableTask(params: StaticTaskParams, lesson: Lesson): Task {
  const task = generateStaticTask(params, lesson);
  const isPick = task instanceof Task_Options && task.userCanOnlySelectOneOption();
  if (isPick && !task.getOptions().some((option) => task.getIfRightPick(option))) {
    throw new Error(`No option of ${task.getTaskType()} is right`);
  }
  return task;
}
