/*
 * Draws the border of an option and, once it is picked or judged, a round mark in its upper right
 * corner. The state of a task option or a chat option is first reduced to three flags, and the
 * colours and icons follow from these alone. Both events redraw the layer, and the flags are
 * worked out again each time.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import type { LayerProps } from './BoxProps';

const SELECTED = '#7CE0E7';
const RIGHT = '#ABD78B';
const WRONG = '#A1A3A4';
const RESTING = '#EDEFF2';

/**
 * A flag left out counts as false. Nothing here keeps two from being set at once, so the order of
 * the checks in render decides.
 */
interface Marks {
  isSelected?: boolean;
  isRight?: boolean;
  isWrong?: boolean;
}

/** The border and the mark that show whether an option is picked, right or wrong. */
export class OptionSelecionLayer extends SubComponent<LayerProps> {
  override subTo: Events = ['Task-answer was submitted', 'Task answer-state was changed'];

  override render() {
    const { width, height, borderRadius } = this.props;
    const { isSelected, isRight, isWrong } = getMarks(this.props);
    const isMarked = isSelected || isRight || isWrong;
    // Wrong goes before right and right before selected. The disc below asks for selected first,
    // so an option both selected and right has a RIGHT border around a SELECTED disc.
    const borderColor = isWrong ? WRONG : isRight ? RIGHT : isSelected ? SELECTED : RESTING;
    return (
      <View style={{ width, height, borderRadius, borderWidth: cw(isMarked ? 2 : 1), borderColor }}>
        {isMarked && (
          <Div
            sizeCW={24}
            borderRadiusCW={12}
            position="absolute"
            extraStyleParams={{ top: cw(10), right: cw(10) }}
            backgroundColor={isSelected ? SELECTED : isWrong ? WRONG : RIGHT}
            putContentCenter
          >
            {isWrong && <Verdict textId="Your answer:" sourceId="BoxOption_CrossIcon" />}
            {isRight && !isWrong && <Verdict textId="Correct answer:" sourceId="BoxOption_CheckIcon" />}
          </Div>
        )}
      </View>
    );
  }
}

/**
 * The label puts the verdict into words for screen readers, which can't tell the icons apart.
 */
const Verdict = ({ textId, sourceId }: { textId: TextId; sourceId: string }) => (
  <Div role="img" aria-label={transText(textId)} sourceId={sourceId} sizeCW={16} />
);

function getMarks({ option, chatStepOption, chatStep }: LayerProps): Marks {
  if (option) {
    return { isSelected: option.showAsSelected(), isRight: option.showAsCorrect(), isWrong: option.showAsWrong() };
  }
  if (!chatStepOption || !chatStep) return {};
  // A chat option doesn't know whether it was picked, so the choice is looked up in the lesson
  // history, which must exist by now.
  const chosenId = gState.activeLessonHistory!.getChatStepCompletion(chatStep)?.getLuIdOfChosenOption();
  const isChosen = !!chosenId && chosenId === chatStepOption.getLuId();
  // Right and wrong show once the chat has moved on.
  if (chatStep === gState.activeChatStep) return { isSelected: isChosen };
  // Say A is correct and the learner picked B: A gets the check, B the cross, and a wrong C stays
  // unmarked.
  return { isRight: chatStepOption.getIfCorrect(), isWrong: isChosen && chatStepOption.getIfWrong() };
}
