/*
 * Holds the texts and due time of one reminder and tells from the current clock whether it is past
 * or still to come.
 */
import { reviveDate } from './reviveDate';
import type { Stored } from './Stored';

const MS_PER_HOUR = 3_600_000;

/** One reminder, planned or past. */
export class Notification {
  type: string;
  header: string;
  subHeader: string;
  when: Date;

  constructor({ type, header, subHeader, when }: Stored<Notification>) {
    const date = reviveDate(when);
    // An empty text counts as missing, too.
    if (!type || !header || !subHeader || !date) throw new Error(`A reminder lacks a part: ${type}`);
    this.type = type;
    this.header = header;
    this.subHeader = subHeader;
    this.when = date;
  }

  getWhen(): Date {
    return this.when;
  }

  getType(): string {
    return this.type;
  }

  getHeader(): string {
    return this.header;
  }

  getSubHeader(): string {
    return this.subHeader;
  }

  /** Hours since it was due. */
  getNumberSince(): number {
    // Negative before the due time: 90 minutes ahead gives -1.5.
    return (Date.now() - this.when.getTime()) / MS_PER_HOUR;
  }

  getIfInPast(): boolean {
    // In the very millisecond it is due, a reminder still counts as future.
    return Date.now() > this.when.getTime();
  }

  getIfInFuture(): boolean {
    return !this.getIfInPast();
  }
}
