import type { CollectionEntry } from './contentTypes';
import { type UnitRow, unitRows } from './unitRows';

/** A pre-made collection as the curriculum's files write it: the entry, and the units that only it has. */
export interface WrittenCollection {
  id: string;
  entry: CollectionEntry;
  units: UnitRow[];
}

/** The signs in the order in which the collection shows them (see `unitRow`). */
export function collection(
  id: string,
  title: string,
  iconId: string,
  related: [string, string],
  recording: string,
  lines: string,
): WrittenCollection {
  const units = unitRows(recording, lines);
  return { id, units, entry: { title, iconId, related, lus: units.map((unit) => unit.id) } };
}
