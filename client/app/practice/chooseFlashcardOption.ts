import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { traced } from '@/engine/traced';

/** Badly, partly, well. */
export type FlashcardRating = 1 | 2 | 3;

declare module '@/core/registry' {
  interface Registry {
    chooseFlashcardOption: typeof chooseFlashcardOption;
  }
}

/** Selects how well the card was remembered; a second time takes it back. */
export const chooseFlashcardOption = traced('chooseFlashcardOption', (rating: FlashcardRating): void => {
  if (!rating) throw new Error('b601a1286f');
  const isTakenBack = gState.selectedFlashcardRating === rating;
  gState.selectedFlashcardRating = isTakenBack ? null : rating;
  if (!isTakenBack) gState.lastFlashcardRating = rating;
  notify('Flashcard-option selected/deselected');
});
registry.chooseFlashcardOption = chooseFlashcardOption;
