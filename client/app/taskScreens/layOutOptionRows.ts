import { androidContentHeight } from '@/core/androidContentHeight';
import { getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { screenWidth } from '@/core/screenWidth';
import type { TaskOption } from '@/tasks/TaskOption';
import { getStrLengthEstimation } from '@/texts/getStrLengthEstimation';
import { SMALLEST_REACH } from '@/view/reach';

interface Layout {
  rows: TaskOption[][];
  /** Of the font: the same for all buttons, so that none stands out. */
  textScale: number;
}

export const WORD_FONT = 16;
const PADDING_AND_MARGIN = 2 * (8 + 3);
const SMALLEST_SCALE = 0.85;

/** A phone held sideways: signs are small there, and each row of words would take from their height. */
const isLow = () => androidContentHeight() < 480;
const LONGEST_ROW = 440;

/** For words. As wide as a sign, where there is height for several rows. */
export const getRowWidth = () => (isLow() ? Math.min(0.87 * screenWidth(), LONGEST_ROW) : getStandardWidth());

const getTextWidth = (texts: string[]) =>
  texts.reduce((sum, text) => sum + getStrLengthEstimation(text, 'normal', fs(WORD_FONT)), 0);
/** A short word has more around it. */
const getFrameWidth = (texts: string[]) =>
  texts.reduce((sum, text) => sum + Math.max(fs(PADDING_AND_MARGIN) + 2, SMALLEST_REACH - getTextWidth([text])), 0);

/** What keeps a row of buttons in its width. Beside it there is room for the marks that come with the verdict. */
const getScale = (texts: string[]) => Math.min(1, (getRowWidth() - getFrameWidth(texts)) / (getTextWidth(texts) || 1));

const textsOf = (row: TaskOption[]) => row.map((option) => option.getShownText());

/**
 * The rows of a task as they fit the screen. Where one would get too small, all are filled anew: by itself, a row of letters
 * would leave one over.
 */
export function layOutOptionRows(optionRows: TaskOption[][]): Layout {
  const given = isLow() ? [optionRows.flat()] : optionRows;
  const isTooWide = given.some((row) => row.length > 1 && getScale(textsOf(row)) < SMALLEST_SCALE);
  const rows = isTooWide ? breakRow(given.flat(), textsOf) : given;
  return { rows, textScale: Math.min(...rows.map((row) => getScale(textsOf(row)))) };
}

/** Whole sentences: one under another, where there is height for it. */
export const layOutSentences = (options: TaskOption[]) => layOutOptionRows(options.map((option) => [option]));

/** How many rows a sequence of buttons takes in the answer. */
export const countAnswerRows = (texts: string[]): number => breakRow(texts, (row) => row).length;

function breakRow<Item>(items: Item[], getTexts: (row: Item[]) => string[]): Item[][] {
  const rows: Item[][] = [];
  for (const item of items) {
    const longer = [...(rows.at(-1) ?? []), item];
    if (longer.length > 1 && getScale(getTexts(longer)) === 1) rows[rows.length - 1] = longer;
    else rows.push([item]);
  }
  return rows;
}
