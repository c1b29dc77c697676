/*
 * Shows one step of a chat once its time has come, then chooses its content from what the step
 * holds and what the learner has answered. A step with options first offers them. When the chosen
 * option has a text, that text takes their place as a bubble. A sign or an illustration follows
 * the text where the step has one.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import type { ChatStep } from '@/course/ChatStep';
import { Box } from '@/signs/Box';
import { Div } from '@/view/Div';
import { ChatBouble } from './ChatBouble';
import { FlowOptions } from './FlowOptions';
import { getChatSignHeight, getChatSignWidth } from './getChatSignWidth';
import { getPreviousChatStep } from './getPreviousChatStep';
import { playChatStep, timeToWaitBeforeShowing } from './playChatStep';

/** One step of a chat: a message, a sign, or the answers to choose from. */
export function ChatStepComponent({ chatStep }: { chatStep: ChatStep }): ReactNode {
  // Computed at the first render, so a step without a waiting time is there at once and doesn't
  // flash in.
  const [isShown, setIsShown] = useState(() => !timeToWaitBeforeShowing(chatStep));
  // The empty list makes this run once per mounted step. A later render therefore doesn't play the
  // step again. The callback reveals a step that had to wait.
  useEffect(() => playChatStep(chatStep, () => setIsShown(true)), []);
  return isShown && <Content chatStep={chatStep} />;
}

function Content({ chatStep }: { chatStep: ChatStep }): ReactNode {
  const completion = gState.activeLessonHistory!.getChatStepCompletion(chatStep);
  // The step's own text comes first. The learner's choice fills in only where the step has none,
  // so it is missing until an option is chosen.
  const text = chatStep.getText() ?? completion?.getTextOfChosenOption();
  // This text is compared as it stands, and the step then draws nothing, not even its margin.
  if (text === 'Share app') return null;
  // Any text, also that of a chosen option, ends the choosing and removes the options.
  const isToChoose = !text && !!chatStep.getOptions();
  const previous = getPreviousChatStep(chatStep);
  // The last step alone may grow, to push its options to the foot or to centre its illustration.
  const isLast = chatStep === gState.activeChatStep;
  // Compares sides, not personas: two speakers who aren't the learner get no extra room between
  // them. The first step has no previous one and gets none either.
  const isNewSpeaker = previous && previous.getIfSaidByUser() !== chatStep.getIfSaidByUser();
  return (
    <View
      style={{
        width: getStandardWidth(),
        marginTop: isNewSpeaker ? cw(12) : 0,
        flexGrow: isLast && (isToChoose || chatStep.getIllustrationId()) ? 1 : undefined,
      }}
    >
      {text && <ChatBouble text={text} chatStep={chatStep} />}
      {isToChoose ? (
        <>
          <View style={{ flexGrow: 1, minHeight: cw(56) }} />
          <FlowOptions chatStep={chatStep} />
        </>
      ) : (
        <>
          <SignOfChatStep chatStep={chatStep} />
          {chatStep.getIllustrationId() && (
            <Div flexGrow putContentCenter>
              <Div sourceId="Lottie_loveYou" widthCW={250} />
            </Div>
          )}
        </>
      )}
    </View>
  );
}

function SignOfChatStep({ chatStep }: { chatStep: ChatStep }) {
  // Not every step has a sign. Without a unit nothing is drawn, and the video id isn't asked for.
  const unit = chatStep.getLU();
  return (
    unit && (
      <Box
        languageUnit={unit}
        videoId={chatStep.getVideoId()}
        width={getChatSignWidth()}
        height={getChatSignHeight()}
        marginTop={cw(12)}
        playOnce
        addGreyOutline
        isUsedInConversation
        isSaidByOtherPerson
        showCaption={chatStep.getIfToShowCaption()}
        captionsAreInGloss={chatStep.getIfToShowCaptionInGloss()}
      />
    )
  );
}
