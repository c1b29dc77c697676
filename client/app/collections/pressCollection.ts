import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';
import { enterCollection } from './enterCollection';

/** Opens a collection that was pressed in a list. */
export function pressCollection(elementName: string, collection: Collection): void {
  gState.buttonPressHistory.push(`${elementName} ${collection.getId()} <${gState.activePage}>`);
  enterCollection(collection);
}
