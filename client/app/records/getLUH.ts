import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LuId } from '@/curriculum/contentTypes';
import type { LanguageUnitHistory } from './LanguageUnitHistory';

const otherIds = new Map([
  ['jeg vet ikke', 'vet ikke'],
  ['blaa', 'blå'],
  ['AA', 'å'],
]);

/** Older records spelled some ids otherwise. Each step goes on from the one before. */
const spellings: ((id: string) => string)[] = [
  (id) => id.replace('aa', 'å').replace('AA', 'å'),
  (id) => id.replace('ae', 'æ').replace('AE', 'Æ'),
  (id) => id.replace('oe', 'ø').replace('OE', 'Ø'),
  (id) => id.replace('_', ' '),
];

/** What the learner did with a sign; nothing for a sign not met yet. */
export function getLUH(sign: LanguageUnit | LuId): LanguageUnitHistory | undefined {
  if (!sign) throw new Error('cf32e7ee1f');
  const unit = typeof sign === 'string' ? getLU(sign) : sign;
  if (!unit) throw new Error('5198f55290');
  if (unit.objectType !== 'LanguageUnit') throw new Error('eea6ca92b8');

  let id = unit.getId();
  const otherId = otherIds.get(id);
  let history = findHistory(id) ?? (otherId && findHistory(otherId));
  for (const respell of spellings) {
    if (history) return history;
    id = respell(id);
    history = findHistory(id);
  }
  return history || undefined;
}

function findHistory(id: LuId): LanguageUnitHistory | undefined {
  const histories = gState.languageUnitHistoriesByLuId;
  return Object.hasOwn(histories, id) ? histories[id] : undefined;
}
