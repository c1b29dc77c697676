/*
 * Turns the sign that was just shown into progress on the active run: the history notes it, points
 * are added, the next step is prepared, and history and stats are handed over for saving. The
 * function also goes into the shared registry, where other code can reach it without importing it.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';
import { addPointsForLearnStep } from './addPointsForLearnStep';
import { chooseThingToShow } from './chooseThingToShow';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    completeInstruction: typeof completeInstruction;
  }
}

const pagesThatOnlyShow = ['ScreenTestingPage', 'TasksWithTaskTypePage'];

/** Records that the learner was shown a sign. Screens call `recordShownStep`, which sees to it that it happens once. */
export const completeInstruction = traced('completeInstruction', (): void => {
  // These pages leave before the checks below, which throw when no run is active.
  if (pagesThatOnlyShow.includes(gState.activePage)) return;
  // Taken before `chooseThingToShow`, so the history, stats and instruction used below stay the
  // same even if the next step changes `gState`.
  const { activeLesson, activeLessonHistory, statsObject, activeInstruction } = gState;
  if (!activeLesson) throw new Error('706c4ffd35');
  if (!activeLessonHistory) throw new Error('bb939ccfa5');
  if (!statsObject) throw new Error('a03b82af33');
  if (!activeInstruction) throw new Error('9b011378f9');
  activeLessonHistory.userCompletedInstruction(activeInstruction);
  addPointsForLearnStep({ instruction: activeInstruction });
  chooseThingToShow('DID-INSTRUCTION');
  saveUserObjectsInABit([activeLessonHistory, statsObject]);
});
registry.completeInstruction = completeInstruction;
