/*
 * Draws a bubble picture and fits a text into the part of it that is not the tail. The asset's
 * proportions give the height, the tail's share is taken off, and the rest limits the font size by
 * width and by height. Line breaks are settled first, because the height limit depends on how many
 * lines there are.
 */
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { fitFontSize } from '@/texts/fitFontSize';
import { plainText } from '@/texts/plainText';
import { splitIntoLines } from '@/texts/splitIntoLines';
import type { TextValue } from '@/texts/TextValue';
import { Div } from '@/view/Div';
import { getAssetHeightForWidth } from './getAssetHeightForWidth';

/** The share of each picture that is the bubble's tail. */
const tails = {
  SpeechBouble1: { left: 0.05 },
  SpeechBouble2: { below: 0.13 },
  SpeechBouble3: { below: 0.21 },
};
const PADDING_CW = 16;
const LINE_HEIGHT = 1.36;
const SMALLEST = 0.85;

interface Props {
  sourceId: keyof typeof tails;
  widthCW: number;
  text: TextValue;
  fontSizeFS?: number;
}

/** What the mascot says. */
export function SpeechBubble({ sourceId, widthCW, text, fontSizeFS = 15 }: Props) {
  const { left = 0, below = 0 }: { left?: number; below?: number } = tails[sourceId];
  const width = cw(widthCW);
  const height = getAssetHeightForWidth(sourceId, width)!;
  const room = width * (1 - left) - 2 * cw(PADDING_CW);
  const lines = breakToFit(text, fs(fontSizeFS), room);
  const lineCount = plainText(lines).split('\n').length;
  // The height without tail and padding is shared among the lines: 136 left for 2 lines is 68
  // each, so a font of 50 at most.
  const highest = (height * (1 - below) - cw(PADDING_CW)) / lineCount / LINE_HEIGHT;
  return (
    <Div
      sourceId={sourceId}
      putImageAsBackground
      widthNum={width}
      heightNum={height}
      putContentCenter
      paddingLeftNum={left * width}
      paddingBottomNum={below * height}
    >
      <Div
        text={lines}
        accessibilityRole="header"
        aria-live="polite"
        fontSizeNum={fitFontSize(lines, 'normal', Math.min(fs(fontSizeFS), highest), room)}
        textAlignCenter
        color="#011E2B"
      />
    </Div>
  );
}

/** A text keeps its own lines, unless they would get too small to read. */
function breakToFit(text: TextValue, fontSize: number, maxWidth: number): TextValue {
  // At a font size of 15, anything under 12.75 counts as too small.
  const isReadable = fitFontSize(text, 'normal', fontSize, maxWidth) >= SMALLEST * fontSize;
  if (isReadable || typeof text !== 'string') return text;
  // The old breaks become spaces first, so that the text is broken anew as a whole.
  return splitIntoLines({ text: text.replaceAll('\n', ' '), fontSize, maxWidth });
}
