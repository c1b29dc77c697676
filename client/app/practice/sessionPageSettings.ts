import { goPreviousPage } from '@/navigation/goPreviousPage';
import { PageSettings } from '@/navigation/PageSettings';

/** Of both pages of a practice session. It can be left at any time and goes on later. */
export const sessionPageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  // The end of an earlier session lies behind one that was started from there.
  onPressExitIcon: () =>
    goPreviousPage(['FinishedRepetitionPage', 'RepetitionWithCardsPage', 'RepetitionWithTasksPage']),
});
