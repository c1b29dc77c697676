/*
 * Turns the experiment tables into one settled value per key in settings.ab. Candidates are first
 * written there as a pair of ids and weights, then the draw replaces the pair in place with the
 * chosen id. A key therefore changes type along the way, and strings that were there before pass
 * through untouched.
 */
import { reportLocal } from '@/core/reportLocal';
import { settings } from '@/core/settings';
import { getExperiments } from './experimentTables';

type Candidates = [ids: string[], weights: number[]];

/** Puts what there is to draw from into the experiment settings. */
export function buildAbCandidates(): void {
  settings.oldUserDefaults = {};
  for (const [key, variations] of Object.entries(getExperiments())) {
    if (!Array.isArray(variations)) throw new Error('c283134098');
    for (const { varId, prob, forAllOldUsers } of variations) {
      if (!varId || typeof prob !== 'number') throw new Error('3a1a41fd93');
      if (forAllOldUsers) settings.oldUserDefaults[key] = varId;
    }
    settings.ab[key] = [variations.map(({ varId }) => varId), variations.map(({ prob }) => prob)];
  }
}

/** Draws a variant for every experiment: from candidates by weight, from a number as the chance of true. */
export function drawAbValues(): void {
  buildAbCandidates();
  for (const [key, value] of Object.entries(settings.ab)) {
    if (typeof value === 'number') settings.ab[key] = Math.random() < value;
    else if (Array.isArray(value)) settings.ab[key] = drawByWeight(value as Candidates);
  }
  // Set after the loop, which would read a number from 1 to 100 as a chance and turn it into true.
  settings.ab['Rnd-A'] = drawPercentage();
  settings.ab['Rnd-B'] = drawPercentage();
}

const drawPercentage = () => Math.floor(100 * Math.random()) + 1;

function drawByWeight(candidates: Candidates): string {
  const [ids, weights] = candidates;
  try {
    if (candidates.length !== 2) throw new Error('381ecba42c');
    if (ids.length !== weights.length) throw new Error('e0cce8d8a4');
    if (weights.some((weight) => typeof weight !== 'number')) throw new Error('99895dbd2e');
    const sum = weights.reduce((total, weight) => total + weight, 0);
    const drawn = Math.random() * sum;
    let reached = 0;
    // The running sum marks where a candidate's share ends: weights 1 and 3 with a random 0.25
    // give drawn 1 and the first id, 0.26 gives 1.04 and the second. If the weights sum to 0, the
    // index is -1 and the first id is used.
    const index = weights.findIndex((weight) => drawn <= (reached += weight) && sum > 0);
    return ids[index] || ids[0]!;
  } catch (error) {
    reportLocal('ef16ec6223', error);
    return ids[0]!;
  }
}
