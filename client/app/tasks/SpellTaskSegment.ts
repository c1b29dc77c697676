import type { TaskKey } from './TaskKey';

/** A piece of the word to spell: letters that are shown, or a hole for one. */
export class SpellTaskSegment {
  str?: string;
  isHole: boolean;
  holeIndex?: number;
  holeContent?: TaskKey;

  constructor({ str, holeIndex }: { str?: string; holeIndex?: number }) {
    this.isHole = holeIndex !== undefined;
    if (!this.isHole && !str) throw new Error('0d5b9e83f7');
    if (this.isHole) this.holeIndex = holeIndex;
    else this.str = str;
  }

  /** Takes out the key that was there; without a new one the hole stays empty. */
  setTaskKey(key?: TaskKey): void {
    if (this.holeContent) this.holeContent.segmentPlacement = undefined;
    this.holeContent = key;
    if (key) key.segmentPlacement = this;
  }

  getHoleContent() {
    return this.holeContent;
  }

  getHoleIndex() {
    return this.holeIndex;
  }

  getStr() {
    return this.str;
  }

  getIfHole(): boolean {
    return this.isHole;
  }
}
