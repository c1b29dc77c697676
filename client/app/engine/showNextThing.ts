import { gState } from '@/core/gState';
import { moveToElement } from './showElement';

/** Practice prepares the next element while the learner looks at this one. */
export function showNextThing(): void {
  const next = gState.nextThingToShow;
  if (next?.objectType !== 'Task' && next?.objectType !== 'LanguageUnit' && next?.objectType !== 'LessonInfoScreen')
    throw new Error(`2dc5a18e07, ${next?.objectType}`);
  moveToElement(next);
}
