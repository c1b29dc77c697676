/*
 * Decides where a learner goes after a practice session: into another session of the same kind, to
 * the celebration of a longer streak, or back to a page that offers more practice. The functions
 * share their state through gState. The continue path tries its targets in order and stops at the
 * first that has navigated, so the home page is only the last resort.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { getStreakCount } from '@/course/getStreakCount';
import { goPage } from '@/navigation/goPage';
import { goBackToPage } from '@/navigation/goPreviousPage';

/** Another practice session of the same kind. */
export function onPressRepeatRepetition(): void {
  const session = gState.activeRepSession ?? gState.lastRepSession;
  if (!session) throw new Error('e238864ab4d16');
  registry.enterRepetition!({
    isTaskRepetition: session.getIfTaskRepetition(),
    isFlashcardRepetition: session.getIfFlashcardRepetition(),
    collection: session.getCollection(),
  });
}

export function onPressContinueRepetition(): void {
  if (showStreakMaybe() || goBackToPage('ChooseRepetitionTypePage', 'CollectionPage')) return;
  report('06ff5538b9');
  goPage('HomePage');
}

/** A streak that the session has made longer is celebrated first. */
export function showStreakMaybe(): boolean {
  const { streakCountOnEnter } = gState;
  if (typeof streakCountOnEnter === 'number') {
    calculateStreakStuff();
    // Recomputed only when a count was stored on entry, such as 4 then and 5 now, which gives
    // true. Without a stored count the flag keeps its earlier value, and that value decides below.
    gState.streakWasJustExtended = getStreakCount() > streakCountOnEnter;
  }
  if (gState.streakWasJustExtended) goPage('StreakWasExtendedPage');
  return !!gState.streakWasJustExtended;
}
