/*
 * Derives from the experiment list what the current edition needs: weighted variations by key, and
 * two side tables for excludeFun and devVar. Each table is built when first asked for and then
 * shared, so settings.signLanguage and settings.isUS must be set before that, and a change to a
 * returned table is seen by later callers.
 */
import { isDevMode } from '@/core/isDevMode';
import { settings } from '@/core/settings';
import type { ExperimentObj, ExperimentVariation } from './ExperimentObj';
import { experimentObjectArr } from './experimentObjectArr';

/** Each is built on first use; the edition doesn't change. */
function once<T>(build: () => T): () => T {
  let table: T | undefined;
  return () => (table ??= build());
}

/**
 * Accepts one language or several; an empty array matches no edition, which switches an experiment
 * off.
 */
const lists = (languages: string | string[]) => [languages].flat().includes(settings.signLanguage);

type Scope = Pick<ExperimentObj, 'include' | 'exclude'>;
const isListed = ({ include, exclude }: Scope) =>
  (!include || lists(include)) && (!exclude || exclude === true || !lists(exclude));
/**
 * Stricter than isListed, which lets `include: false` and `exclude: true` pass. An experiment
 * switched off that way isn't drawn, yet its excludeFun and devVar remain in the side tables.
 */
const isUsable = (scope: Scope) => scope.include !== false && scope.exclude !== true && isListed(scope);

export function getExperimentKey({ name, nameNonUS, variations }: ExperimentObj): string {
  if (!settings.signLanguage) throw new Error('5aa57dcdea');
  const key = (!settings.isUS && nameNonUS) || name;
  if (!key) throw new Error('9a2f93dd48');
  if (!variations) throw new Error('688d91612d');
  return key;
}

/** The variations to draw from, by experiment, for the experiments of this edition. Hooks may change them. */
export const getExperiments = once(() => {
  const experiments: Record<string, ExperimentVariation[]> = Object.create(null);
  for (const experiment of experimentObjectArr) {
    // The key is worked out before the edition is checked, so an entry without a name throws in
    // editions that don't use it too.
    const key = getExperimentKey(experiment);
    const variations = experiment.variations.map((variation) => ({
      ...variation,
      varId: (!settings.isUS && variation.varIdNonUS) || variation.varId,
      prob: isDevMode && experiment.devVar ? getDevWeight(variation, experiment.devVar) : variation.prob,
    }));
    if (isUsable(experiment)) experiments[key] = variations.filter(isUsable);
  }
  return experiments;
});

/**
 * Puts the whole weight on the chosen variation, with 1 standing in when its own is 0. The
 * comparison uses varId, not varIdNonUS.
 */
const getDevWeight = ({ varId, prob }: ExperimentVariation, devVar: string) => (varId === devVar ? prob || 1 : 0);

const tableOf = <Name extends 'excludeFun' | 'devVar'>(field: Name) =>
  once(
    () =>
      new Map(
        experimentObjectArr
          .filter((experiment) => experiment[field] && isListed(experiment))
          .map((experiment): [string, NonNullable<ExperimentObj[Name]>] => [
            getExperimentKey(experiment),
            experiment[field]!,
          ]),
      ),
  );

export const getExcludeFuns = tableOf('excludeFun');
export const getDevVars = tableOf('devVar');
