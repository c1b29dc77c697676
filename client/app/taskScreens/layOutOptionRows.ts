import { getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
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

const getTextWidth = (texts: string[]) =>
  texts.reduce((sum, text) => sum + getStrLengthEstimation(text, 'normal', fs(WORD_FONT)), 0);
/** A short word has more around it. */
const getFrameWidth = (texts: string[]) =>
  texts.reduce((sum, text) => sum + Math.max(fs(PADDING_AND_MARGIN) + 2, SMALLEST_REACH - getTextWidth([text])), 0);

/** What keeps a row of buttons as wide as a sign. Beside it there is room for the marks that come with the verdict. */
const getScale = (texts: string[]) =>
  Math.min(1, (getStandardWidth() - getFrameWidth(texts)) / (getTextWidth(texts) || 1));

const textsOf = (row: TaskOption[]) => row.map((option) => option.getShownText());

/** The rows of a task as they fit the screen. Where long words would get too small, their row becomes two. */
export function layOutOptionRows(optionRows: TaskOption[][]): Layout {
  const rows = optionRows.flatMap((row) => (getScale(textsOf(row)) < SMALLEST_SCALE ? breakRow(row, textsOf) : [row]));
  return { rows, textScale: Math.min(...rows.map((row) => getScale(textsOf(row)))) };
}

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
