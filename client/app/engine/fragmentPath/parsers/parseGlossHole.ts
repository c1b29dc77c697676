/*
 * Reads a gloss with options in brackets and turns it into a task where one word is missing. The
 * text is split at the brackets, put together again with the first option, and compared with the
 * gloss of the unit; only then are the options for the single row chosen. A mismatch throws,
 * unless the caller asks to have it returned.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { StaticTaskParams } from '@/curriculum/contentTypes';
import { getButtonLength } from '@/tasks/ButtonRows';
import { getGlossAlternatives } from '@/tasks/glossAlternatives';
import { LONGEST_ROW } from './parseSignSequence';

export interface GlossMismatch {
  glossMismatch: true;
  correctAnswer: string;
  taskLuGloss: string;
}

/** A sentence's gloss with the options of one word, the right one first: "ICH [KAFFEE|TEE|WASSER] TRINKEN". */
export function parseGlossHole(value: unknown, taskLu: LanguageUnit): StaticTaskParams;
export function parseGlossHole(
  value: unknown,
  taskLu: LanguageUnit,
  reportMismatch: true,
): StaticTaskParams | GlossMismatch;
export function parseGlossHole(
  value: unknown,
  taskLu: LanguageUnit,
  reportMismatch = false,
): StaticTaskParams | GlossMismatch {
  if (!value || typeof value !== 'string') throw new Error('3d70b1c9fe');
  const { before, options, after } = split(value);
  const correctOption = options[0]!;
  // Parts are joined with spaces, so one before punctuation has to go again: "DU [TEE|KAFFEE] ?"
  // becomes "DU []?".
  const glossTextWithHole = `${before} [] ${after}`.trim().replace(/\] (?=[?!,])/, ']');

  const taskLuGloss = taskLu.getGloss();
  if (!taskLuGloss) throw new Error(`a80f5e26d3, ${taskLu.id}`);
  // The option is passed as a function because a "$" in a replacement string would have a special
  // meaning.
  const correctAnswer = glossTextWithHole
    .replace('[]', () => correctOption)
    .trim()
    .replace(/ (?=[?!,])/g, '');
  if (correctAnswer !== taskLuGloss) {
    if (reportMismatch) return { glossMismatch: true, correctAnswer, taskLuGloss };
    throw new Error(['correctAnswer !== taskLuGloss', correctAnswer, taskLuGloss, value, taskLu.id].join('\n'));
  }
  return {
    taskType: 'FILL_IN_GLOSS_HOLE',
    signLu: taskLu.getId(),
    glossTextWithHole,
    correctOption,
    textOptionRows: [chooseOptions(options)],
  };
}

function split(value: string) {
  if (value === '[]') {
    throw new Error(
      "Invalid input: '[]' is not a valid glossHole. There should be text before and/or after the brackets.",
    );
  }
  // Only the first bracket of each sort counts; later ones stay in the text after the hole.
  const opening = value.indexOf('[');
  const closing = value.indexOf(']');
  if (opening < 0) throw new Error("Opening '[' not found in glossHole");
  if (closing < 0) throw new Error("Closing ']' not found in glossHole");
  if (closing < opening) throw new Error("Closing ']' comes before opening '[' in glossHole");

  const inside = value.slice(opening + 1, closing);
  const before = value.slice(0, opening).trim();
  const after = value.slice(closing + 1).trim();
  if (!inside.trim()) throw new Error('No options found inside brackets in glossHole');
  if (!before && !after) {
    throw new Error('Invalid glossHole: There should be text before and/or after the brackets.');
  }
  return { before, options: inside.split('|').map((option) => option.trim()), after };
}

/** The right option, and those others that fit beside it; one at least, or there would be nothing to choose. */
function chooseOptions([correct = '', ...written]: string[]): string[] {
  // Blank options don't count as written, so "[TEE]" and "[TEE|]" both fall back to the known
  // alternatives.
  const others = written.some(Boolean) ? written.filter(Boolean) : getGlossAlternatives(correct, 0, true);
  let length = getButtonLength(correct);
  // The length grows only when an option is taken. Beside TEE one of 29 letters is passed over,
  // and a later one of 23 still fits.
  const fitting = others.filter((option) => {
    const isFitting = length + getButtonLength(option) <= LONGEST_ROW;
    if (isFitting) length += getButtonLength(option);
    return isFitting;
  });
  // Sorting works in place, hence the copy. This option is used only if none fits, even though it
  // makes the row longer than LONGEST_ROW.
  const shortest = [...others].sort((a, b) => a.length - b.length).slice(0, 1);
  return shuffleInPlace([correct, ...(fitting.length ? fitting : shortest)]);
}
