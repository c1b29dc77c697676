import { gState } from '@/core/gState';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';

/** Keeps the answer as it stands; the learner may still change it. */
export function saveQuestionaireAnswer(): void {
  const question = gState.activeQuestionaireStep;
  if (!question) throw new Error('fc45fa5745');
  const stats = gState.statsObject!;
  stats.setAnswer(question.id, question.getAnswerIdOrIds());
  if (question.id === 'why-here') stats.specifyReasonsForLearning(question.getAnswerIds());
  saveStatsObjInABit(3000);
}
