/*
 * Plays the app on screen by looking at the active page, acting on it, pausing and looking again.
 * Preparation comes first: the waits are shortened and record keeping is stopped before the first
 * page opens. Each round then takes one of four ways: fill text fields, play a lesson step, press
 * labels from the click table, or press a button from the page settings. The rounds share no state
 * of their own but read gState afresh, because a press may have changed the page or the task. The
 * loop ends when settings.playthroughTurnedOff is set.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { onPressContinueIcon } from '@/engine/onPressContinueIcon';
import { pickOptionInConversation } from '@/engine/pickOptionInConversation';
import { goPage } from '@/navigation/goPage';
import { stopKeepingRecords } from '@/records/stopKeepingRecords';
import { pickRandom } from '@/tasks/pickRandom';
import { automaticAnswersByTaskType } from '../automaticAnswersByTaskType';
import { getActiveInputFields } from '../getActiveInputFields';
import { fillEmptyFields } from '../player/fillEmptyFields';
import { mayPlay } from '../player/mayPlay';
import { playChatStep } from '../playLessonStep';
import { autoplayClickTable } from './autoplayClickTable';
import { tryClickable } from './tryClickable';

interface Options {
  /** Signs as pictures; otherwise as empty boxes. Videos are never shown. */
  withSignImages?: boolean;
  /** Straight on: always right, and no trips to the side. */
  plow?: boolean;
  /** Instead of the home page. */
  startFrom?: 'WelcomePage';
}

const SHORT_MS = 30;
const lessonPages = new Set(['LessonPage', 'RepetitionWithTasksPage']);
/**
 * Reads the speed at each call, so a changed setting takes effect during a run.
 */
const pause = () => sleep(settings.autoplayTestSpeed);

/**
 * Never goes back to false; after the first start, isAutoplaying depends on the setting alone.
 */
let hasStarted = false;
export const isAutoplaying = (): boolean => hasStarted && !settings.playthroughTurnedOff;

/** Lets the app play itself on screen until it is closed. Nothing that is learned meanwhile is kept. */
export async function autoplay({ withSignImages, plow = false, startFrom }: Options = {}): Promise<void> {
  // A refusal leaves settings and records untouched.
  if (!(await mayPlay())) return;
  Object.assign(settings, {
    dontShowSignVideos: true,
    dontShowSignImages: !withSignImages,
    skipAuthRequests: true,
    timeBeforeSignSeen: SHORT_MS,
    timeWaitChatLessons: SHORT_MS,
    timeToFadeIn: SHORT_MS,
    maxTimeBeforeConversationNextButton: SHORT_MS,
  });
  // Awaited before the first page opens, so that no answer is given while records are still being
  // kept.
  await stopKeepingRecords();
  hasStarted = true;
  goPage(startFrom ?? 'HomePage');
  await pause();
  if (!startFrom && tryClickable('NextLessonSection')) await pause();
  while (!settings.playthroughTurnedOff) {
    await pause();
    await playPage(plow);
  }
}

async function playPage(plow: boolean): Promise<void> {
  const page = gState.activePage;
  const row = autoplayClickTable.get(page);
  // Fields come before the lesson and table checks, so a page with text fields never reaches its
  // row in the click table. Both labels are tried, and one that the page lacks is passed over.
  if (getActiveInputFields()?.length) {
    await fillEmptyFields(plow || undefined);
    tryClickable('Button Continue');
    tryClickable('Button Next');
  } else if (lessonPages.has(page)) {
    if (!plow) await lookAround();
    await playLesson(plow ? 1 : drawAccuracy());
  } else if (row) await pressRow(page, row, plow);
  else pressPageButton(page);
}

/** Mostly perfect; now and then a learner who has a bad day. */
function drawAccuracy(): number {
  // 95 of 100 steps are played with accuracy 1. A tenth of the rest, 0.5 percent overall, gets a
  // product of two draws, 0.25 on average. What remains is split evenly between 0.6 to 1 and 0.8
  // to 1. The draw is made anew for each lesson step, not once a lesson.
  if (Math.random() < 0.95) return 1;
  if (Math.random() < 0.1) return Math.random() * Math.random();
  return Math.random() < 0.5 ? 0.6 + Math.random() * 0.4 : 0.8 + Math.random() * 0.2;
}

async function lookAround(): Promise<void> {
  if (Math.random() < 0.03) {
    tryClickable('Top-bar flag-icon');
    await pause();
    tryClickable('Button Cancel');
    await pause();
  }
  if (Math.random() < 0.03) {
    tryClickable('Bottom-bar Speed');
    await pause();
  }
}

async function playLesson(accuracy: number): Promise<void> {
  const { activeTask, activeConversationStep: step } = gState;
  if (activeTask) {
    // With an accuracy of 0.8 the draw must exceed 0.2, which happens about four times in five.
    const answerCorrectly = Math.random() > 1 - accuracy;
    await automaticAnswersByTaskType[activeTask.getTaskType()].fun({ task: activeTask, answerCorrectly });
    await pause();
    onPressContinueIcon();
    await pause();
  } else if (gState.activeInstruction || gState.activeLessonInfoScreen || gState.activeFlowState) onPressContinueIcon();
  else if (gState.isInConversationLesson) {
    // A step that has no options to show yet, and whose sign has not been seen, gets no press; a
    // later round looks again.
    if (!step) report('ecf82005c4');
    else if (step.whetherTimeToShowOptions()) pickOptionInConversation(pickRandom(step.getOptions()!));
    else if (step.whetherSignHasBeenSeenByUser()) onPressContinueIcon();
  } else if (gState.isInChatLesson) playChat();
  else report('802cd6b2e9');
}

function playChat(): void {
  const { activeChatStep, lessonWasJustFinished } = gState;
  // A falsy result means that the step was not played, and then a finished lesson may still need
  // its continue press.
  if (activeChatStep && playChatStep(activeChatStep)) return;
  if (lessonWasJustFinished) onPressContinueIcon();
  else if (!activeChatStep) report('d68e5cd108');
}

/** Presses the buttons that chance allows, until one leads away. */
async function pressRow(page: string, row: [label: string, probability: number][], plow: boolean): Promise<void> {
  // With plow only the entries that share the highest probability remain. On FinishedLessonPage
  // these are the next-lesson button and the continue button, both at 1. An empty row gives minus
  // infinity here, but then the loop has nothing to do.
  const highest = Math.max(...row.map(([, probability]) => probability));
  for (const [label, probability] of row) {
    if ((plow && probability < highest) || Math.random() >= probability) continue;
    // An earlier press may have led to a page with the same labels, where this row does not apply.
    if (gState.activePage !== page) return;
    if (tryClickable(label)) await pause();
  }
}

/** Any other page goes on by a button of its settings. */
function pressPageButton(page: string): void {
  const { activePageSettings: look } = gState;
  // The second button wins over the first, and below, a button's own handler wins over its target
  // page. With neither, the error ends autoplay, since its loop catches nothing.
  const button = look?.getButton2() ?? look?.getButton1();
  if (!button) throw new Error(`yBBq1Z, ${page}`);
  const press = button.getOnPress();
  const target = button.getGoTo();
  if (press) press();
  else if (target) goPage(target);
  else throw new Error('b75f9fe792');
}
