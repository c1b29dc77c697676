/*
 * Shows a loading screen until the learner's records are there, then the choice between quiz and
 * flashcards. If the records are there at mounting, a first repetition is prepared in the
 * background. If they arrive later, the page checks once whether enough has been learned and
 * otherwise leads to another page.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import { ChooseRepetitionTypePageContent } from './ChooseRepetitionTypePageContent';
import { enterRepetition } from './enterRepetition';

/** Where practice starts. */
export default class ChooseRepetitionTypePage extends Page {
  /**
   * Remembers that the page was opened before the records were there. It turns false once, so that
   * the check in componentDidUpdate isn't repeated at later updates.
   */
  private isWaiting = isWaitingForUserObjects();

  constructor(props: object) {
    super(props, 'ChooseRepetitionTypePage', emptyPageSettings, 'User-objects loading status changed');
  }

  override componentDidMount() {
    super.componentDidMount();
    gState.activeCollection = null;
    chooseFirstCardAhead();
  }

  override componentDidUpdate() {
    if (!this.isWaiting || isWaitingForUserObjects()) return;
    this.isWaiting = false;
    if (!registry.hasAtLeast5LUHs!()) goPage('YouHaventLearnedEnoughToRepeatPage');
  }

  override render() {
    return isWaitingForUserObjects() ? <LoadingScreen /> : <ChooseRepetitionTypePageContent />;
  }
}

/** The first choice of a run takes longest. Now nobody waits for it. */
function chooseFirstCardAhead(): void {
  // With a session already active there is nothing to prepare, and too few learned signs give no
  // repetition to choose from.
  if (isWaitingForUserObjects() || gState.activeRepSession || !registry.hasAtLeast5LUHs!()) return;
  // What failed is reported. The learner's own start tries again.
  enterRepetition({ isForCaching: true }).catch(() => {});
}
