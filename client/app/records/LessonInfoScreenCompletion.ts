/*
 * Ties the time at which an info screen was completed to the id of that screen, and refuses a
 * record that lacks either.
 */
import { reviveDate } from './reviveDate';
import type { Stored } from './Stored';

/** That the learner saw an info screen of a lesson. */
export class LessonInfoScreenCompletion {
  when: Date;
  lessonInfoScreenId: string;
  objectType = 'LessonInfoScreenCompletion' as const;

  constructor(record: Stored<Omit<LessonInfoScreenCompletion, 'objectType'>>) {
    // JSON turns a date into text, so it is revived before it is checked.
    const when = reviveDate(record.when);
    if (!when) throw new Error('7874441e08');
    if (!record.lessonInfoScreenId) throw new Error('7c0b2ebcfb');
    this.when = when;
    this.lessonInfoScreenId = record.lessonInfoScreenId;
  }

  getWhen(): Date {
    return this.when;
  }

  getLessonInfoScreenId(): string {
    return this.lessonInfoScreenId;
  }
}
