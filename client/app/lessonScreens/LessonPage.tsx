/*
 * Hosts a lesson and makes sure one is active. On mount it keeps the lesson that was already
 * entered, or finds one from the page's parameters or a default, enters it and redraws. Where
 * there is none to enter, it leaves the page. Until user objects are loaded and a lesson is
 * active, the loading screen is shown. During onboarding a popup can offer to skip the lesson.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { settings } from '@/core/settings';
import { getLesson } from '@/course/getLesson';
import type { Lesson } from '@/course/Lesson';
import { enterLesson } from '@/engine/enterLesson';
import { getDefaultLessonForLessonPage } from '@/engine/getDefaultLessonForLessonPage';
import { decodeLinkText } from '@/navigation/decodeLinkText';
import { goFurther } from '@/navigation/goFurther';
import { leaveMissingPage } from '@/navigation/leaveMissingPage';
import { lessonPageSettings } from '@/navigation/lessonPageSettings';
import { openedUrl } from '@/navigation/openedUrl';
import { openOverlay } from '@/navigation/overlays';
import { Page } from '@/navigation/Page';
import { PopupBoxObj } from '@/navigation/PopupBoxObj';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import { trans } from '@/texts/trans';
import { isInPageTour } from './isInPageTour';
import { LearnContent } from './LearnContent';
import { LoadingScreen } from './LoadingScreen';
import { preloadWhatFollows } from './preloadWhatFollows';

/** A lesson: the one that was entered, or the one that a link names. */
export default class LessonPage extends Page {
  constructor(props: object) {
    // The last argument names the event for the user objects' loading status, which render depends
    // on.
    super(props, 'LessonPage', lessonPageSettings, 'User-objects loading status changed');
  }

  override componentDidMount() {
    super.componentDidMount();
    if (gState.isInOnboarding && abParams.onboarding.lessonPopup) openOnboardingLessonPopup();
    preloadWhatFollows('lesson');
    // A lesson that is already active is kept, even if the parameters name another.
    if (gState.activeLesson) return;
    const lesson = getLessonToEnter();
    if (!lesson) return leaveMissingPage();
    // The lesson id is forgotten only after entering has gone through; if enterLesson throws, the
    // link is still there.
    enterLesson(lesson);
    forgetLink();
    // Entering changes gState, which React does not watch, so the page has to ask for the redraw
    // that replaces the loading screen.
    this.forceUpdate();
  }

  override render() {
    // An active lesson alone is not enough: the content waits for the user objects too.
    return isWaitingForUserObjects() || !gState.activeLesson ? <LoadingScreen /> : <LearnContent />;
  }
}

/** Nothing for who comes back to a lesson that another page has ended. */
function getLessonToEnter(): Lesson | undefined {
  // Parameters may be absent altogether, which counts as having no lesson id.
  const { lessonId } = gState.activePageParams ?? {};
  if (!lessonId) {
    // The default lesson is given only in dev mode, with a pageListKey set or in a page tour.
    // Otherwise undefined makes the caller leave the page.
    if (!isDevMode && !settings.pageListKey && !isInPageTour()) return undefined;
    return getDefaultLessonForLessonPage();
  }
  const id = decodeLinkText(lessonId);
  const lesson = getLesson(id);
  // An id that matches no lesson throws, unlike a missing id, and the error carries the decoded
  // id.
  if (!lesson) throw new Error(`0155db2047, ${id}`);
  return lesson;
}

/** It opens this lesson alone: the next ones ask for a log-in where they must, and after it nobody is led back here. */
function forgetLink(): void {
  // Both places are cleared, the page's parameters and the remembered URL, since either could name
  // the lesson again.
  delete gState.activePageParams?.lessonId;
  openedUrl.forget();
}

/**
 * Every way out goes through choose, which stores the answer in gState and then closes the popup
 * by setting its object to null.
 */
function openOnboardingLessonPopup(): void {
  const choose = (choice: 'Skip' | 'Continue') => {
    gState.whatWasClickedOnOnboardingLessonPopup = choice;
    openOverlay({ popupBoxObj: null });
  };
  const popupBoxObj = new PopupBoxObj({
    boxId: 'LESSON',
    faceId: 'HAPPY',
    textAlign: 'center',
    headerText: trans("It's time for you to try now!"),
    text: trans('Complete a quick lesson before we continue your introduction'),
    button1Text: trans('Not now'),
    button1Type: 'SEE-THROUGH',
    // The choice is stored and the popup closed before goFurther moves on.
    button1OnPress() {
      choose('Skip');
      logEventSegment('Clicked "Skip" onboarding-lesson popup');
      goFurther('Onboarding-flow continue');
    },
    button2Text: trans('Continue'),
    button2Type: 'ORANGE',
    // Continuing needs no navigation, because the lesson page is already under the popup. A press
    // on the background counts as the same choice.
    button2OnPress: () => choose('Continue'),
    backgroundOnPress: () => choose('Continue'),
  });
  openOverlay({ popupBoxObj });
}
