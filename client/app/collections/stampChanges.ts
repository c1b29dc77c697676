import type { Collection, CollectionRecord } from '@/course/Collection';

/** When a sign came into a collection or was taken out of it, by its entry; also when "title" and "isPublic" changed. */
export type ChangeTimes = Record<string, number>;

/** Stamps what differs from an earlier state. On whichever device, the later stamp wins, also where the clock is slow. */
export function stampChanges(collection: Collection, before: CollectionRecord = {}): ChangeTimes {
  collection.lastUpdateMs = Math.max(Date.now(), collection.lastUpdateMs + 1);
  const [entriesBefore, entries] = [before.idArr ?? [], collection.getIdArr()];
  const changed = [
    ...entries.filter((entry) => !entriesBefore.includes(entry)),
    ...entriesBefore.filter((entry) => !entries.includes(entry)),
    ...(['title', 'isPublic'] as const).filter((field) => collection[field] !== before[field]),
  ];
  return Object.fromEntries(changed.map((what) => [what, collection.lastUpdateMs]));
}
