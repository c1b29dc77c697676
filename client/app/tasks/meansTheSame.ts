import type { LanguageUnit } from '@/course/LanguageUnit';

/** Whether a learner who takes one unit for the other is right. No task shows both. */
export function meansTheSame(a: LanguageUnit, b: LanguageUnit): boolean {
  const conceptId = a.getConceptId();
  if (a === b || (conceptId && conceptId === b.getConceptId())) return true;
  return a.getAllAnswersDeemedCorrect().some((answer) => b.isDeemedCorrect(answer));
}
