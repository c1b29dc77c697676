import type { LanguageUnitEntry, LuId } from './contentTypes';
import type { UnitRow } from './unitRows';

/** Puts the entries of units together from all the lines that define or name them. */
export function unitTable(rows: UnitRow[]): Record<LuId, LanguageUnitEntry> {
  const table: Record<LuId, LanguageUnitEntry> = {};
  const idsByGlossWord = new Map<string, LuId>();
  for (const { id, entry, glossWords } of rows) {
    if (!entry) continue;
    if (table[id]) throw new Error(`Unit written twice: ${id}`);
    table[id] = entry;
    if (!entry.gloss) for (const word of glossWords) idsByGlossWord.set(word, id);
  }
  for (const { id, clip } of rows) {
    const entry = table[id];
    if (!clip || !entry) continue;
    if (entry.videoIds) entry.videoIds.push(clip);
    else if (entry.videoId) {
      entry.videoIds = [entry.videoId, clip];
      delete entry.videoId;
    } else entry.videoId = clip;
  }
  for (const entry of Object.values(table)) addSigns(entry, idsByGlossWord);
  return table;
}

/** A sentence says its signs in the gloss alone; the units follow from the words. */
function addSigns(entry: LanguageUnitEntry, idsByGlossWord: Map<string, LuId>): void {
  if (typeof entry.gloss !== 'string') return;
  entry.glossLUs = {};
  for (const word of entry.gloss.split(' ')) entry.glossLUs[word] = idsByGlossWord.get(word) ?? word;
  entry.signSequence = Object.values(entry.glossLUs);
}
