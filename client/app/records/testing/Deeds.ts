import type { App } from './world';

/** A learner record in its stored form. */
// biome-ignore lint/suspicious/noExplicitAny: tests say what they look for
export type StoredRecord = Record<string, any>;
export type StoredRecords = Map<string, StoredRecord>;

/** Something the learner has earned, and how it is found in its record. */
interface Deed {
  what: string;
  app: App;
  recordId: string;
  isIn: (record: StoredRecord) => boolean;
}

/** Something that a learner switches on and off: of all devices' changes the last one counts. */
interface Mark {
  what: string;
  app: App;
  isSet: (app: App) => boolean;
  shouldBeSet: boolean;
  /** Whether the stored or sent records know of the last change. */
  isIn: (records: StoredRecords) => boolean;
}

const isHeld = ({ recordId, isIn }: Deed, records: StoredRecords): boolean => {
  const record = records.get(recordId);
  return !!record && isIn(record);
};

/** The account of all that a learner has earned. */
export class Deeds {
  private deeds: Deed[] = [];
  private marks = new Map<string, Mark>();
  private points = 0;
  /** Points that a crash may have cost. */
  private uncertainPoints = 0;

  add(app: App, what: string, recordId: string, isIn: Deed['isIn'], points = 0): void {
    this.deeds.push({ app, what: `${what} (${app.name}, ${new Date().toISOString()})`, recordId, isIn });
    this.points += points;
  }

  noteMark(app: App, what: string, isSet: Mark['isSet'], isIn: Mark['isIn']): void {
    this.marks.set(what, { what, app, isSet, shouldBeSet: isSet(app), isIn });
  }

  /** An app has crashed: what it had neither stored nor sent may be gone, and nothing else. */
  forgiveCrash(app: App, stored: StoredRecords, onServer: StoredRecords): void {
    this.deeds = this.deeds.filter((deed) => deed.app !== app || isHeld(deed, stored) || isHeld(deed, onServer));
    const { unstoredPoints } = app.ownDevice;
    this.points -= unstoredPoints;
    this.uncertainPoints += unstoredPoints;
    for (const { what, app: marking, isIn } of this.marks.values())
      if (marking === app && !isIn(stored) && !isIn(onServer)) this.marks.delete(what);
  }

  /** What an app doesn't know of, or counts wrongly. */
  findLoss(app: App, records: StoredRecords): string | null {
    const lost = this.deeds.find((deed) => !isHeld(deed, records));
    if (lost) return lost.what;
    const points = app.gState.statsObject!.getNumberOfPoints();
    const most = this.points + this.uncertainPoints;
    if (points < this.points || points > most) return `points: ${points} instead of ${this.points} to ${most}`;
    const wrongMark = [...this.marks.values()].find(({ isSet, shouldBeSet }) => isSet(app) !== shouldBeSet);
    return wrongMark ? `the last change of ${wrongMark.what} (${wrongMark.app.name})` : null;
  }
}
