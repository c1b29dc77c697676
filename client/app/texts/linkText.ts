import type { TextSpan } from './TextValue';

/** A text that opens a web page when pressed. */
export function linkText(
  text: string,
  url: string,
  textDecoration?: 'underline',
  color = '#8fc3fb',
  makeBold?: boolean,
): TextSpan {
  return { text, url, underline: textDecoration === 'underline', color, fontFamily: makeBold ? 'bold' : 'normal' };
}
