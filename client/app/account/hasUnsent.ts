import { getUnsentChanges } from '@/collections/collectionStore';
import { gState } from '@/core/gState';
import { findUserObject } from '@/records/findUserObject';

/** Whether the server still lacks something that the learner did here. */
export const hasUnsent = (): boolean =>
  // Signs and lessons that have left the course stay queued.
  Object.keys(gState.objectsToBePushedToServer).some((id) => findUserObject(id)) ||
  Object.keys(gState.myCollections).some(getUnsentChanges);
