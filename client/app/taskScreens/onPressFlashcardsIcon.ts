import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { traced } from '@/engine/traced';

/** Starts a series of flashcards on the open collection. */
export const onPressFlashcardsIcon = traced('onPressFlashcardsIcon', (): void =>
  registry.enterRepetition!({
    isTaskRepetition: false,
    isFlashcardRepetition: true,
    collection: gState.activeCollection,
  }),
);
