/*
 * Gives FinishedScreen a page of its own, with an exit icon and a flag icon in the top bar.
 */
import { goPreviousPage } from '@/navigation/goPreviousPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { FinishedScreen } from './FinishedScreen';
import { showStreakMaybe } from './onPressContinueRepetition';

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true, showFlagIcon: true },
  onPressExitIcon() {
    // showStreakMaybe runs first and its result decides: only when it returns something falsy does
    // the exit icon lead to the previous page.
    if (!showStreakMaybe()) goPreviousPage();
  },
});

/** The end of a practice session. */
export default class FinishedRepetitionPage extends Page {
  constructor(props: object) {
    super(props, 'FinishedRepetitionPage', pageSettings);
  }

  override render() {
    return <FinishedScreen />;
  }
}
