/*
 * Puts together the choices of a task: wrong units from `getAlternatives`, with the right one
 * added.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getAlternatives } from './getAlternatives';
import type { AnyTaskTypeName } from './taskTypes';

interface Request {
  languageUnit: LanguageUnit;
  taskType: AnyTaskTypeName;
}

/** The unit and `n` − 1 wrong ones, in random order. */
export function getOptionsIncludingCorrect({ languageUnit, taskType, n }: Request & { n: number }): LanguageUnit[] {
  const options = [...getAlternatives({ taskType, lu: languageUnit, n: n - 1 }), languageUnit];
  // Too few wrong units end in an error, not in a task with fewer choices: `n` = 4 needs three of
  // them.
  if (options.length !== n) throw new Error(`62d9f0b3ac, ${options.length}, ${n}`);
  return shuffleInPlace(options);
}

export const getOneAlternative = ({ languageUnit, taskType }: Request): LanguageUnit =>
  getAlternatives({ taskType, lu: languageUnit, n: 1 })[0]!;
