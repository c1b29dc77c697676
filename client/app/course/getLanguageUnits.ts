/*
 * Turns the content's entries into unit objects, in one map for signs and another for texts
 * without a sign. Signs are built first and linked to each other afterwards, through their
 * sequences and gloss words. Both maps are kept by perRun, and a failed build is reported instead
 * of thrown.
 */
import { report } from '@/core/report';
import type { LuId } from '@/curriculum/contentTypes';
import { getContentData } from './getContentData';
import { LanguageUnit } from './LanguageUnit';
import { perRun } from './resetCaches';

type UnitMap = Map<LuId, LanguageUnit>;

const signUnits = perRun(() => ({ units: new Map() as UnitMap, isBuilt: false }));
const missingSequenceIds = perRun(() => new Set<LuId>());

/** The units with a sign, by id, in the order of the content. Nothing when they cannot be built. */
export function getLanguageUnits(): UnitMap | undefined {
  const cache = signUnits();
  if (cache.isBuilt) return cache.units;
  // Must be set before the build, because getSignsFromIds throws while it is false and the build
  // calls it.
  cache.isBuilt = true;
  try {
    buildSignUnits(cache.units);
    return cache.units;
  } catch (error) {
    report('getLanguageUnits', error);
    return undefined;
  }
}

export const getLanguageUnitsById = getLanguageUnits;

function buildSignUnits(units: UnitMap): void {
  const { LUs } = getContentData();
  if (!LUs) throw new Error('!languageUnitsNoClass');
  const entries = Object.entries(LUs);
  // All units must exist before the next loop, since a sequence may name a unit that comes later
  // in the content.
  for (const [id, entry] of entries) {
    if (!entry) throw new Error(`!objKeysm ${id}`);
    entry.id = id;
    units.set(id, new LanguageUnit(entry));
  }
  for (const [id, { signSequence }] of entries) {
    if (!signSequence?.length) continue;
    const signs = getSignsFromIds(signSequence);
    // A sequence is linked as a whole or not at all; with a sign missing, the unit keeps the bare
    // ids.
    if (signs) units.get(id)!.specifySignSequence(signs);
    else units.get(id)!.specifySignSequenceIds(signSequence);
  }
  const missing = missingSequenceIds();
  if (missing.size) console.log(`The following IDs were missing: ${[...missing].join(', ')}`);
  for (const { glossLUs } of units.values()) {
    // Replaces each id by its unit in place. A word whose id is unknown keeps its text, such as
    // "?".
    for (const word in glossLUs) glossLUs[word] = units.get(glossLUs[word] as LuId) ?? glossLUs[word]!;
  }
}

/** The signs of a sentence, or null when one of them is missing. */
export function getSignsFromIds(ids: LuId[]): LanguageUnit[] | null {
  if (!Array.isArray(ids)) throw new Error('3518402bc2');
  const { units, isBuilt } = signUnits();
  if (!isBuilt) throw new Error('404ab082f5');
  const signs: LanguageUnit[] = [];
  for (const id of ids) {
    if (typeof id !== 'string') throw new Error('44422ece7c');
    // The "-CHI" unit wins over the plain one: "Tea" gives "Tea-CHI" where both exist.
    const sign = units.get(`${id}-CHI`) ?? units.get(id);
    // The loop goes on after a miss, so that the log can name every missing id.
    if (sign) signs.push(sign);
    else missingSequenceIds().add(id);
  }
  // For "Hot" and a missing "Milk", 1 sign stands against 2 ids, so the answer is null.
  return signs.length === ids.length ? signs : null;
}

const nonSignUnits = perRun(() => {
  const units: UnitMap = new Map();
  for (const [id, entry] of Object.entries(getContentData().nonSignLUs ?? {})) {
    entry.id = id;
    // Id and mark are written into the entry before the unit is made from it.
    entry.isNonSignLu = true;
    units.set(id, new LanguageUnit(entry));
  }
  return units;
});

/** The units without a sign of their own. Nothing when they cannot be built; the next call tries again. */
export function getNonSignsLanguageUnits(): UnitMap | undefined {
  try {
    return nonSignUnits();
  } catch (error) {
    report('getNonSignsLanguageUnits', error);
    return undefined;
  }
}
