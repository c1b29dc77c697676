/*
 * Submits the active task's answer if it is ready, ignores presses after submission, and otherwise
 * asks for an answer first.
 */
import { gState } from '@/core/gState';
import { trans } from '@/texts/trans';
import { alertMaybe } from './alertMaybe';
import { respondToTask } from './respondToTask';

export function onPressCheckIcon(): void {
  const task = gState.activeTask;
  if (task?.answerHasBeenSubmitted()) return;
  if (task?.answerCanBeSubmitted()) respondToTask();
  else alertMaybe(trans('Answer the task first'));
}
