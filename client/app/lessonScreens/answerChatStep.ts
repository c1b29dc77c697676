import { gState } from '@/core/gState';
import type { ChatStep } from '@/course/ChatStep';
import type { ChatStepOption } from '@/course/ChatStepOption';
import { pickOptionInChat } from '@/engine/pickOptionInChat';

/** Earlier options stay on screen, where a finger may still find them; only those of the active step count. */
export function answerChatStep(chatStep: ChatStep, option: ChatStepOption): void {
  if (chatStep === gState.activeChatStep) pickOptionInChat(option);
}
