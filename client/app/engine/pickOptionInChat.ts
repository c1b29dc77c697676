/*
 * Records the chosen option in the history of the active run, performs what the option asks for,
 * such as opening a page, sharing or rating, and then lets the chat choose its next content.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { ChatStepOption } from '@/course/ChatStepOption';
import { goPage } from '@/navigation/goPage';
import { chooseChatLessonContent } from './chooseChatLessonContent';
import { getActiveRun } from './getActiveRun';
import { logLearnEvent } from './logLearnEvent';
import { openStoreRating } from './openStoreRating';
import { shareApp } from './shareApp';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    pickOptionInChat: typeof pickOptionInChat;
  }
}

/** The learner answers the active step of a chat. */
export const pickOptionInChat = traced('pickOptionInChat', (option: ChatStepOption): void => {
  // Held before the chat moves on, so the event names the step that was answered.
  const chatStep = gState.activeChatStep!;
  const chatStepCompletion = getActiveRun().history.userChoseChatStepOption(chatStep, option);
  // No event is sent when the history returns no completion.
  if (chatStepCompletion) logLearnEvent({ whatUserDid: 'Completed chat-step', chatStepCompletion, chatStep });
  const page = option.getPageToOpen();
  if (page) goPage(page);
  if (option.getIfOpensShare()) shareApp();
  // Not awaited: the chat continues while the rating is pending, and openStoreRating reports its
  // own errors.
  if (option.getIfOpensRating()) openStoreRating();
  chooseChatLessonContent();
});
registry.pickOptionInChat = pickOptionInChat;
