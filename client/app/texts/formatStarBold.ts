import { countChar } from './countChar';
import { styledTextSpan } from './styledTextSpan';
import type { TextSpan } from './TextValue';

/** Turns what stands between two asterisks into bold spans. A single asterisk is a character like any other. */
export function formatStarBold<Value>(value: Value): Value | TextSpan[] {
  if (typeof value !== 'string' || countChar(value, '*') < 2) return value;
  return value.split('*').map((piece, i) => styledTextSpan(piece, i % 2 ? 'boldest' : undefined));
}
