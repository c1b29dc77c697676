import { addPageTimingParams } from '@/analytics/addPageTimingParams';
import type { EventParams } from '@/analytics/addParamsForEvent';
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';

/** Tells how the question on screen was answered. */
export function logQuestionInteraction(): void {
  const question = gState.activeQuestionaireStep!;
  logEventSegmentInABit('Question interaction', {
    questionId: question.id,
    questionHeader: question.headerId,
    answerIds: question.getAnswerIds(),
    answerTexts: question.getAnswerTexts(),
    wasAnswered: question.getIfAnswered(),
  });
}

/** For an event at a page's end: it names that page, and the next one doesn't wait for it. */
export function logEventSegmentInABit(name: string, params: EventParams = {}, ms = 250): void {
  addPageTimingParams(params);
  setTimeout(() => logEventSegment(name, params), ms);
}
