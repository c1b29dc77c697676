import { getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { report } from '@/core/report';
import { getStrLengthEstimation, type MeasuredFont } from './getStrLengthEstimation';
import type { TextId } from './TextId';
import { transText } from './transText';

export interface TextToBalance {
  text?: string;
  /** Used where there is no text. */
  textId?: TextId;
  fontFamily?: MeasuredFont;
  fontSize?: number;
  /** In units of the design, used where there is no `fontSize`. */
  fontSizeFS?: number;
  maxWidth?: number;
}

/** A text with line breaks that fit a width and leave no lonely word at its end. One with breaks of its own keeps them. */
export function splitIntoLines({ textId, fontFamily = 'normal', fontSizeFS, ...given }: TextToBalance): string {
  const { maxWidth = getStandardWidth() } = given;
  if (!given.fontSize && !fontSizeFS) report('jdiw');
  const fontSize = given.fontSize || fs(fontSizeFS || 16);
  const text = given.text ?? (textId ? transText(textId) : '');
  if (text.includes('\n')) return text;

  const lines = fillLines(text, (line) => getStrLengthEstimation(line, fontFamily, fontSize) > maxWidth);
  while (evenOut(lines, maxWidth, fontSize, fontFamily));
  return lines.join('\n').trim();
}

function fillLines(text: string, isTooWide: (line: string) => boolean): string[] {
  const lines: string[] = [];
  let line = '';
  for (const word of text.split(' ')) {
    const longer = `${line} ${word}`;
    if (isTooWide(longer)) {
      lines.push(line);
      line = word;
    } else line = longer;
  }
  return line ? [...lines, line] : lines;
}

/** Moves one word a line down wherever that helps; tells whether it did. */
function evenOut(lines: string[], maxWidth: number, fontSize: number, fontFamily: MeasuredFont): boolean {
  let hasMoved = false;
  for (let i = 1; i < lines.length; i++) {
    const [upper, lower] = [lines[i - 1]!, lines[i]!];
    if (!movingLineDownSeemsAppropriate(upper, lower, maxWidth, fontSize, fontFamily)) continue;
    [lines[i - 1], lines[i]] = moveLastWordDown(upper, lower).map((line) => line.trim()) as [string, string];
    hasMoved = true;
  }
  return hasMoved;
}

function moveLastWordDown(upper: string, lower: string): [string, string] {
  const words = upper.split(' ');
  const last = words.pop();
  return [words.join(' '), `${last} ${lower}`];
}

const NARROWEST = 0.3;

export function movingLineDownSeemsAppropriate(
  upper: string,
  lower: string,
  maxWidth: number,
  fontSize: number,
  fontFamily: MeasuredFont,
): boolean {
  const width = (line: string) => getStrLengthEstimation(line, fontFamily, fontSize);
  const [newUpper, newLower] = moveLastWordDown(upper, lower).map(width) as [number, number];
  const isMoreEven = Math.abs(newUpper - newLower) < Math.abs(width(upper) - width(lower));
  return newLower <= maxWidth && newUpper >= NARROWEST * maxWidth && (newLower <= newUpper || isMoreEven);
}
