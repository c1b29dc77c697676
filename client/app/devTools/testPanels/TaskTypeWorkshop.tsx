import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { LearnContent } from '@/lessonScreens/LearnContent';
import { Task_Options } from '@/tasks/Task_Options';

/** One task as a lesson shows it, for whoever changes its screen. */
export function TaskTypeWorkshop() {
  gState.activeTask = new Task_Options({
    taskType: 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS',
    mainLu: getLU('Tree')!,
    options: [getLU('Name')!, getLU('Sign')!],
  });
  return <LearnContent />;
}
