/*
 * Moves a chat lesson on by one press: to the place for finished lessons once the lesson is over,
 * otherwise to the next content. A step that still waits for a choice or isn't finished holds the
 * learner back.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';
import { trans } from '@/texts/trans';
import { alertMaybe } from './alertMaybe';
import { chooseChatLessonContent } from './chooseChatLessonContent';
import { getActiveRun } from './getActiveRun';
import { logLearnEvent } from './logLearnEvent';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    pressContinueInChat: typeof pressContinueInChat;
  }
}

export const pressContinueInChat = traced('pressContinueInChat', (): void => {
  if (gState.lessonWasJustFinished) {
    sendPlaceFinishedLesson();
    return;
  }
  const { history } = getActiveRun();
  const chatStep = gState.activeChatStep!;
  const isToChoose = !!chatStep.getOptions();
  if (isToChoose && !history.whetherChatStepHasBeenCompleted(chatStep)) {
    alertMaybe(trans('Choose an option to go further'));
    return;
  }
  if (gState.chatStepIsNotFinished) return;
  // A step without options is completed by the press itself, before the next content is chosen.
  // The log below uses the local chatStep, as gState.activeChatStep may be another by then.
  const chatStepCompletion = isToChoose ? undefined : history.userCompletedChatStep(chatStep);
  chooseChatLessonContent();
  if (chatStepCompletion) logLearnEvent({ whatUserDid: 'Completed chat-step', chatStepCompletion, chatStep });
});
registry.pressContinueInChat = pressContinueInChat;
