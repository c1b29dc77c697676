import { notify } from '@/core/notify';
import type { SpellTaskSegment } from './SpellTaskSegment';

/** A letter key of the spelling task. */
export class TaskKey {
  str: string;
  /** Counted from 1. */
  index: number;
  taskObj: { answerHasBeenSubmitted(): boolean; clickOption(key: TaskKey): void };
  /** The hole it sits in. */
  segmentPlacement?: SpellTaskSegment;

  constructor(str: string, index: number, taskObj: TaskKey['taskObj']) {
    this.str = str;
    this.index = index;
    this.taskObj = taskObj;
  }

  /** An answer that was given stays as it is, even before the screen shows it. */
  click(): void {
    if (this.taskObj.answerHasBeenSubmitted()) return;
    this.taskObj.clickOption(this);
    notify('Key-option was clicked');
  }

  getStr(): string {
    return this.str;
  }

  getIndex(): number {
    return this.index;
  }

  getSegmentPlacement() {
    return this.segmentPlacement;
  }
}
