import { deviceStore } from '@/platform/deviceStore';
import { applyStateVars } from './applyStateVars';
import { defaultState } from './defaultState';
import { gState } from './gState';
import { isDevMode } from './isDevMode';
import { registry } from './registry';
import { report } from './report';
import { reportLocal } from './reportLocal';
import { settings } from './settings';
import type { GState } from './stateTypes';
import { trackObj } from './trackObj';

declare module './registry' {
  interface Registry {
    setStateVar: typeof setStateVar;
    setStateVars: typeof setStateVars;
  }
}

export const STATE_VARS_KEY = 'stateVarsAsyncStorage';

/** The token has a store of its own, older builds had it here too. */
const neverStored = new Set(['authToken', '__proto__']);

/** The names kept over restarts. Their values are always those of `gState` at the moment of writing. */
let storedNames: Promise<Set<string>> | null = null;
const laterNames = new Set<string>();
let isSaveWaiting = false;
/** A guest's reports are saved here too: each failure would bring the next. */
let hasReported = false;

async function readStoredNames(): Promise<Set<string>> {
  const text = await deviceStore.get(STATE_VARS_KEY);
  try {
    return new Set(Object.keys(JSON.parse(text ?? '{}') ?? {}));
  } catch (error) {
    report('Stored state variables are unreadable', error);
    return new Set();
  }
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
  try {
    if (Array.isArray(values)) throw new Error('fcca39f570');
    if (isDevMode) {
      for (const name of Object.keys(values))
        if (!(name in defaultState)) reportLocal(`paramKey ${name} missing from initialState`);
    }
    Object.assign(gState, values);
    storedNames ??= readStoredNames();
    const names = await storedNames.catch((error) => {
      storedNames = null;
      throw error;
    });
    for (const name of [...Object.keys(values), ...laterNames]) names.add(name);
    laterNames.clear();
    const entries = [...names]
      .filter((name) => !neverStored.has(name))
      .map((name) => [name, gState[name as keyof GState]]);
    await deviceStore.set(STATE_VARS_KEY, JSON.stringify(Object.fromEntries(entries)));
    hasReported = false;
    if (settings.clAsyncSaves) console.log('Saved to async storage');
  } catch (error) {
    if (!hasReported) report('1BCe8', error);
    hasReported = true;
    throw error;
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
