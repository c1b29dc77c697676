import { registry } from './registry';

declare module './registry' {
  interface Registry {
    trackObj: typeof trackObj;
    /** Short markers of how far some flows got; they travel with every report. */
    s: string;
    sa: string;
  }
}

type Observer = (idOrKey: string) => void;
const byId = <T>(): Record<string, T> => Object.create(null);

/**
 * Which flows run, how far they got and which way they took: `IN` at the start, `INCR` between steps, `KEY` at a branch,
 * `OUT` at every exit. What is open when something fails shows where the app was.
 */
class ExecutionTrace {
  activeSet = new Set<string>();
  /** In the order of the latest closing. */
  leftSet = new Set<string>();
  increments = byId<number>();
  keyById = byId<string>();
  keyById2 = byId<string>();
  keyById3 = byId<string>();
  keyById4 = byId<string>();
  /** The flow that a key without an id belongs to. */
  lastId?: string;
  onIn?: Observer;
  onOut?: Observer;
  onIncr?: Observer;
  onKey?: Observer;
  onKey2?: Observer;
  onKey3?: Observer;
  onKey4?: Observer;

  IN(id: string): void {
    this.onIn?.(id);
    this.activeSet.add(id);
    delete this.increments[id];
    this.lastId = id;
  }

  INCR(id: string): void {
    this.onIncr?.(id);
    this.increments[id] = (this.increments[id] ?? 0) + 1;
    this.lastId = id;
  }

  KEY(key: string, id?: string): void {
    this.onKey?.(key);
    this.keyById[this.idOrLast(id)] = key;
  }

  KEY2(key: string, id?: string): void {
    this.onKey2?.(key);
    this.keyById2[this.idOrLast(id)] = key;
  }

  KEY3(key: string, id?: string): void {
    this.onKey3?.(key);
    this.keyById3[this.idOrLast(id)] = key;
  }

  KEY4(key: string, id?: string): void {
    this.onKey4?.(key);
    this.keyById4[this.idOrLast(id)] = key;
  }

  OUT(id: string, key?: string): void {
    this.onOut?.(id);
    if (key) this.KEY(key, id);
    this.activeSet.delete(id);
    this.leftSet.delete(id);
    this.leftSet.add(id);
  }

  /** "goPage(2)🎎 enterLesson ", the newest first. */
  getActiveStrings(): string {
    const keysOf = (id: string) =>
      [this.keyById[id], this.keyById2[id], this.keyById3[id], this.keyById4[id]]
        .filter((key) => key !== undefined)
        .map((key) => (key.length > 2 ? `[${key}]` : key))
        .join('');
    return [...this.activeSet]
      .reverse()
      .map((id) => `${id}${this.stepsOf(id)}${keysOf(id)} `)
      .join('');
  }

  getPastStrings(): string {
    return [...this.leftSet]
      .filter((id) => !this.activeSet.has(id))
      .map((id) => `${id}${this.stepsOf(id)}${this.keyById[id] === undefined ? '' : `[${this.keyById[id]}]`} `)
      .join('');
  }

  private stepsOf(id: string): string {
    return this.increments[id] ? `(${this.increments[id]})` : '';
  }

  private idOrLast(id?: string): string {
    return id || this.lastId || '()';
  }
}

export const trackObj = new ExecutionTrace();
registry.trackObj = trackObj;
