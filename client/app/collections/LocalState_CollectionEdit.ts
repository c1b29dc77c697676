import type { LanguageUnit } from '@/course/LanguageUnit';
import type { VideoId } from '@/curriculum/contentTypes';

interface EditState {
  state: 'LIST' | 'SEARCH';
  /** Shown in the popup. */
  activeLU: LanguageUnit | null;
  /** The variant that was chosen for it. */
  activeVariant: VideoId | null;
}

/** Where the learner is in editing. It outlives the page, which reopens as it was left. */
export const LocalState_CollectionEdit: EditState = { state: 'LIST', activeLU: null, activeVariant: null };
