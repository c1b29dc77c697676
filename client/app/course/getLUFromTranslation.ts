import { getAllLUsArr } from './getAllLUsArr';
import type { LanguageUnit } from './LanguageUnit';
import { perRun } from './resetCaches';

const lusByTranslation = perRun(() => new Map(getAllLUsArr().map((unit) => [unit.getTranslation(), unit])));

/** The unit that shows exactly this text, capital first letter included. */
export function getLUFromTranslation(translation: string): LanguageUnit | undefined {
  if (!translation) throw new Error('GOhQIb');
  return lusByTranslation().get(translation);
}
