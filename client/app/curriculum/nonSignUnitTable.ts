import type { LanguageUnitEntry, LuId } from './contentTypes';

/** Texts that tasks show beside the signs, and that have no clip of their own. */
export const nonSignUnitTable: Record<LuId, LanguageUnitEntry> = {
  Sneeze: { translation: 'Niesen' },
};
