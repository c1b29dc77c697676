import { cw } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import type { Task_Spell } from '@/tasks/Task_Spell';
import type { TaskKey } from '@/tasks/TaskKey';
import { atLeastReach } from '@/view/reach';

/** With what lies between the keys. */
export const keySize = () => atLeastReach(cw(44));

/** The rows of the task. One that is wider than the screen becomes several. */
export function getKeyboardRows(task: Task_Spell): TaskKey[][] {
  const most = Math.floor(screenWidth() / keySize());
  return task.getKeyRows().flatMap((row) => {
    const length = Math.ceil(row.length / Math.ceil(row.length / most));
    return row.flatMap((_, i) => (i % length ? [] : [row.slice(i, i + length)]));
  });
}
