import { deviceStore } from '@/platform/deviceStore';
import { otherTabs } from '@/platform/otherTabs';
import { getIfTestRun } from './getIfTestRun';
import { registry } from './registry';
import { reportLocal } from './reportLocal';

declare module './registry' {
  interface Registry {
    secondaryStorage: SecondaryStorage;
  }
}

export type StoredValue = string | number | null;
type Sets = Record<string, StoredValue[]>;

const KEY = 'secondaryArrStorage';
/** Where a text that can't be read is kept for a later repair. */
const UNREADABLE_KEY = 'secondaryArrStorage-unreadable';
/** Nearly every report is different. The other sets hold learner data and stay whole. */
const NEWEST_REPORTS_KEPT = 300;

const noSets = (): Sets => Object.create(null);
const isLegal = (value: unknown): value is StoredValue =>
  value === null || typeof value === 'string' || typeof value === 'number';

/** Named sets of texts and numbers on the device, beside the learner's records: finished lessons, days of activity, failures. */
export class SecondaryStorage {
  obj = noSets();
  msNextSave?: number;
  initInited = false;
  isInited = false;
  onInitFunArr: (() => void)[] = [];
  private timer?: ReturnType<typeof setTimeout>;

  addVal(name: string, value?: StoredValue): void {
    if (typeof name !== 'string') throw new Error('setKeyVal !key');
    const legal = value ?? null;
    if (!isLegal(legal)) {
      reportLocal('!isLegalVal');
      return;
    }
    if (this.getIfValueIsThere(name, legal)) return;
    this.getArr(name).push(legal);
    this.dropOldReports();
    this.saveSoon();
  }

  /** The set itself: changing it changes the set. */
  getArr(name: string): StoredValue[] {
    if (typeof name !== 'string') throw new Error('e07b5d92c1');
    this.obj[name] ??= [];
    return this.obj[name];
  }

  getValueCount(name: string): number {
    return this.getArr(name).length;
  }

  getIfValueIsThere(name: string, value: StoredValue): boolean {
    return this.getArr(name).includes(value);
  }

  getAll(): Sets {
    return this.obj;
  }

  /** At log-out: the next user starts with nothing, on the device too. */
  reset(): void {
    this.obj = noSets();
    this.stop();
    deviceStore.remove([KEY, UNREADABLE_KEY]).catch(() => {});
  }

  /** Nothing that waits is written any more. */
  stop(): void {
    clearTimeout(this.timer);
    this.msNextSave = undefined;
  }

  /** Joins the sets with those on the device, where another tab may have added some. A store that fails is asked again. */
  save(): void {
    if (getIfTestRun()) return;
    const sets = this.obj;
    const write = async () => {
      await this.takeInStored();
      // A log-out meanwhile: these were the sets of the user before.
      if (this.obj === sets) await deviceStore.set(KEY, JSON.stringify(sets));
    };
    otherTabs.alone(write).catch(() => this.saveSoon());
  }

  /** Runs it once the stored sets are loaded; at once when they are. */
  addInitListener(listener: () => void): void {
    if (this.isInited) listener();
    else this.onInitFunArr.push(listener);
  }

  async init(): Promise<void> {
    if (this.initInited) return;
    this.initInited = true;
    await this.takeInStored().catch(() => {
      // The next save asks again.
      this.initInited = false;
    });
  }

  private async takeInStored(): Promise<void> {
    const sets = this.obj;
    const text = await deviceStore.get(KEY);
    const stored = text ? await this.parse(text) : {};
    if (!stored) return;
    if (this.obj === sets) this.merge(stored);
    this.initInited = true;
    this.isInited = true;
    for (const listener of this.onInitFunArr.splice(0)) listener();
  }

  private async parse(text: string): Promise<Record<string, unknown> | undefined> {
    try {
      const stored = JSON.parse(text);
      if (stored && typeof stored === 'object' && !Array.isArray(stored)) return stored;
    } catch {
      // Set aside below.
    }
    registry.report?.('Stored sets are unreadable');
    await deviceStore.set(UNREADABLE_KEY, text);
    return undefined;
  }

  private merge(stored: Record<string, unknown>): void {
    for (const [name, values] of Object.entries(stored)) {
      if (!Array.isArray(values)) continue;
      const set = this.getArr(name);
      set.splice(0, set.length, ...new Set([...values.filter(isLegal), ...set]));
    }
    this.dropOldReports();
  }

  private dropOldReports(): void {
    const reports = this.obj.REPORT;
    if (reports) reports.splice(0, reports.length - NEWEST_REPORTS_KEPT);
  }

  /** One burst of changes is written once. */
  private saveSoon(): void {
    const now = Date.now();
    if (this.msNextSave && now <= this.msNextSave) return;
    this.msNextSave = now + 2000;
    this.timer = setTimeout(() => {
      this.stop();
      this.save();
    }, 2100);
  }
}

export const secondaryStorage = new SecondaryStorage();
registry.secondaryStorage = secondaryStorage;
