/*
 * Adds the fields of a practice session to the type of gState. These are declarations alone: they
 * set no values at run time.
 */
import type { Collection } from '@/course/Collection';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { HistoryGroups } from './HistoryGroups';
import type { RepSession } from './RepSession';

declare module '@/core/gState' {
  interface GState {
    isDoingTaskRepetition: boolean;
    isDoingFlashcardRepetition: boolean;
    activeRepSession: RepSession | null;
    lastRepSession: RepSession | null;
    repetitionVars: HistoryGroups | null;
    LUsRepeatedDuringSession: LanguageUnit[];
    activeRepetitionCollection?: Collection | null;
    activeFlashcard: LanguageUnit | null;
    /**
     * True once the card is turned, null again when the next card comes.
     */
    flashcardAnswerIsBeingShown: boolean | null;
    selectedFlashcardRating: number | null;
    /**
     * Stays when the selected rating is taken back.
     */
    lastFlashcardRating: number | null;
  }
}
