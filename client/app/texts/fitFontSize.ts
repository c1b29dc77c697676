import { getStrLengthEstimation, type MeasuredFont } from './getStrLengthEstimation';
import { getPieces } from './plainText';
import type { FontFamily, TextValue } from './TextValue';

/** The font size, made smaller where a line of the text would be wider than it may be. */
export function fitFontSize(text: TextValue, fontFamily: FontFamily, fontSize: number, maxWidth: number): number {
  const widths = [0];
  for (const piece of getPieces(text)) {
    const span = typeof piece === 'string' ? { text: piece } : piece;
    span.text.split('\n').forEach((part, i) => {
      if (i) widths.unshift(0);
      widths[0]! += getStrLengthEstimation(part, getMeasured(span.fontFamily ?? fontFamily), fontSize);
    });
  }
  return fontSize * Math.min(1, maxWidth / Math.max(...widths));
}

const getMeasured = (font: FontFamily): MeasuredFont => (font === 'light' || font === 'italic' ? 'normal' : font);
