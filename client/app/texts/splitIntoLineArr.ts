/*
 * Turns one or two differently styled texts into lines of spans, with the second text starting in
 * the room that the first leaves on its last line. Each attempt runs the whole split at one font
 * size, and a result with too many lines is thrown away and made again at a smaller one. The spans
 * carry no font size, so the size reached here is not passed on.
 */
import { getStandardWidth } from '@/core/cw';
import { settings } from '@/core/settings';
import { getDefaultFontSize } from './getDefaultFontSize';
import { getStrLengthEstimation, type MeasuredFont } from './getStrLengthEstimation';
import { splitIntoLinesByWidth } from './splitIntoLinesByWidth';
import { styledTextSpan } from './styledTextSpan';
import type { TextSpan } from './TextValue';

export interface TextsToSplit {
  /**
   * Must not be empty: `splitBetween2Lines` throws on an empty text.
   */
  str1: string;
  fontFamily1?: MeasuredFont;
  color1?: string;
  /** Goes on where the first text ends. */
  str2?: string;
  fontFamily2?: MeasuredFont;
  color2?: string;
  fontSize?: number;
  maxWidth?: number;
  addQuestionMark?: boolean;
}

/**
 * The first count that is too many, so up to three lines are left as they are.
 */
const TOO_MANY_LINES = 4;
const SHRINK = 0.95;

/**
 * Lines of styled spans that fit a width. What needs too many lines is packed as if its font were smaller, down to half;
 * whoever draws the lines shrinks them to fit.
 */
export function splitIntoLineArr(texts: TextsToSplit): TextSpan[][] {
  const initialFontSize = texts.fontSize ?? getDefaultFontSize();
  let fontSize = initialFontSize;
  let lines = split(texts, fontSize);
  // Looks one step ahead so that the size does not drop below half. From any start that allows at
  // most 13 steps, to about 51 %. If there are still four lines or more then, they are returned
  // anyway.
  while (lines.length >= TOO_MANY_LINES && fontSize * SHRINK >= initialFontSize / 2) {
    fontSize *= SHRINK;
    lines = split(texts, fontSize);
  }
  return lines;
}

function split(texts: TextsToSplit, fontSize: number): TextSpan[][] {
  const { str1, fontFamily1 = 'normal', color1, str2, fontFamily2 = 'normal', color2 } = texts;
  const { maxWidth = getStandardWidth(), addQuestionMark } = texts;
  if (typeof str1 !== 'string' || (str2 && typeof str2 !== 'string')) throw new Error(`1d07be94fa, ${str1}, ${str2}`);

  const lines = splitIntoLinesByWidth({ str: str1, fontFamily: fontFamily1, maxWidth, fontSize }).map((line) => [
    styledTextSpan(line, fontFamily1, color1),
  ]);
  if (str2) {
    // Each line holds exactly one span at this point, so the first span gives the width of the
    // whole line.
    const widthLeftLine1 = maxWidth - getStrLengthEstimation(lines.at(-1)![0]!.text, fontFamily1, fontSize);
    const [first, ...more] = splitIntoLinesByWidth({
      str: str2,
      fontFamily: fontFamily2,
      maxWidth,
      fontSize,
      widthLeftLine1,
    });
    // An empty first line means that not even the first word of the second text fits here. Nothing
    // is added then, and the text starts on a line of its own.
    if (first) lines.at(-1)!.push(styledTextSpan(first, fontFamily2, color2));
    for (const line of more) lines.push([styledTextSpan(line, fontFamily2, color2)]);
  }
  // Added after the splitting, in the style of the first text. Its width is not counted, so it
  // stays on the last line even if that is full.
  if (addQuestionMark) lines.at(-1)!.push(styledTextSpan(settings.isFrance ? ' ?' : '?', fontFamily1, color1));
  return lines;
}
