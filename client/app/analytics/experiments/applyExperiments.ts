/*
 * Puts experiment variations into effect by running their functions on the shared `abParams`. One
 * path applies the fixed variation of a sign language, another the variant stored for the learner
 * in `settings.ab`, and hooks can apply one by id. Hooks also run before and after the learner's
 * variants and can end the process early by returning something truthy.
 */
import { abParams } from '@/core/abParams';
import { doEval } from '@/core/doEval';
import { addStandardArg } from '@/core/evalsObj';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { prodWrap } from '@/core/prodWrap';
import { report } from '@/core/report';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { experimentObjectArr } from './experimentObjectArr';
import { getExperiments } from './experimentTables';
import { moveModulesWithActivityToStart } from './moveModulesWithActivityToStart';

/** Runs the variations that always apply for this sign language. */
export function applyAbDefaultFuns(): void {
  for (const { defaultFuns, variations } of experimentObjectArr) {
    // Most of the work is skipped here: an experiment without a default for this sign language is
    // left alone.
    const id = defaultFuns?.[settings.signLanguage];
    if (!id) continue;
    if (!variations) throw new Error('ab6edb903e1');
    for (const { varId, fun } of variations) {
      if (!varId || !fun) throw new Error('b9e68fcac');
      if (varId !== id) continue;
      logToDevConsole(`fun() abParamFun ${id}`);
      fun(abParams);
    }
  }
}

/** Applies the learner's variant of every experiment. */
export function initExperimentVars(): void {
  if (doEval('pre initExperimentVars')) return;
  for (const [key, variations] of Object.entries(getExperiments())) {
    // A learner without a stored variant, or with one that is no longer in the table, gets nothing
    // from this experiment.
    const variation = variations.find(({ varId }) => varId === settings.ab[key]);
    if (!variation) continue;
    prodWrap(
      () => variation.fun(abParams),
      (error) => report(`fun(abParams) "${key}" "${variation.varId}"`, error),
    );
    variation.extraFun?.(abParams);
  }
  if (doEval('post initExperimentVars')) return;
  // Has to come before the next hook, which can then call the function.
  addStandardArg('runExperimentFunction', runExperimentFunction);
  doEval('runCustomExpFunctions');
  afterExperimentVars();
}

/** For hooks: applies any variation by its id. */
export function runExperimentFunction(id: string): void {
  // If several experiments use the same id, the last one in the list wins.
  const variation = experimentObjectArr.flatMap(({ variations }) => variations).findLast(({ varId }) => varId === id);
  if (variation) variation.fun(abParams);
  else logToDevConsole(`runExperimentFunction, didn't find "${id}"`);
}

function afterExperimentVars(): void {
  if (!gState.statsObject) return;
  addStandardArg('moveModulesWithActivityToStart', moveModulesWithActivityToStart);
  doEval('moveModulesWithActivityToStart');
  // Who has seen a lesson fail gets the page from which it can be chosen again.
  secondaryStorage.addInitListener(() => {
    // One entry in either list is enough.
    if (['ERROR_PAGE', 'LESSON_ERROR'].some((name) => secondaryStorage.getArr(name).length))
      abParams.lessonEnter.skipModulePage = false;
  });
}
