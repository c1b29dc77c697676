/*
 * Shows the finished screen of a lesson and, a second later, prepares the path for another run of
 * it. Opened without an active lesson, the page first has one played automatically, which is
 * allowed in developer mode and in the page tour. Leaving the page within that second cancels the
 * preparation.
 */
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { getCourseLessons } from '@/course/getCourseLessons';
import { generateLessonPath_normalLesson } from '@/engine/generateLessonPath_normalLesson';
import { generateLessonPath_staticLesson } from '@/engine/generateLessonPath_staticLesson';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { pickRandom } from '@/tasks/pickRandom';
import { FinishedScreen } from './FinishedScreen';
import { isInPageTour } from './isInPageTour';

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true, showFlagIcon: true },
  onPressExitIcon: () => goFurther('Exit from FinishedLessonPage'),
});

const PREPARATION_DELAY_MS = 1000;

/** The end of a lesson. */
export default class FinishedLessonPage extends Page {
  constructor(props: object) {
    // Has to come before super, so that the base class and the first render already find an active
    // lesson.
    if (!gState.activeLesson) playAnyLesson();
    super(props, 'FinishedLessonPage', pageSettings);
  }

  private preparation?: ReturnType<typeof setTimeout>;

  /** Whoever takes the lesson again gets other tasks. They are made once the page celebrates. */
  override componentDidMount() {
    super.componentDidMount();
    // The handle is kept so that unmounting can stop the timer. Otherwise the path could be made
    // anew after the learner has moved on.
    this.preparation = setTimeout(makeNextRun, PREPARATION_DELAY_MS);
  }

  override extraComponentWillUnmount() {
    clearTimeout(this.preparation);
  }

  override render() {
    return <FinishedScreen />;
  }
}

const makeNextRun = () =>
  prodWrap(() => {
    // The normal lesson is tested first and wins if both flags are set. With neither, nothing is
    // prepared.
    if (gState.isInNormalLesson) generateLessonPath_normalLesson();
    else if (gState.isInStaticLesson) generateLessonPath_staticLesson();
  }, 'FinishedLessonPage.extraComponentDidMount');

/** For developers, who open the page by itself. */
function playAnyLesson(): void {
  const play = registry.playLessonAutomatically;
  // Both are needed: a registered player, and either developer mode or the page tour.
  if (!play || !(isDevMode || isInPageTour())) throw new Error('2c7a357e2e');
  play(pickRandom(getCourseLessons()));
  // Set after the lesson was played, so these values win over any that playing has left in the
  // settings.
  Object.assign(settings, { dontUpdateScreen: false, goThroughEasyMode: false });
}
