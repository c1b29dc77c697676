import type { Task_YesOrNo } from '@/tasks/Task_YesOrNo';

/** After a wrong yes: the sign, and that of the word in the question. Some words have none. */
export const getIfToShowBothSigns = (task: Task_YesOrNo): boolean =>
  task.answerHasBeenSubmitted() && task.userHasAnsweredYes() && !!task.getSecondaryLu()?.getVideoId();
