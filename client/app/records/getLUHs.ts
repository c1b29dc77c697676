import { gState } from '@/core/gState';
import { isWaitingForUserObjects } from './isWaitingForUserObjects';
import type { LanguageUnitHistory } from './LanguageUnitHistory';

/** The histories of all signs that the learner has met. Throws while they are still on their way. */
export function getLUHs(): LanguageUnitHistory[] {
  if (isWaitingForUserObjects()) throw new Error('getLUH waiting user-objects');
  if (!Array.isArray(gState.languageUnitHistoryObjects)) throw new Error('d5bbb8f4ac');
  return gState.languageUnitHistoryObjects;
}
