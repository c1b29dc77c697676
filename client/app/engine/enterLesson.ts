/*
 * Takes the learner from choosing a lesson to its first step. A page that must come first ends the
 * attempt early and remembers the lesson; otherwise the active run is set up in `gState`, the
 * first step is chosen, and only then does the lesson page open. Bookkeeping follows: onboarding,
 * stats, saving, logging and loading. The order matters, because later steps read the active
 * lesson and history that `beginRun` stores. Entered lessons are also kept in a set until the
 * session ends.
 */
import { identifyUser } from '@/analytics/identifyUser';
import { initTimeTrackingMaybe } from '@/analytics/initTimeTrackingMaybe';
import { abParams } from '@/core/abParams';
import { doEval } from '@/core/doEval';
import { addStandardArg } from '@/core/evalsObj';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { secondaryStorage } from '@/core/secondaryStorage';
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { setStateVar } from '@/core/stateVars';
import { getIndexOfAvailableLesson } from '@/course/getIndexOfAvailableLesson';
import { getModuleTaken } from '@/course/getModuleTaken';
import { getStreakCount } from '@/course/getStreakCount';
import type { Lesson } from '@/course/Lesson';
import { getNextPageOrLesson } from '@/navigation/getNextPageOrLesson';
import { goPage } from '@/navigation/goPage';
import { getOrCreateLessonHistory } from '@/records/getOrCreateLessonHistory';
import type { LessonHistory } from '@/records/LessonHistory';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';
import { onSessionEnd } from '@/records/session';
import { transText } from '@/texts/transText';
import { chooseThingToShow } from './chooseThingToShow';
import { extraReportingLessonError } from './extraReportingLessonError';
import { initLessonStateVars } from './initLessonStateVars';
import { logEnteredLesson } from './logEnteredLesson';
import { resetActiveLessonState } from './resetActiveLessonState';
import { scheduleLoading_lessonEnter } from './scheduleLoading_lessonEnter';
import { traced } from './traced';
import { getProgressOfRun } from './updateProgressPercentage';

declare module '@/core/registry' {
  interface Registry {
    enterLesson: typeof enterLesson;
  }
}

/**
 * The one way into a lesson of any kind: begins it, or goes on where the learner left it. Play-through tools stay on their
 * page.
 */
export function enterLesson(lesson: Lesson, dontGoToPage = false): void {
  prodWrap(
    () => enter(lesson, dontGoToPage),
    (error) => {
      addStandardArg('enterLesson mainFun', enter);
      // Any result other than undefined ends the handling here, without the report and the message
      // to the learner.
      if (doEval('enterLesson lesson', { lesson, error, dontGoToPage }) !== undefined) return;
      report(`enterLesson ${lesson?.id}`, error);
      extraReportingLessonError({ lesson });
      setFlashMessage(transText('Something went wrong'), 4000);
    },
  );
}
registry.enterLesson = enterLesson;

const enter = traced('enterLesson', (lesson: Lesson, dontGoToPage: boolean): void => {
  if (lesson?.objectType !== 'Lesson') throw new Error('48f1c7d3ae');
  secondaryStorage.addVal('LESSON-ENTER-START', lesson.getId());
  // Counted before the run begins and handed to the history further down, once the first step is
  // chosen.
  const previousCompletions = getNumberOfPreviousCompletions(lesson);
  // Leaving here touches neither the current run nor the history; only the remembered lesson and
  // the page have changed.
  if (goToPromptMaybe(lesson)) return;

  const history = beginRun(lesson);
  // Chosen before the page changes, so the lesson page opens with its first step already prepared.
  showFirstElement(history);
  notify('Entered lesson');
  if (!dontGoToPage) goPage('LessonPage');

  endOnboardingMaybe(lesson);
  gState.statsObject!.userEnteredLesson(lesson);
  saveUserObjectsInABit([history, gState.statsObject!]);
  // The lesson is entered now, so the reminder that `goToPromptMaybe` may have left is dropped.
  gState.lessonUserStartedEntering = null;
  history.setNumberOfTimesCompletedPreviously(previousCompletions);
  logEnteredLesson();
  gState.streakCountOnEnter = getStreakCount();
  gState.streakWasJustExtended = false;
  lesson.msLastEnter = Date.now();
  initTimeTrackingMaybe(true);
  secondaryStorage.addVal('LESSON-ENTER-END', lesson.getId());
  scheduleLoading_lessonEnter(lesson);
});

