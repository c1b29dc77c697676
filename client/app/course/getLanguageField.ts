import { isDevMode } from '@/core/isDevMode';
import { settings } from '@/core/settings';

/** The field for the interface language ("glossNorwegianNN"), else the plain one ("gloss"). */
export function getLanguageField<Field extends string, T>(object: { [F in Field]?: T }, field: Field): T | undefined {
  if (isDevMode && !object) throw new Error('816f054c92');
  if (isDevMode && typeof field !== 'string') throw new Error('2cc90a8743');
  return (object as Record<string, T | undefined>)[field + settings.language] || object[field];
}
