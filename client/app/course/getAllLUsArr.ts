import { registry } from '@/core/registry';
import type { LuId } from '@/curriculum/contentTypes';
import { getLanguageUnits, getNonSignsLanguageUnits } from './getLanguageUnits';
import type { LanguageUnit } from './LanguageUnit';
import { perRun } from './resetCaches';

declare module '@/core/registry' {
  interface Registry {
    allLUs: Map<LuId, LanguageUnit>;
  }
}

/** Every unit by id. A unit without a sign wins over a sign of the same id. */
export const getAllLUs = perRun(
  () => new Map<LuId, LanguageUnit>([...(getLanguageUnits() ?? []), ...(getNonSignsLanguageUnits() ?? [])]),
);
Object.defineProperty(registry, 'allLUs', { get: getAllLUs, enumerable: true, configurable: true });

const allLUsArr = perRun(() => [...getAllLUs().values()]);

/** Every unit, in the order of the content. */
export function getAllLUsArr(): readonly LanguageUnit[] {
  return allLUsArr();
}
