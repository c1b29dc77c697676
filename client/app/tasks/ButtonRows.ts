import { shuffleInPlace } from '@/core/shuffleInPlace';
import { inSigns } from './inSigns';
import { pickRandom } from './pickRandom';
import { withoutNote } from './withoutNote';

export interface RowSizes {
  numberOfRows: number;
  /** In characters, with the padding of each button: no row gets longer, */
  maxRowLength: number;
  /** and this long it looks well filled. */
  minRowLength: number;
}

const BUTTON_PADDING = 4;

export const getButtonLength = (text: string): number => withoutNote(text).length + BUTTON_PADDING;

interface Row {
  texts: string[];
  length: number;
}

/** Rows of word buttons while they are being filled. */
export class ButtonRows {
  private sizes: RowSizes;
  private rows: Row[];
  /** The signs of the words that have a button. */
  private placed = new Set<string>();

  constructor(sizes: RowSizes) {
    this.sizes = sizes;
    this.rows = Array.from({ length: sizes.numberOfRows }, () => ({ texts: [], length: 0 }));
  }

  /** Puts a text into some row, if one has room for it. Only the right texts may stand there twice. */
  place(text: string | undefined, isRight = false): boolean {
    if (!text || (!isRight && this.placed.has(inSigns(text)))) return false;
    const withRoom = this.rows.filter((row) => row.length + getButtonLength(text) <= this.sizes.maxRowLength);
    if (!withRoom.length) return false;
    this.addTo(pickRandom(withRoom), text);
    return true;
  }

  placeInNewRow(text: string): void {
    const row: Row = { texts: [], length: 0 };
    this.rows.push(row);
    this.addTo(row, text);
  }

  private addTo(row: Row, text: string): void {
    row.texts.push(text);
    row.length += getButtonLength(text);
    this.placed.add(inSigns(text));
  }

  haveEnough(): boolean {
    return this.rows.every((row) => row.length >= this.sizes.minRowLength);
  }

  /** No further button fits. */
  areFull(): boolean {
    return this.rows.every((row) => row.length >= this.sizes.maxRowLength - BUTTON_PADDING);
  }

  getShuffled(): string[][] {
    return this.rows.map((row) => shuffleInPlace(row.texts));
  }
}
