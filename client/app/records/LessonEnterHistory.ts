/*
 * Keeps the times at which one lesson was entered, brought back from stored dates and extended by
 * the current time at every entry.
 */
import { report } from '@/core/report';
import { reviveDates } from './reviveDate';
import type { Stored } from './Stored';

/** Every entry into one lesson, the oldest first. */
export class LessonEnterHistory {
  dateArr: Date[];

  constructor({ dateArr }: Stored<LessonEnterHistory> = {}) {
    // A wrong kind is reported rather than thrown.
    if (dateArr && !Array.isArray(dateArr)) report(`!Array.isArray(dateArr), ${typeof dateArr}`);
    this.dateArr = reviveDates(dateArr);
  }

  addLessonEnter(): void {
    this.dateArr ??= [];
    if (!Array.isArray(this.dateArr)) throw new Error(`dateArr is a ${typeof this.dateArr}`);
    this.dateArr.push(new Date());
  }
}