const getNumberOfPreviousCompletions = (lesson: Lesson): number =>
  gState.statsObject?.getLessonCompletionHistory(lesson)?.completions.length ?? 0;

/** Some learners log in or answer a question first; the router then comes back to the lesson. Developers' tools go straight in. */
function goToPromptMaybe(lesson: Lesson): boolean {
  // Someone who comes from that page, or from one whose parameters carry a lesson id, isn't sent
  // to a prompt.
  const comesStraight = gState.activePage === 'LetsTryYourFirstLessonPage' || !!gState.activePageParams?.lessonId;
  if (comesStraight || settings.dontUpdateScreen || settings.inCarousell) return false;
  const prompt = getNextPageOrLesson('Enter lesson', lesson);
  // Only a string counts as a page to visit first; any other result lets the lesson begin.
  if (typeof prompt !== 'string') return false;
  gState.lessonUserStartedEntering = lesson;
  goPage(prompt);
  return true;
}

/**
 * Holds each lesson once, however often it is entered. At the end of the session every one forgets
 * its run, and the emptied set lets the next session start afresh.
 */
const enteredLessons = new Set<Lesson>();
onSessionEnd(() => {
  for (const lesson of enteredLessons) lesson.forgetRun();
  enteredLessons.clear();
});

function beginRun(lesson: Lesson): LessonHistory {
  // Comes before the assignments below, so that it can't undo what they set for the new run.
  resetActiveLessonState();
  const history = getOrCreateLessonHistory(lesson);
  history.userEnteredLesson();
  enteredLessons.add(lesson);
  gState.activeLesson = lesson;
  gState.activeLessonHistory = history;
  gState.activeModule = getModuleTaken(lesson);
  gState.isInNormalLesson = lesson.isNormalLesson();
  gState.isInStaticLesson = lesson.isStaticLesson();
  gState.isInConversationLesson = lesson.isConversationLesson();
  gState.isInChatLesson = lesson.isChatLesson();
  // From now on the end of this run counts.
  lesson.msLastFinishReg = undefined;
  // Runs once the lesson, its history and its kind are in `gState`, where it can find them.
  initLessonStateVars();
  // Chats always start from their first message.
  history.getChatStepCompletions()?.splice(0);
  return history;
}

/** An unreadable record of an earlier visit must not keep the learner out: the second try goes without it. */
function showFirstElement(history: LessonHistory): void {
  // The flow state is read after the first step is chosen, and the progress last, so both reflect
  // that choice.
  const choose = () => {
    chooseThingToShow('LESSON-ENTER');
    gState.activeFlowState = gState.activeLesson!.getFlowState() ?? null;
    gState.progressPercentage = getProgressOfRun();
  };
  try {
    choose();
  } catch (error1) {
    const { activeLesson: lesson } = gState;
    report('enterLesson #1', error1);
    doEval('enterLesson #1', { error1, lesson });
    // The history is reset between the two tries, so the second doesn't meet the same record
    // again. If that fails as well, the error is reported and not thrown on, and `enter` continues
    // with its remaining steps.
    history.initiateRedoObject();
    try {
      choose();
    } catch (error2) {
      report('enterLesson #2', error2);
      doEval('enterLesson #2', { error1, error2, lesson });
    }
  }
}

/** Whoever opens another lesson than the first one has seen enough of the introduction. */
function endOnboardingMaybe(lesson: Lesson): void {
  // The first available lesson, at index 0, counts as part of the introduction even when it isn't
  // marked for onboarding.
  const isFirstLesson = lesson.getIfForOnboarding() || getIndexOfAvailableLesson(lesson) === 0;
  if (!gState.isInOnboarding || !abParams.onboarding.useOnboarding || isFirstLesson) return;
  identifyUser({ onboardingStatus: 'Completed', lastPageOnboarding: null });
  setStateVar('onboardingStatus', 'Completed');
  gState.isInOnboarding = false;
}
