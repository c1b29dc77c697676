/*
 * Draws the options the learner can pick, either lines of a conversation or answers to a chat
 * step. The kind of lesson in gState decides which: a conversation takes its options from the
 * active step there and ignores the chatStep prop, while a chat needs that prop. Both paths go
 * through checkOptions before drawing, and a press is handed on to the engine or to
 * answerChatStep.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import type { ChatStep } from '@/course/ChatStep';
import { pickOptionInConversation } from '@/engine/pickOptionInConversation';
import { FadeInView } from '@/signs/FadeInView';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { answerChatStep } from './answerChatStep';
import { ChatStepVideoOption } from './ChatStepVideoOption';
import { getChatSignHeight, getChatSignWidth } from './getChatSignWidth';

/**
 * The margins go to the container as plain numbers, without scaling.
 */
interface Props {
  /** In a chat; a conversation shows the options of its active step. */
  chatStep?: ChatStep;
  marginTop?: number;
  marginBottom?: number;
}

/** What the learner can say next. */
export function FlowOptions({ chatStep, marginTop, marginBottom }: Props) {
  // Only the first option is looked at, and it decides for the whole step: signs stand in a row,
  // texts in a column. Options of one step therefore have to be of one kind, since the sign branch
  // uses getLuId() of each as its key.
  const areSigns = !gState.isInConversationLesson && !!chatStep?.getOptions()?.[0]?.getLuId();
  return (
    <FadeInView
      style={{
        flexDirection: areSigns ? 'row' : 'column',
        justifyContent: 'center',
        alignItems: 'center',
        marginTop,
        marginBottom,
      }}
    >
      {gState.isInConversationLesson && settings.showEmtpyBoxAboveOptions && (
        <View style={{ width: getChatSignWidth(), height: getChatSignHeight() }} />
      )}
      {gState.isInConversationLesson ? drawLines() : drawAnswers(chatStep, areSigns)}
    </FadeInView>
  );
}

/**
 * Reads the step from gState at each drawing, so a redraw after the step has changed shows the new
 * lines.
 */
function drawLines(): ReactNode {
  return checkOptions(gState.activeConversationStep?.getOptions()).map((unit) => (
    <OptionButton
      key={unit.getId()}
      text={unit.getCapitalizedTranslation()}
      onPress={() => pickOptionInConversation(unit)}
    />
  ));
}

/**
 * checkOptions throws when chatStep is undefined, before the callback runs, which is why chatStep!
 * holds inside it. Text options are keyed by their text, so two equal texts in one step would
 * clash.
 */
function drawAnswers(chatStep: ChatStep | undefined, areSigns: boolean): ReactNode {
  return checkOptions(chatStep?.getOptions()).map((option, i) =>
    areSigns ? (
      <ChatStepVideoOption key={option.getLuId()} chatStepOption={option} chatStep={chatStep!} isFirst={!i} />
    ) : (
      <OptionButton
        key={option.getText()}
        text={option.getText()}
        showShareIcon={option.getIfToAddShareIcon()}
        onPress={() => answerChatStep(chatStep!, option)}
      />
    ),
  );
}

/**
 * Throws rather than leave the learner with nothing to press. The two codes tell a missing list
 * from an empty one.
 */
function checkOptions<Option>(options?: Option[] | null): Option[] {
  if (!options) throw new Error('0a7b270');
  if (!options.length) throw new Error('9d55197');
  return options;
}

interface OptionButtonProps {
  text?: string;
  showShareIcon?: boolean;
  onPress: () => void;
}

/**
 * The label carries the option's text after a fixed prefix, so options with different texts have
 * different labels.
 */
const OptionButton = ({ text, showShareIcon, onPress }: OptionButtonProps) => (
  <Clickable
    label={`Flow option ${text}`}
    onPress={onPress}
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: 0.035 * cw(),
      paddingVertical: cw(12),
      paddingHorizontal: cw(16),
      borderRadius: cw(22),
      backgroundColor: '#BDF2F6',
    }}
  >
    {showShareIcon && <Div sourceId="ShareIcon" sizeNum={fs(14)} marginRightNum={fs(5)} />}
    <Div text={text} fontSizeFS={14} lineHeightFS={20} color="#011E2B" textAlignCenter />
  </Clickable>
);
