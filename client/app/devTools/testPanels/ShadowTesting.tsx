/*
 * Makes the first ready-made collection the active one, then draws the drag-up view for it.
 */
import { CollectionDragUpThingie } from '@/collections/CollectionDragUpThingie';
import { gState } from '@/core/gState';
import { getPreMadeCollectionArr } from '@/course/getPreMadeCollectionArr';

export function ShadowTesting() {
  gState.activeCollection = getPreMadeCollectionArr()[0]!;
  return <CollectionDragUpThingie type="UP" />;
}
