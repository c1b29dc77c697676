import type { LanguageUnit } from '@/course/LanguageUnit';
import { inSigns } from './inSigns';

/** Whether a learner who takes one unit for the other is right: by what it means or by how it is signed. No task shows both. */
export function meansTheSame(a: LanguageUnit, b: LanguageUnit): boolean {
  const conceptId = a.getConceptId();
  if (a === b || (conceptId && conceptId === b.getConceptId()) || isSignedAlike(a, b)) return true;
  return a.getAllAnswersDeemedCorrect().some((answer) => b.isDeemedCorrect(answer));
}

function isSignedAlike(a: LanguageUnit, b: LanguageUnit): boolean {
  const videoId = a.getVideoId();
  if (videoId && videoId === b.getVideoId()) return true;
  const [gloss, otherGloss] = [a, b].map((unit) => unit.getGlossButtonTexts()?.join(' '));
  return !!gloss && !!otherGloss && inSigns(gloss) === inSigns(otherGloss);
}
