/*
 * Decides what a chat lesson shows next, from the completions in the history and the steps already
 * on screen in gState. Stale completions are dropped first, since they would otherwise pick the
 * next step. Then the chat either starts at its first step, gains one step, or finishes the
 * lesson.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { settings } from '@/core/settings';
import { minutesSince } from '@/core/timeSince';
import type { ChatStep } from '@/course/ChatStep';
import type { Lesson } from '@/course/Lesson';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';
import type { ChatStepCompletion } from '@/records/ChatStepCompletion';
import type { LessonHistory } from '@/records/LessonHistory';
import { addPointsForLearnStep } from './addPointsForLearnStep';
import { getActiveRun } from './getActiveRun';
import { traced } from './traced';
import { updateProgressPercentage } from './updateProgressPercentage';

const MOST_MINUTES_AT_FIRST_STEP = 12;

/** Adds the step that follows the last completed one, or ends the chat. */
export const chooseChatLessonContent = traced('chooseChatLessonContent', (): void => {
  const { lesson, history } = getActiveRun();
  dropStaleCompletions(lesson, history);
  const completion = history.getChatStepCompletions()?.at(-1);
  const last = gState.activeChatSteps?.at(-1);
  // Either part missing means a fresh start, so dropping the completions also resets the steps on
  // screen. An empty flow leaves activeChatStep null.
  if (!completion || !last) {
    gState.activeChatSteps = lesson.getChatFlow().slice(0, 1);
    gState.activeChatStep = gState.activeChatSteps[0] ?? null;
    return;
  }
  updateProgressPercentage();
  const next = getChatStepFollowingChatStep(last, completion);
  // Running again before the new step is completed finds the same step, which must not be shown or
  // rewarded twice.
  if (!next) sendPlaceFinishedLesson();
  else if (!gState.activeChatSteps!.some((shown) => shown.getId() === next.getId())) showChatStep(next, history);
});

/** Left over from another time, or from another version of the lesson. */
function dropStaleCompletions(lesson: Lesson, history: LessonHistory): void {
  const completions = history.getChatStepCompletions() ?? [];
  const last = completions.at(-1);
  // Age counts only while at most one step is shown, so a long pause further into the chat doesn't
  // restart it. At the first step, exactly 12 minutes is already too old.
  const isAtStart = (gState.activeChatSteps?.length ?? 0) <= 1;
  const isOld = isAtStart && !!last && minutesSince(last.getWhen())! >= MOST_MINUTES_AT_FIRST_STEP;
  if (isOld || completions.some((completion) => !lesson.getChatStep(completion.getChatStepId(), true)))
    completions.length = 0;
}

function showChatStep(step: ChatStep, history: LessonHistory): void {
  gState.activeChatSteps!.push(step);
  gState.activeChatStep = step;
  if (step.getIfThereIs1Option() && !settings.showOptionsInChatWhenThereIsJustOne)
    history.userChoseChatStepOption(step, step.getOptions()![0]!);
  notify('Chat-step was added');
  addPointsForLearnStep({ chatStep: step });
}

/** Nothing at the end of the chat. */
export function getChatStepFollowingChatStep(step: ChatStep, completion: ChatStepCompletion): ChatStep | undefined {
  const id = step.getOptions() ? completion.getIdOfNextChatStep() : step.getIdOfChatStepThisLeadsTo();
  if (!id) return undefined;
  const { lesson } = getActiveRun();
  const flow = lesson.getChatFlow();
  // Starts at the step led to and skips those unavailable on this platform. If none remains, the
  // result is undefined and the chat ends.
  return flow.slice(flow.indexOf(lesson.getChatStep(id)!)).find((candidate) => candidate.getIfAvailableOnPlatform());
}
