import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { ConversationStep } from '@/course/ConversationStep';
import { Box } from '@/signs/Box';
import { getChatSignHeight, getChatSignWidth, getChatWidth } from './getChatSignWidth';
import { TranslationBelowSign } from './TranslationBelowSign';

/** A signed line: the other person's on the left, the learner's on the right. */
export function ThingBeingSaid({ conversationStep: step }: { conversationStep: ConversationStep }) {
  const videoId = step.getVideoId();
  const isSaidByUser = !!step.getIfSaidByUser();
  return (
    <View
      style={{
        width: getChatWidth(),
        alignItems: isSaidByUser ? 'flex-end' : 'flex-start',
        marginTop: 0.03 * cw(),
        marginBottom: 0.01 * cw(),
        paddingHorizontal: cw(24),
      }}
    >
      <Box
        languageUnit={step.getLU()}
        videoId={videoId}
        width={getChatSignWidth()}
        height={getChatSignHeight()}
        playOnce
        // Who comes back to a conversation would see all its lines signed at the same time.
        dontAutoplay={!step.isLastStepBeingShown()}
        addGreyOutline
        isUsedInConversation
        isSaidByUser={isSaidByUser}
        isSaidByOtherPerson={!isSaidByUser}
      />
      <TranslationBelowSign conversationStep={step} />
    </View>
  );
}
