import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getNext3LUsToRepeatGroupAlgo } from './getNext3LUsToRepeatGroupAlgo';
import { randomPickAlgo } from './randomPickAlgo';
import { tryCatchArr } from './tryCatchArr';

declare module '@/core/registry' {
  interface Registry {
    getNext3LUsToRepeat: () => LanguageUnit[];
  }
}

/** The three signs to practise next, the preferred one first. A collection is practised in any order. */
export const getNext3LUsToRepeat = (): LanguageUnit[] =>
  tryCatchArr({
    'group-algo': !gState.activeRepSession?.getCollection() && groupAlgo,
    'random-pick-algo': randomPickAlgo,
  });
registry.getNext3LUsToRepeat = getNext3LUsToRepeat;

function groupAlgo(): LanguageUnit[] {
  const units = getNext3LUsToRepeatGroupAlgo();
  if (!units) throw new Error('92828e01a9');
  return units;
}
