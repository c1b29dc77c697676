/*
 * Copies each non-empty answer into the passed parameters as `answer_` plus its question; without
 * a stats object it adds nothing.
 */
import { gState } from '@/core/gState';
import type { EventParams } from './addParamsForEvent';

/** What the learner answered in the questionnaire. */
export function addAnswerParams(params: EventParams): void {
  if (!params) throw new Error('b52b9a1f25');
  for (const [question, answer] of Object.entries(gState.statsObject?.getAnswerObj() ?? {}))
    if (answer?.length) params[`answer_${question}`] = answer;
}
