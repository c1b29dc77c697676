/*
 * Books a shown info screen on the active run, adds its points, has the next step prepared and
 * queues the history for saving. It too is reachable through the registry.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';
import { addPointsForLearnStep } from './addPointsForLearnStep';
import { chooseThingToShow } from './chooseThingToShow';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    completeLessonInfoScreen: typeof completeLessonInfoScreen;
  }
}

const pagesThatOnlyShow = ['LessonInfoScreenPage', 'ScreenTestingPage', 'LessonAlgoPage'];

/** Records that the learner was shown an info screen. Screens call `recordShownStep`. */
export const completeLessonInfoScreen = traced('completeLessonInfoScreen', (): void => {
  // On these pages nothing is recorded, and a missing run or info screen is no error there.
  if (pagesThatOnlyShow.includes(gState.activePage)) return;
  const { activeLessonHistory, activeLessonInfoScreen } = gState;
  // Both checks stand before the first change, so a call without a run or a screen throws and
  // leaves the history untouched.
  if (!activeLessonHistory) throw new Error('ea46bcc');
  if (!activeLessonInfoScreen) throw new Error('5ff04b9');
  activeLessonHistory.userCompletedLessonInfoScreen(activeLessonInfoScreen);
  addPointsForLearnStep({ lessonInfoScreen: activeLessonInfoScreen });
  chooseThingToShow('DID-INFO-SCREEEN');
  saveUserObjectsInABit(activeLessonHistory);
});
registry.completeLessonInfoScreen = completeLessonInfoScreen;
