import type { LanguageUnitEntry, LuId } from './contentTypes';
import type { UnitRow } from './unitRows';

/** Puts the entries of units together from all the lines that define or name them. */
export function unitTable(rows: UnitRow[]): Record<LuId, LanguageUnitEntry> {
  const clips = new Map<LuId, string[]>();
  const entries = new Map<LuId, LanguageUnitEntry>();
  const idsByGlossWord = new Map<string, LuId>();
  for (const { id, clip, entry, glossWords } of rows) {
    if (clip) clips.set(id, [...(clips.get(id) ?? []), clip]);
    if (!entry) continue;
    if (entries.has(id)) throw new Error(`Unit written twice: ${id}`);
    entries.set(id, entry);
    if (!entry.gloss) for (const word of glossWords) idsByGlossWord.set(word, id);
  }
  const table: Record<LuId, LanguageUnitEntry> = {};
  for (const [id, entry] of entries) {
    const [videoId, ...furtherIds] = clips.get(id) ?? [];
    table[id] = {
      ...entry,
      ...(videoId && furtherIds.length ? { videoIds: [videoId, ...furtherIds] } : { videoId }),
      ...signsOf(entry.gloss, idsByGlossWord),
    };
  }
  return table;
}

/** A sentence says its signs in the gloss alone; the units follow from the words. */
function signsOf(gloss: LanguageUnitEntry['gloss'], idsByGlossWord: Map<string, LuId>): LanguageUnitEntry {
  if (typeof gloss !== 'string') return {};
  const glossLUs = Object.fromEntries(gloss.split(' ').map((word) => [word, idsByGlossWord.get(word) ?? word]));
  return { glossLUs, signSequence: Object.values(glossLUs) };
}
