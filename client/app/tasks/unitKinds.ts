/*
 * Sorts a unit by the text of its translation, where a missing one counts as empty and fits
 * neither pattern; the letter test goes first.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';

const textOf = (unit: LanguageUnit) => unit.getTranslation() ?? '';

export const luIsLetter = (unit: LanguageUnit): boolean =>
  !!unit.getIfLetter() || /^[^\d\s]$/.test(textOf(unit)) || textOf(unit).includes('(letter)');

/** "12", "1 000" */
export const luIsNumber = (unit: LanguageUnit): boolean => /^[\d\s]+$/.test(textOf(unit));

/**
 * Spaces don't count: "1 000" gives 4, "12 a" gives 0.
 */
export const getDigitCount = (unit: LanguageUnit): number =>
  luIsNumber(unit) ? textOf(unit).replace(/\s/g, '').length : 0;

export type UnitKind = 'LETTER' | 'NUMBER' | 'OTHER';

export const getKind = (unit: LanguageUnit): UnitKind =>
  luIsLetter(unit) ? 'LETTER' : luIsNumber(unit) ? 'NUMBER' : 'OTHER';
