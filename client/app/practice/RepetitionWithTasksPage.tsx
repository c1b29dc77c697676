import { gState } from '@/core/gState';
import { LearnContent } from '@/lessonScreens/LearnContent';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { Page } from '@/navigation/Page';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import { enterRepetition } from './enterRepetition';
import { sessionPageSettings } from './sessionPageSettings';

/** A quiz: the tasks of a lesson, about signs that need practice. */
export default class RepetitionWithTasksPage extends Page {
  constructor(props: object) {
    super(props, 'RepetitionWithTasksPage', sessionPageSettings, 'User-objects loading status changed');
  }

  override componentDidMount() {
    super.componentDidMount();
    if (isWaitingForUserObjects() || gState.isDoingTaskRepetition) return;
    // Whoever gets here without a quiz begins one.
    enterRepetition({ isTaskRepetition: true });
    this.forceUpdate();
  }

  override render() {
    return isWaitingForUserObjects() || !gState.isDoingTaskRepetition ? <LoadingScreen /> : <LearnContent />;
  }
}
