/*
 * Makes the params for putting the signs of a sentence in order. The gloss is first taken apart
 * into its signs, which must all get a button; further words then fill the room that is left.
 * Longer sentences give two variants, which differ in the number of rows.
 */
import { getIfLooksLikeFingerspelling } from '@/course/getIfLooksLikeFingerspelling';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { toArray } from '@/course/toArray';
import type { OneOrList, StaticTaskParams } from '@/curriculum/contentTypes';
import { ButtonRows } from '@/tasks/ButtonRows';
import type { LessonVarObj } from '../LessonVarObj';
import { removeGlossWords } from '../removeGlossWords';

/** In characters, as `ButtonRows` counts them. */
export const LONGEST_ROW = 35;

/** The signs of a sentence as buttons, among further words: those written by hand, then those of the lesson. */
export function parseSignSequence(value: unknown, taskLu: LanguageUnit, varObj: LessonVarObj): StaticTaskParams[] {
  const glossLUs = taskLu.getGlossLUs();
  const minLengthHard = varObj.specifySignSequence_minLengthHard;
  if (!glossLUs) throw new Error(`52c8e90b1d, ${taskLu.id}`);
  if (!minLengthHard) throw new Error(`e6134af07b, ${taskLu.id}`);

  const words = Object.keys(glossLUs);
  // Handwritten words come first, so they get the room before words of the lesson do.
  const furtherWords = [...(toArray(value as OneOrList<string>) ?? []), ...varObj.lessonGlossKeys];
  // With a minimum of 3, a sentence of three different signs gives a variant with two rows and one
  // with a single row; one of two signs gives only the latter.
  const rowCounts = words.length >= minLengthHard ? [2, 1] : [1];
  return rowCounts.flatMap((numberOfRows) => {
    const textOptionRows = fillRows(taskLu, words, furtherWords, numberOfRows);
    if (!textOptionRows) return [];
    return { taskType: 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', mainLu: taskLu.getId(), textOptionRows };
  });
}

function fillRows(taskLu: LanguageUnit, words: string[], furtherWords: string[], numberOfRows: number) {
  const gloss = taskLu.getGloss() ?? '';
  const { removed, isCovered } = removeGlossWords(gloss, words);
  if (!isCovered) {
    console.warn('The signs of a gloss do not make up the whole of it', taskLu.id, gloss, words);
    return undefined;
  }
  const rows = new ButtonRows({ numberOfRows, maxRowLength: LONGEST_ROW, minRowLength: 0 });
  // A sign that doesn't fit opens a new row, since the sentence couldn't be built without it.
  // Further words are simply passed over.
  for (const word of removed) if (!rows.place(word, true)) rows.placeInNewRow(word);
  for (const word of furtherWords) if (canBeWrong(word, gloss)) rows.place(word);
  return rows.getShuffled().filter((row) => row.length);
}

/**
 * Parts of the gloss are refused too: "RINK" is inside "TRINKEN".
 */
const canBeWrong = (word: string, gloss: string): boolean =>
  word.length > 1 && !gloss.includes(word) && !word.includes(',') && !getIfLooksLikeFingerspelling(word);
