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
  points: number;
}

const isHeld = ({ recordId, isIn }: Deed, records: StoredRecords): boolean => {
  const record = records.get(recordId);
  return !!record && isIn(record);
};

/** The account of all that a learner has earned. */
export class Deeds {
  private deeds: Deed[] = [];
  /** By collection: whether it was marked or taken back last, when, and where. */
  private favourites = new Map<string, { isMarked: boolean; ms: number; app: App }>();
  /** Points that a crash may have cost. */
  private uncertainPoints = 0;

  add(app: App, what: string, recordId: string, isIn: Deed['isIn'], points = 0): void {
    this.deeds.push({ app, what: `${what} (${app.name}, ${new Date().toISOString()})`, recordId, isIn, points });
  }

  noteFavourite(app: App, id: string): void {
    this.favourites.set(id, { isMarked: isMarked(app, id), ms: Date.now(), app });
  }

  /** An app has crashed: what it had neither stored nor sent may be gone, and nothing else. */
  forgiveCrash(app: App, stored: StoredRecords, onServer: StoredRecords): void {
    this.deeds = this.deeds.filter((deed) => {
      if (deed.app !== app || isHeld(deed, stored)) return true;
      this.uncertainPoints += deed.points;
      deed.points = 0;
      return isHeld(deed, onServer);
    });
    for (const [id, mark] of this.favourites) {
      const isKept = [stored, onServer].some((records) =>
        Object.values(records.get('StatsObj')?.collectionFaves ?? {}).includes(mark.ms),
      );
      if (mark.app === app && !isKept) this.favourites.delete(id);
    }
  }

  /** What an app doesn't know of, or counts wrongly. */
  findLoss(app: App, records: StoredRecords): string | null {
    const lost = this.deeds.find((deed) => !isHeld(deed, records));
    if (lost) return lost.what;
    const points = app.gState.statsObject!.getNumberOfPoints();
    const due = this.deeds.reduce((sum, deed) => sum + deed.points, 0);
    const most = due + this.uncertainPoints;
    if (points < due || points > most) return `points: ${points} instead of ${due} to ${most}`;
    const wrongMark = [...this.favourites].find(([id, mark]) => isMarked(app, id) !== mark.isMarked);
    return wrongMark ? `the last change of the favourite ${wrongMark[0]}` : null;
  }
}

const isMarked = ({ gState }: App, id: string): boolean => !!gState.statsObject!.getIfFavourited(id);
