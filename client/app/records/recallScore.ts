import { registry } from '@/core/registry';
import type { FlashCardResponse } from '@/course/FlashCardResponse';
import type { TaskResponse } from '@/tasks/TaskResponse';

export type SignResponse = TaskResponse | FlashCardResponse;

export function responseIndicatesRecall(response: SignResponse): boolean {
  if (response.objectType === 'TaskResponse') return response.getIfAnswerWasCorrect();
  return response.objectType === 'FlashCardResponse' && response.whetherUserClaimedToRememberWell();
}

export const isHardToGuess = (response: TaskResponse): boolean =>
  !!registry.taskTypesWhetherHardToGuess?.[response.getTaskType()];

/** The newest responses up to the last one without recall, the newest first. */
export function newestRecalled(
  responses: readonly SignResponse[],
  mayCount: (response: SignResponse) => boolean = () => true,
): SignResponse[] {
  const end = responses.findLastIndex((response) => !responseIndicatesRecall(response) || !mayCount(response));
  return responses.slice(end + 1).reverse();
}

/** 1, 2, 2.5, 3 or 4 by the newest run of recalled answers. From 3 on the sign counts as learnt. */
export function getRecallScoreOfRun(run: readonly SignResponse[]): number {
  const strong = run.filter(
    (response) => response.objectType === 'FlashCardResponse' || isHardToGuess(response),
  ).length;
  if (strong >= 2) return 4;
  if (strong === 1) return run.length >= 3 ? 4 : 3;
  return [1, 2, 2.5, 3, 3, 3][run.length] ?? 4;
}
