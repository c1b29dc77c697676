/*
 * Estimates a text's width by adding up per-character widths in em from the table for the chosen
 * weight, then multiplying by the font size. Sums are cached by weight and string but not by size,
 * so one measurement serves every size. The table is taken from settings once, when the module
 * loads; if settings has none, the bundled one is stored there.
 */
import { isDevMode } from '@/core/isDevMode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { settings } from '@/core/settings';
import { type LetterLengths, letterLengthData } from './letterLengthData';

/** The weights whose glyphs are measured. */
export type MeasuredFont = 'normal' | 'bold' | 'bolder' | 'boldest';

const UNKNOWN_GLYPH_EM = 1.37;

const table = (settings.letterLengthData ??= letterLengthData) as Record<string, LetterLengths>;
const cache = new Map<string, Map<string, number>>(
  ['normal', 'bold', 'bolder', 'boldest'].map((weight) => [weight, new Map()]),
);
const missing = new Set<string>();

/** How wide a text will be, in pixels, without drawing it. */
export function getStrLengthEstimation(str: string, fontFamily: MeasuredFont, fontSize: number): number {
  if (typeof str !== 'string' || !fontFamily || !fontSize) throw new Error(`4ae6bd0c93, ${str}`);
  const known = cache.get(fontFamily);
  const widths = table[fontFamily];
  if (!known || !widths) throw new Error(`getStrLengthEstimation, ${fontFamily}`);
  const em = known.get(str) ?? measure(str, widths);
  known.set(str, em);
  if (Number.isNaN(em * fontSize)) {
    logToDevConsole({ str, fontFamily, fontSize });
    throw new Error('97c5f12e0b');
  }
  return em * fontSize;
}

function measure(str: string, widths: LetterLengths): number {
  let em = 0;
  // Splits by UTF-16 unit, so 🌟 counts as two; with neither half in the table it adds 2 × 1.37 =
  // 2.74 em.
  for (const char of str.split('')) {
    const code = char.charCodeAt(0);
    const width = Number(widths[char] ?? widths[code]);
    em += width || UNKNOWN_GLYPH_EM;
    if (!width && isDevMode) logMissing(`${char}[${code}]`, str);
  }
  return em;
}

function logMissing(char: string, str: string): void {
  missing.add(char);
  console.log(`!charLength: ${[...missing].join(', ')}`);
  console.log(`str: ${str}`);
}
