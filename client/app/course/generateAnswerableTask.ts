import type { StaticTaskParams } from '@/curriculum/contentTypes';
import type { Task } from '@/tasks/Task';
import { generateStaticTask } from './generateStaticTask';
import type { Lesson } from './Lesson';

/**
 * A missed task may come back until it is answered: one without its right answer would never end. One without a wrong
 * answer asks nothing.
 */
export function generateAnswerableTask(params: StaticTaskParams, lesson: Lesson): Task {
  const task = generateStaticTask(params, lesson);
  if (!task.canBeAnswered()) throw new Error(`Nothing is right, or nothing wrong, in ${task.getTaskType()}`);
  return task;
}
