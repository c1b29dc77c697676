/*
 * Sets the flag for the answer side, then notifies 'Changed flashcard-screen'.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';

/** Turns the card. */
export function showFlashcardAnswer(): void {
  gState.flashcardAnswerIsBeingShown = true;
  notify('Changed flashcard-screen');
}
