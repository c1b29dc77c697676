import type { MeasuredFont } from '@/texts/getStrLengthEstimation';
import { splitIntoLinesByWidth } from '@/texts/splitIntoLinesByWidth';

/** The text with a line break wherever it must wrap. */
export const getTextWithLineBreaks = (
  str: string,
  fontSize: number,
  fontFamily: MeasuredFont = 'normal',
  maxWidth: number,
): string => splitIntoLinesByWidth({ str, fontSize, fontFamily, maxWidth }).join('\n');
