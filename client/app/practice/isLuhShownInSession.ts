import { gState } from '@/core/gState';
import type { LanguageUnitHistory } from '@/records/LanguageUnitHistory';

/** Whether its sign was asked for since the app started. */
export function isLuhShownInSession(history: LanguageUnitHistory): boolean {
  if (history?.objectType !== 'LanguageUnitHistory') throw new Error('103e2bb780');
  const id = history.getLanguageUnitId();
  return !!gState.LUsRepeatedDuringSession?.some((unit) => unit.getId() === id);
}
