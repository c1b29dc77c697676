/*
 * Shows one possible answer in a chat as a sign that can be pressed. A press records the answer
 * for its step and then announces the change.
 */
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { ChatStep } from '@/course/ChatStep';
import type { ChatStepOption } from '@/course/ChatStepOption';
import { Box } from '@/signs/Box';
import { answerChatStep } from './answerChatStep';

interface Props {
  chatStepOption: ChatStepOption;
  chatStep: ChatStep;
  isFirst: boolean;
}

/** An answer that is a sign. Two of them fill the width of the chat. */
export function ChatStepVideoOption({ chatStepOption, chatStep, isFirst }: Props) {
  if (!gState.activeLessonHistory) throw new Error('5c20b0c9d9');
  // Each option gives up half of the gap of cw(10), so two options and the gap between them make
  // up cw().
  const width = cw() / 2 - cw(5);
  return (
    <Box
      languageUnit={chatStepOption.getLU()}
      width={width}
      height={0.9 * width}
      marginLeft={isFirst ? 0 : cw(10)}
      chatStepOption={chatStepOption}
      chatStep={chatStep}
      onPress={() => {
        // The answer has to be recorded first, or those who hear the event would still read the
        // old state.
        answerChatStep(chatStep, chatStepOption);
        notify('Task answer-state was changed');
      }}
    />
  );
}
