import { getLanguageUnits } from '@/course/getLanguageUnits';
import { perRun } from '@/course/resetCaches';
import { normalizeString } from './normalizeString';

/** The words that a query may become, as they are written. */
export function getDictionaryMatchList(query: string): string[] {
  if (!query) throw new Error('jdalwjdioaww');
  const start = normalizeString(query);
  const { writtenForms, byFirst, byFirstTwo } = getIndex();
  const bucket = start.length === 1 ? byFirst.get(start) : byFirstTwo.get(start.slice(0, 2));
  const matches = (bucket ?? []).filter((text) => text.startsWith(start));
  return [...new Set(matches.map((text) => writtenForms.get(text)!))];
}

/** Each key looks only at the words that share its first letters. */
const getIndex = perRun(() => {
  const units = getLanguageUnits();
  if (!units) throw new Error('d1861342c8');
  const writtenForms = new Map<string, string>();
  const byFirst = new Map<string, string[]>();
  const byFirstTwo = new Map<string, string[]>();
  for (const unit of units.values()) {
    if (unit.getIfToAvoidInDictionary()) continue;
    for (const translation of unit.getTranslations() ?? []) {
      const whole = normalizeString(translation);
      // "Schwer (schwierig)" is found by its note, too. Others may have the same.
      const byNotes = whole.split(' (').slice(1);
      for (const text of [whole, ...byNotes.map((note) => note + whole)]) {
        writtenForms.set(text, translation);
        append(byFirst, text.slice(0, 1), text);
        append(byFirstTwo, text.slice(0, 2), text);
      }
    }
  }
  return { writtenForms, byFirst, byFirstTwo };
});

function append(buckets: Map<string, string[]>, key: string, text: string): void {
  const bucket = buckets.get(key);
  if (bucket) bucket.push(text);
  else buckets.set(key, [text]);
}
