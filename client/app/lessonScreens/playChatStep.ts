import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { settings } from '@/core/settings';
import type { ChatStep } from '@/course/ChatStep';
import { chooseChatLessonContent } from '@/engine/chooseChatLessonContent';
import { getPreviousChatStep } from './getPreviousChatStep';

/** Time to read a message before the answers to it appear. */
const READING_MS = 1800;

/** The teacher needs a moment to answer what the learner has just chosen to say. */
export function timeToWaitBeforeShowing(chatStep: ChatStep): number {
  const previous = getPreviousChatStep(chatStep);
  const options = previous?.getOptions();
  // Whoever comes back from another page has read the earlier ones.
  if (!previous || !options || chatStep !== gState.activeChatStep) return 0;
  const hadChoice = settings.showOptionsInChatWhenThereIsJustOne || options.length !== 1;
  const isNew = hadChoice && gState.activeLessonHistory!.chatStepWasCompletedAfterEnteringLesson(previous);
  return isNew ? settings.timeWaitChatLessons : 0;
}

/** Runs the clock of a chat step that came on screen. Returns how to stop it when the step goes. */
export function playChatStep(chatStep: ChatStep, show: () => void): () => void {
  gState.whenShownLastLearnThing = Date.now();
  const waitMs = timeToWaitBeforeShowing(chatStep);
  const timers = [setTimeout(() => goOnToOptions(chatStep), waitMs + READING_MS)];
  if (waitMs) {
    setIsWaiting(true);
    const stopWaiting = () => {
      gState.chatStepIsNotFinished = false;
      show();
    };
    timers.push(
      setTimeout(stopWaiting, waitMs),
      setTimeout(() => setIsWaiting(false), waitMs + settings.timeToFadeIn),
    );
  }
  return () => {
    for (const timer of timers) clearTimeout(timer);
    if (waitMs) gState.chatStepIsNotFinished = false;
  };
}

function setIsWaiting(isWaiting: boolean): void {
  gState.chatStepIsNotFinished = isWaiting;
  notify('Start/stop waiting for chat-step');
}

/** Nobody needs to press Continue to be asked something. */
function goOnToOptions(chatStep: ChatStep): void {
  if (chatStep.getOptions() || chatStep !== gState.activeChatStep) return;
  const flow = gState.activeLesson!.getChatFlow();
  if (!flow[flow.indexOf(chatStep) + 1]?.getOptions()) return;
  gState.activeLessonHistory!.userCompletedChatStep(chatStep);
  chooseChatLessonContent();
}
