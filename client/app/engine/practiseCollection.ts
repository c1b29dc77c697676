import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { alert } from '@/platform/alert';
import { transText } from '@/texts/transText';

/** Practice always chooses among three. */
const FEWEST_TO_CHOOSE_AMONG = 3;

/** Starts a quiz or a series of flashcards on the open collection. */
export function practiseCollection(type: 'Quiz' | 'Flashcards', fewestSigns: 3 | 5 = FEWEST_TO_CHOOSE_AMONG): void {
  const collection = gState.activeCollection!;
  if (collection.getLuIdSet().size < fewestSigns) {
    alert(transText(`First you need to add at least ${fewestSigns} signs`));
    return;
  }
  registry.enterRepetition!({
    isTaskRepetition: type === 'Quiz',
    isFlashcardRepetition: type === 'Flashcards',
    collection,
  });
}
