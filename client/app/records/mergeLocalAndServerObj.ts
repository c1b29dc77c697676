/*
 * Merges two copies of a record by looking up a rule for each field name that either copy has and
 * writing the results into the local object. The rules read a snapshot of the local fields, not
 * the half-merged record. A field without a rule keeps its local value, and its name is told once
 * if it is a safe key.
 */
import { isDevMode } from '@/core/isDevMode';
import { prodWrap } from '@/core/prodWrap';
import { reportLocal } from '@/core/reportLocal';
import { isSafeKey } from './isSafeKey.mjs';
import { localOnly } from './mergeRules';
import { rules } from './recordFields';

type Fields = Record<string, unknown>;

/** Developers are told once. */
const unknownNames = new Set<string>();

/** Folds the server's copy of a record into the local one, which stays the same object, field by field. */
export function mergeLocalAndServerObj<Local>(local: Local, server: unknown): Local {
  prodWrap(() => {
    if (!local && !server) throw new Error('32d72a1db0');
    if (local && typeof local !== 'object') throw new Error('ee63ffd9a5');
    if (server && typeof server !== 'object') throw new Error('a83cad492c');
    if (local && server) mergeFields(local as Fields, server as Fields);
  }, 'mergeLocalAndServerObj');
  // With only one copy there is nothing to merge, and it is returned as it is.
  return local || (server as Local);
}

function mergeFields(local: Fields, server: Fields): void {
  // mergeAnswers compares lastClientUpdate of both records, which laterDate may already have
  // replaced in the local one.
  const before = { ...local };
  for (const name of new Set([...Object.keys(local), ...Object.keys(server)])) {
    const rule = rules.get(name);
    if (!rule && isSafeKey(name)) tellDevelopers(name);
    // Skipping localOnly keeps a field that only the server has from appearing here as undefined.
    if (rule && rule !== localOnly) local[name] = rule(before[name], server[name], before, server);
  }
  if (isDevMode) checkAgainstCircularity(local);
}

function tellDevelopers(name: string): void {
  if (unknownNames.has(name)) return;
  unknownNames.add(name);
  console.log(`No rule to merge ${name}`);
  reportLocal(`mergeLocalAndServerObj seems to not support ${name}`);
}

function checkAgainstCircularity(merged: Fields): void {
  try {
    JSON.stringify(merged);
  } catch (error) {
    console.error(merged);
    reportLocal('obj found to be circular', error);
  }
}
