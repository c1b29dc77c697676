/*
 * Settles the value of each experiment in layers, where a later layer wins: the fresh draw, what
 * the learner has stored, exclusion of returning learners, defaults for old users, and in dev mode
 * the developer's choices. Only then are the values applied. The layers share settings.ab and the
 * stats' own record, both changed in place.
 */
import { abParams } from '@/core/abParams';
import { devParams } from '@/core/devParams';
import { doEval } from '@/core/doEval';
import { addStandardArg } from '@/core/evalsObj';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { applyAbDefaultFuns, initExperimentVars } from './applyExperiments';
import { drawAbValues } from './drawAbValues';
import { experimentObjectArr } from './experimentObjectArr';
import { getDevVars, getExcludeFuns, getExperiments } from './experimentTables';
import { getNumberOfDaysUserVisitedApp } from './visitDays';

declare module '@/core/registry' {
  interface Registry {
    initAbStuff: typeof initAbStuff;
    abStuffInited: boolean;
    /** The experiments that a returning learner was left out of. */
    excludedAb: string[];
  }
}

/**
 * Gives the learner their variant of every experiment and applies it, before the first page. What was drawn once stays.
 * A failure costs the experiments, never the start.
 */
export function initAbStuff(isReset?: boolean): void {
  try {
    run(isReset);
  } catch (error) {
    report('initAbStuff', error);
  }
}
registry.initAbStuff = initAbStuff;

function run(isReset?: boolean): void {
  // Handed over before the hook and the draw, so that a hook can still change the tables the draw
  // reads.
  addStandardArg('experiments', getExperiments());
  addStandardArg('experimentObjectArr', experimentObjectArr);
  if (doEval('pre initAbStuff')) return;
  // Keeps the values from before the first draw; later runs leave this copy alone, and a reset
  // puts it back.
  settings.abArrs ??= { ...settings.ab };
  drawAbValues();
  if (isReset) Object.assign(settings.ab, settings.abArrs);
  else keepStoredValues(gState.statsObject!.getAb());

  if (isDevMode) {
    for (const [key, value] of Object.entries(devParams.ab)) if (value) settings.ab[key] = value;
    // Comes after devParams and therefore wins. Both come after the storing, so a developer's
    // choice isn't written to the learner's record here.
    for (const [key, variation] of getDevVars()) settings.ab[key] = variation;
  }
  applyAbDefaultFuns();
  initExperimentVars();
  // Registered after the variations are applied, so a stored lesson error overrules what they
  // chose for skipModulePage.
  secondaryStorage.addInitListener(() => {
    if (secondaryStorage.getArr('LESSON_ERROR').length) abParams.lessonEnter.skipModulePage = false;
  });
  doEval('initAbStuff');
  // Stays unset if a hook stopped the run or a step threw.
  registry.abStuffInited = true;
}

function keepStoredValues(stored: Record<string, unknown>): void {
  const { ab, oldUserDefaults = {} } = settings;
  const developerChoosesAnew =
    isDevMode && (settings.changingAbParamsDev || (!gState.authToken && settings.changingAbParamsDevNonAuth));
  if (!developerChoosesAnew) {
    // Stored keys that are no longer in play are skipped. A false from the draw also stands
    // against a stored value, so a chance of 0 turns something off for those who had it.
    for (const [key, value] of Object.entries(stored)) if (Object.hasOwn(ab, key) && ab[key] !== false) ab[key] = value;
  }
  if (getNumberOfDaysUserVisitedApp() > 1 || isDevMode) excludeReturningLearner(stored);
  const isOldUser = gState.statsObject!.getNumberOfLessonsFinished() > 0;
  for (const key of Object.keys(ab)) {
    if (stored[key]) continue;
    // Applies to learners with a finished lesson and no truthy stored value. Excluded keys are
    // already gone from `ab` and get no default.
    if (isOldUser && Object.hasOwn(oldUserDefaults, key)) ab[key] = oldUserDefaults[key];
    if (stored[key] === ab[key]) continue;
    stored[key] = ab[key];
    registry.saveStatsObjInABit?.();
  }
}

function excludeReturningLearner(stored: Record<string, unknown>): void {
  registry.excludedAb = [];
  for (const [key, excludeFun] of getExcludeFuns()) {
    // Called before the hook is asked, whatever its answer, because some excludeFuns also set the
    // learner's defaults.
    const isExcluded = !!excludeFun();
    const byHook = doEval('excludeAb', key);
    // From the hook, 0 keeps the learner in and 1 leaves them out; with another answer excludeFun
    // decides.
    if (byHook === 0 || (byHook !== 1 && !isExcluded)) continue;
    delete settings.ab[key];
    delete stored[key];
    registry.excludedAb.push(key);
  }
}
