import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { traced } from './traced';

/** Starts a quiz on the open collection. */
export const onPressQuizIcon = traced('onPressQuizIcon', (): void =>
  registry.enterRepetition!({
    isTaskRepetition: true,
    isFlashcardRepetition: false,
    collection: gState.activeCollection,
  }),
);
