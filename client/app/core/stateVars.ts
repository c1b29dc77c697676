import { deviceStore } from '@/platform/deviceStore';
import { otherTabs } from '@/platform/otherTabs';
import { applyStateVars } from './applyStateVars';
import { defaultState } from './defaultState';
import type { GState } from './gState';
import { gState } from './gState';
import { isDevMode } from './isDevMode';
import { isRecord } from './isRecord';
import { registry } from './registry';
import { report } from './report';
import { reportLocal } from './reportLocal';
import { settings } from './settings';
import { trackObj } from './trackObj';
import { tryAgain } from './tryAgain';

declare module './registry' {
  interface Registry {
    setStateVar: typeof setStateVar;
    setStateVars: typeof setStateVars;
  }
}

export const STATE_VARS_KEY = 'stateVarsAsyncStorage';

/** The token has a store of its own, older builds had it here too. */
const neverStored = new Set(['authToken', '__proto__']);

type Stored = Record<string, unknown>;

/**
 * The names kept over restarts. Their values are always those of `gState` at the moment of writing, so nothing is
 * written before the state has taken in what is stored.
 */
let storedNames: Promise<Set<string>> | null = null;
let reviveStored = (stored: Stored): Stored => stored;
const laterNames = new Set<string>();
let isSaveWaiting = false;
/** A guest's reports are saved here too: each failure would bring the next. */
let hasReported = false;

/** Another tab has stored how the learner logged in. What this one still saves before it loads anew must not undo that. */
otherTabs.listen((what) => {
  if (what !== 'wrote records') storedNames = null;
});

/**
 * Puts back what the device kept from the last run, once. Rejects when the store fails; the next save then tries again.
 * @param revive makes stored fields what the state holds
 */
export function restoreStateVars(revive = reviveStored): Promise<Set<string>> {
  reviveStored = revive;
  storedNames ??= restore().catch((error) => {
    storedNames = null;
    throw error;
  });
  return storedNames;
}

async function restore(): Promise<Set<string>> {
  const stored = parse(await tryAgain(() => deviceStore.get(STATE_VARS_KEY)));
  const revived = Object.entries(reviveStored(stored)).filter(([name]) => !neverStored.has(name));
  applyStateVars(Object.fromEntries(revived.map(([name, value]) => [name, joinWithState(name, value)])));
  return new Set(Object.keys(stored));
}

function parse(text: string | null): Stored {
  try {
    const stored: unknown = JSON.parse(text ?? '{}');
    if (isRecord(stored)) return stored as Stored;
  } catch (error) {
    report('Stored state variables are unreadable', error);
  }
  return {};
}

/** After a failure at the start, the learner may have gone on before the store could be read. */
function joinWithState(name: string, stored: unknown): unknown {
  const [now, atFirst] = [gState, defaultState].map((state) => state[name as keyof GState] as unknown);
  if (isRecord(now) && isRecord(stored)) return { ...now, ...stored };
  return now === atFirst ? stored : now;
}

/** Sets a field of `gState` that outlives a restart. */
export function setStateVar<Name extends keyof GState>(name: Name, value: GState[Name]): Promise<void> {
  if (!name) throw new Error('0fa5e5f2ee');
  return setStateVars({ [name]: value });
}

export function setStateVars(values: Partial<GState>): Promise<void> {
  if (!values) throw new Error('f103501d91');
  if (typeof values !== 'object') throw new Error('c76fb93461');
  applyStateVars(values);
  return saveStateVarsAsyncStorage(values);
}

/** Writes the given fields, and all stored before, as they are in `gState` at that moment. */
export function saveStateVarsAsyncStorage(values: Partial<GState> = {}): Promise<void> {
  if (settings.dontUpdateScreen || registry.getPageCategory?.()?.startsWith('Dev-pages')) return Promise.resolve();
  const saved = save(values);
  // Most callers go on without waiting; the failure is reported already.
  saved.catch(() => {});
  return saved;
}

async function save(values: Partial<GState>): Promise<void> {
  trackObj.IN('saveStateVarsAsyncStorage');
  let failure = '1BCe8';
  try {
    if (Array.isArray(values)) throw new Error('fcca39f570');
    if (isDevMode) {
      for (const name of Object.keys(values))
        if (!(name in defaultState)) reportLocal(`paramKey ${name} missing from initialState`);
    }
    Object.assign(gState, values);
    const names = await restoreStateVars();
    for (const name of [...Object.keys(values), ...laterNames]) names.add(name);
    laterNames.clear();
    const entries = [...names]
      .filter((name) => !neverStored.has(name))
      .map((name) => [name, gState[name as keyof GState]]);
    const text = JSON.stringify(Object.fromEntries(entries));
    failure = 'Zq1GC';
    await deviceStore.set(STATE_VARS_KEY, text);
    hasReported = false;
    if (settings.clAsyncSaves) console.log('Saved to async storage');
  } catch (error) {
    if (!hasReported) report(failure, error);
    hasReported = true;
    throw new Error(failure, { cause: error });
  } finally {
    trackObj.OUT('saveStateVarsAsyncStorage');
  }
}

/** For values that change often: sets them now and writes once, after 30 seconds or the given time. */
export function setStateVarsAndSaveLater(values: Partial<GState>, seconds = 30): void {
  Object.assign(gState, values);
  for (const name of Object.keys(values)) laterNames.add(name);
  if (isSaveWaiting) return;
  isSaveWaiting = true;
  setTimeout(() => {
    isSaveWaiting = false;
    saveStateVarsAsyncStorage();
  }, seconds * 1000);
}

registry.setStateVar = setStateVar;
registry.setStateVars = setStateVars;
