import type { LanguageUnit } from '@/course/LanguageUnit';

/** Whether a learner who takes one unit for the other is right. No task shows both. */
export function meansTheSame(a: LanguageUnit, b: LanguageUnit): boolean {
  const conceptId = a.getConceptId();
  if (a === b || (conceptId && conceptId === b.getConceptId())) return true;
  const answers = getAnswers(b);
  return getAnswers(a).some((answer) => answers.includes(answer));
}

const getAnswers = (unit: LanguageUnit) => unit.getAllAnswersDeemedCorrect().map((answer) => answer.toLowerCase());
