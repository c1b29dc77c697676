import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';

/** Whether loading ahead for a collection still serves the learner. */
export const stillInCollection = (collection: Collection | null): boolean =>
  collection === gState.activeCollection && (gState.activePage === 'CollectionPage' || !!gState.activeRepSession);
