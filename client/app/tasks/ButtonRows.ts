import { shuffleInPlace } from '@/core/shuffleInPlace';
import { pickRandom } from './pickRandom';

export interface RowSizes {
  numberOfRows: number;
  /** In characters, with the padding of each button: no row gets longer, */
  maxRowLength: number;
  /** and this long it looks well filled. */
  minRowLength: number;
}

const BUTTON_PADDING = 4;

/** Rows of word buttons while they are being filled. */
export class ButtonRows {
  private sizes: RowSizes;
  private rows: { texts: string[]; length: number }[];
  private placed = new Set<string>();

  constructor(sizes: RowSizes) {
    this.sizes = sizes;
    this.rows = Array.from({ length: sizes.numberOfRows }, () => ({ texts: [], length: 0 }));
  }

  /** Puts a text into some row that has room for it. Only the right texts may stand there twice. */
  place(text: string | undefined, isRight = false): void {
    if (!text || (!isRight && this.placed.has(text))) return;
    const length = text.length + BUTTON_PADDING;
    const withRoom = this.rows.filter((row) => row.length + length <= this.sizes.maxRowLength);
    if (!withRoom.length) return;
    const row = pickRandom(withRoom);
    row.texts.push(text);
    row.length += length;
    this.placed.add(text);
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
