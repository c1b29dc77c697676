/*
 * Draws a word button for a task option, or for a plain text that belongs to none. The option
 * holds the state; the look, the subscription and the verdict mark are all derived from it and the
 * props. A tap is logged and passed to the option, whose state change brings the button back here
 * to be redrawn. After submission it no longer reacts to taps.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { TaskOption } from '@/tasks/TaskOption';
import { transText } from '@/texts/transText';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { SMALLEST_REACH } from '@/view/reach';
import { StyledText } from '@/view/StyledText';
import { getHotkeys } from './getHotkeys';
import { getRowWidth, WORD_FONT } from './layOutOptionRows';
import { logTaskPress } from './logTaskPress';
import { optionRowHeight } from './optionRowHeight';

interface TextOptionProps {
  /** One of the two is needed. With a text of its own the button is redrawn by its owner alone. */
  option?: TaskOption;
  /**
   * Wins over the option's own text if both are given.
   */
  text?: string;
  /** Of everything. */
  sf?: number;
  /** Of the font alone. */
  textScale?: number;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
  /** Its place among all buttons, from 1. */
  buttonNumber?: number;
  /** Its word stands in the answer instead, and it keeps its place as an empty slot. */
  dontShowSelectedOptions?: boolean;
  showAsHoleWhenSelected?: boolean;
  dontShowAsSelected?: boolean;
  dontSubscribeToAnswerStateChange?: boolean;
  nonClickable?: boolean;
  /** For a text that is asked about. */
  makeOrange?: boolean;
}

/**
 * The inner padding gives way to the border: if fs(8) is 8 at full size, a border of 1 leaves 8
 * and a border of 2 leaves 7, so both add up to 9.
 */
const PADDING = 8;
const DARK = '#011E2B';
const SELECTED = '#0B7C88';
const HOLE = '#f0f0f0';
const SLOT = '#efefef';

/** A word on a button. */
export class TextOption extends SubComponent<TextOptionProps> {
  /**
   * Worked out once per instance, from its first props. An owner that swaps the option should
   * change the key as well, as the fill-in section does.
   */
  override subTo: Events = getEvents(this.props);

  /**
   * The option is there, because the handler is attached only if `isClickable` has found one.
   */
  press = () => {
    const option = this.props.option!;
    logTaskPress(`TxtOpn ${option.getText()}`);
    option.click();
  };

  override render() {
    const { option, sf = 1, textScale = 1, buttonNumber, marginTop, marginBottom } = this.props;
    // Half of the space between two neighbours lies on each side. An owner that sets its own gaps
    // passes 0.
    const { marginLeft = fs(3) * sf, marginRight = fs(3) * sf } = this.props;
    const text = this.props.text ?? option!.getShownText();
    const { fill, border, borderWidth, color, isSelected } = this.getLook();
    return (
      <Clickable
        label={`TextOption ${text}`}
        hotkeys={getHotkeys(buttonNumber)}
        onPress={this.isClickable() ? this.press : undefined}
        {...(this.isClickable() && { accessibilityRole: 'checkbox', 'aria-checked': isSelected })}
        // Paddings, not margins: a thumb beside the button means it.
        style={{
          minWidth: SMALLEST_REACH * sf,
          paddingTop: marginTop,
          paddingBottom: marginBottom,
          paddingLeft: marginLeft,
          paddingRight: marginRight,
        }}
      >
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'center',
            height: optionRowHeight(sf),
            // A thicker border grows inwards, so that nothing moves.
            paddingHorizontal: fs(PADDING) * sf + 1 - borderWidth,
            borderRadius: cw(12) * sf,
            borderWidth,
            borderColor: border,
            backgroundColor: fill,
          }}
        >
          <Mark option={option} sf={sf} />
          <StyledText
            text={text}
            selectable={false}
            numberOfLines={1}
            fitWidthNum={getRowWidth() - fs(2 * PADDING) * sf}
            style={{ fontFamily: 'normal', fontSize: fs(WORD_FONT) * sf * textScale, color }}
          />
        </View>
      </Clickable>
    );
  }

  /**
   * Read while rendering, so the handler goes away with the redraw on submission. If no task is
   * active, nothing counts as submitted.
   */
  isClickable(): boolean {
    return !!this.props.option && !this.props.nonClickable && !gState.activeTask?.answerHasBeenSubmitted();
  }

  /**
   * The first matching rule wins: empty slot, orange, selected, correct, wrong, plain. Their order
   * matters, since an option that counts as both selected and correct would keep the selected
   * colours. `isSelected` goes along in each case, so screen readers hear of a pick even where the
   * colours hide it.
   */
  getLook() {
    const { option, text, dontShowAsSelected, dontShowSelectedOptions, showAsHoleWhenSelected, makeOrange } =
      this.props;
    const isSelected = !!option?.showAsSelected();
    const look = { fill: 'white', border: '#D5D7DA', borderWidth: 1, color: DARK, isSelected };
    // The word takes the colour of the slot, so it cannot be seen but still sets the width, and
    // the other buttons stay where they are.
    if (dontShowSelectedOptions && option && !option.dontShowAsAnything()) {
      return { ...look, fill: SLOT, border: SLOT, color: SLOT };
    }
    if (makeOrange) return { ...look, fill: '#FFEACD' };
    if (isSelected && !dontShowAsSelected) {
      // The hole hides the word in the same way. Otherwise the fill changes, and the thicker
      // border is added only if the button has no text of its own.
      return showAsHoleWhenSelected
        ? { ...look, fill: HOLE, border: HOLE, color: HOLE }
        : { ...look, fill: '#BDF2F6', ...(!text && { border: SELECTED, borderWidth: 2 }) };
    }
    if (option?.showAsCorrect()) return { ...look, fill: '#D4F2BD' };
    if (option?.showAsWrong()) return { ...look, fill: '#EDEFF2' };
    return look;
  }
}

function getEvents({ option, text, dontSubscribeToAnswerStateChange }: TextOptionProps): Events {
  // Such a button has no option state to follow, or shows a text that the state does not change.
  if (!option || text) return undefined;
  return dontSubscribeToAnswerStateChange
    ? 'Task-answer was submitted'
    : ['Task-answer was submitted', 'Task answer-state was changed'];
}

/** The verdict after the answer. */
function Mark({ option, sf }: { option?: TaskOption; sf: number }) {
  // Asked apart from the colours, so the mark can appear on a button in any look. Correct is
  // checked first and wins if both hold; with neither, or without an option, there is no mark.
  const isRight = option?.showAsCorrect();
  if (!isRight && !option?.showAsWrong()) return null;
  return (
    <Div
      role="img"
      aria-label={transText(isRight ? 'Correct answer:' : 'Your answer:')}
      sourceId={isRight ? 'TaskAsset_WordButtonCheckmark' : 'TaskAsset_WordButtonCross'}
      sizeNum={fs(20) * sf}
      marginLeftNum={-fs(5) * sf}
      marginRightNum={fs(2) * sf}
    />
  );
}
