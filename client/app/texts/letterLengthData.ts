import glyphWidths from './glyphWidths.json';

/** Widths in em: under each character as a number, and under its code as a text. */
export type LetterLengths = Record<string, number | string | undefined>;

const ZERO_WIDTH_SPACE = '\u200b';
/** The first halves of most emoji. */
const emoji = { '\ud83d': 0.686, '\ud83e': 0.686 };

const addCodes = (widths: Record<string, number>): LetterLengths => ({
  ...Object.fromEntries(Object.entries(widths).map(([char, em]) => [char.charCodeAt(0), em.toPrecision(3)])),
  ...widths,
  [ZERO_WIDTH_SPACE]: undefined,
});

/** How wide the characters of the app's typeface are, by weight. */
export const letterLengthData: Record<string, LetterLengths> = Object.fromEntries(
  Object.entries(glyphWidths).map(([weight, widths]) => [weight, addCodes({ ...widths, ...emoji })]),
);
