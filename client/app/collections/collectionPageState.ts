import { gState } from '@/core/gState';
import { notify } from '@/core/notify';

/**
 * One sign ("DROP-UP-CLOSED"), or the list: pulled up over the sign ("DROP-UP-OPEN"), or reached by going back
 * ("INTRO-DROP-UP"). None is the list, too.
 */
export type CollectionPageState = 'DROP-UP-CLOSED' | 'DROP-UP-OPEN' | 'INTRO-DROP-UP';

export const showsOneSign = () => gState.activeCollectionState === 'DROP-UP-CLOSED';

export function setCollectionPageState(state: CollectionPageState): void {
  gState.activeCollectionState = state;
  notify('Update collection-page');
}
