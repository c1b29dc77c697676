/*
 * Collects the words taught up to the lesson, then goes through the lesson's units in order. A
 * sentence without signs of its own gets those whose glosses occur in its gloss, written onto the
 * unit itself. Sentences with no gloss, no signs or overlapping ones land in a set of their own
 * and go no further; all other units are sorted by coverage. The results are left in the sets of
 * `varObj`.
 */
import { getAvailableCourseLessons } from '@/course/getAvailableCourseLessons';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import { noteContentError } from '@/course/noteContentError';
import { getGlossAltsStrSet } from '@/tasks/glossAlternatives';
import { luIsLetter } from '@/tasks/unitKinds';
import type { LessonVarObj } from './LessonVarObj';
import { removeGlossWords } from './removeGlossWords';

interface Params {
  lesson: Lesson;
  luSentences: Set<LanguageUnit>;
  varObj: LessonVarObj;
}

/**
 * Finds the signs of sentences whose gloss names none, among what was taught up to here, and sorts the lesson's units by
 * how far their signs make up their gloss.
 */
export function classifyGlossLUs({ lesson, luSentences, varObj }: Params): void {
  const words = getWordsTaughtUpTo(lesson);
  let previous: LanguageUnit | undefined;
  for (const unit of varObj.lusAny) {
    // A unit is taken out of the words while it is looked at and put back when the next one comes.
    // Fragments that weren't among the words join them the same way.
    if (previous && canBeWithinSentence(previous)) words.add(previous);
    words.delete(unit);
    previous = unit;
    if (!luSentences.has(unit) || hasGlossLUs(unit, words, varObj)) classifyByCoverage(unit, luSentences, varObj);
  }
}

const canBeWithinSentence = (unit: LanguageUnit): boolean => !unit.getIfSentence() && !luIsLetter(unit);

function getWordsTaughtUpTo(lesson: Lesson): Set<LanguageUnit> {
  const lessons = getAvailableCourseLessons();
  const index = lessons.indexOf(lesson);
  // The lesson itself is included. If it isn't among the available ones, the words of all of them
  // are used.
  const units = (index < 0 ? lessons : lessons.slice(0, index + 1)).flatMap((earlier) => {
    if (earlier.isNormalLesson()) return earlier.getLearnLUs();
    return earlier.isStaticLesson() ? [...earlier.getLUs()] : [];
  });
  return new Set(units.filter(canBeWithinSentence));
}

/** Whether a sentence has signs of its own, or clearly distinct ones were found. */
function hasGlossLUs(sentence: LanguageUnit, words: Set<LanguageUnit>, varObj: LessonVarObj): boolean {
  const gloss = sentence.getCustomGloss();
  if (!gloss) {
    varObj.sentenceLUs_noCustomGloss.add(sentence);
    return false;
  }
  // Signs that the sentence already has are kept, without a search or a check for overlaps.
  if (sentence.getGlossLUs()) return true;

  const found = findWords(gloss, words, varObj.lesson);
  if (!found.size) {
    varObj.sentenceLUs_noGlossLUsFound.add(sentence);
    return false;
  }
  sentence.glossLUs = Object.fromEntries(found);
  const texts = [...found.keys()];
  // Both sides of an overlap are listed: KAFFEE and KAFFEETASSE each appear, since one contains
  // the other. Returning false then keeps the sentence out of the coverage sets.
  const overlaps = texts.filter((text) => texts.some((o) => o !== text && (o.includes(text) || text.includes(o))));
  if (!overlaps.length) return true;
  sentence.glossButtonOverlaps = overlaps;
  varObj.sentenceLUs_glossOverlapsFound.add(sentence);
  return false;
}

function findWords(gloss: string, words: Set<LanguageUnit>, lesson: Lesson): Map<string, LanguageUnit> {
  const found = new Map<string, LanguageUnit>();
  for (const word of words) {
    const text = word.getGloss();
    // The match is by plain substring, so ICH is also found within NICHT. Of two words with the
    // same gloss, the later one is kept.
    if (text === gloss) noteContentError(lesson, `"${word.id}" has the gloss of a whole sentence, ${gloss}`);
    else if (text && gloss.includes(text)) found.set(text, word);
  }
  return found;
}

function classifyByCoverage(unit: LanguageUnit, luSentences: Set<LanguageUnit>, varObj: LessonVarObj): void {
  const texts = Object.keys(unit.getGlossLUs() ?? {});
  const gloss = unit.getCustomGloss();
  // A single sign is never tested for covering. Units whose signs cover the gloss are finished
  // here; the others go on to the alternatives.
  if (gloss && texts.length >= 2) {
    if (removeGlossWords(gloss, texts).isCovered) {
      varObj.lusWith_glossLUsCoverTheGloss.add(unit);
      return;
    }
    varObj.lusWith_glossLUsDontCoverTheGloss.add(unit);
  }
  if (!texts.length) return;
  const withAlternatives = texts.filter((text) => getGlossAltsStrSet().has(text)).length;
  // For a sentence of two signs, alternatives for one mean some coverage, for neither none, and
  // for both full. A single sign that has alternatives enters no set.
  if (withAlternatives && withAlternatives < texts.length) varObj.lusWith_someGlossAlernativesCoverage.add(unit);
  else if (!withAlternatives && luSentences.has(unit)) varObj.sentenceLUs_noGlossAlernativesCoverage.add(unit);
  else if (texts.length >= 2) varObj.lusWith_fullGlossAlernativesCoverage.add(unit);
}
