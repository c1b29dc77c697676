import { addStandardArg } from '@/core/evalsObj';
import { registry } from '@/core/registry';
import { clientTranslations, type TranslationEntry } from './clientTranslations';

declare module '@/core/registry' {
  interface Registry {
    transObj: typeof transObj;
  }
}

/** Every source text with its entry. Without a prototype, so that no text finds a built-in. */
export const transObj: Record<string, TranslationEntry> = Object.create(null);
registry.transObj = transObj;
addStandardArg('transObj', transObj);

/** Fills the flat table anew; needed after `clientTranslations` was changed. */
export function buildTransObj(): void {
  for (const id of Object.keys(transObj)) delete transObj[id];
  for (const [id, entry] of Object.values(clientTranslations).flatMap(Object.entries<TranslationEntry>)) {
    // A text may stand in several sections, and in another one in each language.
    transObj[id] = transObj[id] ? { ...transObj[id], ...entry } : entry;
  }
}
buildTransObj();
