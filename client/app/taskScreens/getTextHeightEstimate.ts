/*
 * Estimates text height by counting lines per paragraph from estimated word widths, then adding
 * the gaps between paragraphs. An empty list gives 0, since the number of gaps is held at zero; an
 * empty paragraph throws.
 */
import { getStandardWidth } from '@/core/cw';
import { getStrLengthEstimation, type MeasuredFont } from '@/texts/getStrLengthEstimation';

interface Paragraphs {
  strArr: readonly string[];
  distanceBetweenSections: number;
  lineHeight: number;
  maxWidth?: number;
  fontSize: number;
  fontFamily: MeasuredFont;
}

/** How high paragraphs will be, without drawing them. */
export function getTextHeightEstimate(texts: Paragraphs): number {
  const { strArr, distanceBetweenSections, lineHeight } = texts;
  const lines = strArr.reduce((sum, paragraph) => sum + countLines(paragraph, texts), 0);
  return lines * lineHeight + distanceBetweenSections * Math.max(0, strArr.length - 1);
}

/** A word that reaches the edge ends its line there, which leaves some air. */
function countLines(paragraph: string, { maxWidth = getStandardWidth(), fontFamily, fontSize }: Paragraphs): number {
  if (!paragraph) throw new Error('beac732f77');
  const measure = (str: string) => getStrLengthEstimation(str, fontFamily, fontSize);
  const space = measure(' ');
  let lines = 0;
  let width = 0;
  for (const word of paragraph.split(' ')) {
    // At `maxWidth` 100 with a space of 5, words of 60, 50 and 30 give 60, 115 (the line ends,
    // nothing is carried over), then 30: two lines.
    width += measure(word) + (width && space);
    if (width >= maxWidth) {
      lines++;
      width = 0;
    }
  }
  return width ? lines + 1 : lines;
}
