/*
 * Builds a span from positional arguments; those left out become undefined properties.
 */
import type { FontFamily, TextSpan } from './TextValue';

export function styledTextSpan(
  text: string,
  fontFamily?: FontFamily,
  color?: string,
  strikeThrough?: boolean,
): TextSpan {
  return { text, fontFamily, color, strikeThrough };
}
