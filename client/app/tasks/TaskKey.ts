/*
 * Hands each click to the task as a callback, so that the task's `press` decides whether it takes
 * effect. The key also remembers its hole, a link that `SpellTaskSegment.setTaskKey` sets and
 * clears.
 */
import { notify } from '@/core/notify';
import type { SpellTaskSegment } from './SpellTaskSegment';

/** A letter key of the spelling task. */
export class TaskKey {
  str: string;
  /** Counted from 1. */
  index: number;
  taskObj: { press(changeAnswer: () => void): void; clickOption(key: TaskKey): void };
  /** The hole it sits in. */
  segmentPlacement?: SpellTaskSegment;

  constructor(str: string, index: number, taskObj: TaskKey['taskObj']) {
    this.str = str;
    this.index = index;
    this.taskObj = taskObj;
  }

  click(): void {
    this.taskObj.press(() => {
      // First the change, then the notice, so that listeners find the new state.
      this.taskObj.clickOption(this);
      notify('Key-option was clicked');
    });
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
