/*
 * Draws one answer of the active question as a card that can be pressed. A press goes to the
 * question in `gState`, which changes the options' `isSelected` flags and sends 'Option was
 * clicked'; the answer is saved after that. The card keeps only whether it is held down, and reads
 * the selection from the option at each render.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import type { QuestionaireStepOption } from './QuestionaireStep';
import { saveQuestionaireAnswer } from './saveQuestionaireAnswer';

interface Props {
  obj: QuestionaireStepOption;
  twoByTwo?: boolean;
  /** Stands in the second column. */
  columnTwo?: boolean;
  marginTopCW: number;
}

/**
 * Used twice: as the depth of the inset shadow along the bottom edge, and as the height that a
 * held card loses.
 */
const LEDGE = 3;
const HEIGHT = 48;
const COLUMN_GAP = 12;

const colors = {
  selected: { border: '#1AD4E6', background: '#E6FAFA', ledge: '#C3F1F4' },
  free: { border: '#E1E1E1', background: '#FFFFFF', ledge: '#F3F3F4' },
};

/** An answer on a card, which sinks while it is held. */
export class QuestionaireStepOptionCard extends SubComponent<Props> {
  /**
   * A single-choice press also clears the other options, so the cards that were not pressed have
   * to hear of it too.
   */
  override subTo: Events = 'Option was clicked';
  isPressedIn = false;

  press = () => {
    const { obj } = this.props;
    gState.buttonPressHistory.push(`QStO - ${obj.getId()} < ${gState.activePage} >`);
    // The choice has to change before the save, which gets no argument and so can't be told which
    // option was pressed.
    gState.activeQuestionaireStep!.optionWasClicked(obj);
    saveQuestionaireAnswer();
  };

  /**
   * `isPressedIn` is a plain field and not React state, so the redraw has to be asked for.
   */
  setPressedIn(isPressedIn: boolean) {
    this.isPressedIn = isPressedIn;
    this.forceUpdate();
  }

  override render() {
    const { obj, twoByTwo, columnTwo, marginTopCW } = this.props;
    const isSelected = obj.getIfSelected();
    // Multiple choice makes the card a checkbox and keeps a column of 22 for the checkmark even
    // while it is not selected, so the text doesn't shift when the mark appears.
    const isMultiple = gState.activeQuestionaireStep!.getIfMultipleChoice();
    const { border, background, ledge } = isSelected ? colors.selected : colors.free;
    // In a single column the margin grows by what the minimum height loses: 48 with margin 10
    // becomes 45 with margin 13, 58 both times, so the cards below stay in place. Cards in rows of
    // two keep their margin.
    const sinks = this.isPressedIn && !twoByTwo;
    return (
      <Clickable
        label={`Option ${obj.getId()}`}
        accessibilityRole={isMultiple ? 'checkbox' : 'radio'}
        aria-checked={isSelected}
        onPress={this.press}
        onPressIn={() => this.setPressedIn(true)}
        onPressOut={() => this.setPressedIn(false)}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          width: twoByTwo ? (getStandardWidth() - cw(COLUMN_GAP)) / 2 : getStandardWidth(),
          minHeight: cw(this.isPressedIn ? HEIGHT - LEDGE : HEIGHT),
          marginTop: cw(marginTopCW + (sinks ? LEDGE : 0)),
          marginLeft: columnTwo ? cw(COLUMN_GAP) : 0,
          paddingHorizontal: cw(18),
          paddingVertical: cw(6),
          borderWidth: Math.max(1, cw(1)),
          borderRadius: cw(14),
          borderColor: border,
          backgroundColor: background,
          boxShadow: this.isPressedIn ? undefined : `inset 0 ${-cw(LEDGE)}px 0 ${ledge}`,
        }}
      >
        {obj.iconId && <Div sourceId={obj.iconId} heightAndWidthCW={18} marginRightCW={8} />}
        <Div
          text={obj.getText()}
          fontSizeFS={15}
          color="#011E2B"
          textAlignCenter={twoByTwo}
          extraStyleParams={{ flex: 1 }}
        />
        {obj.greyTextId && <Div text={obj.getGreyText()} fontSizeFS={13} color="#686D73" marginLeftCW={8} />}
        <View style={{ width: isMultiple ? cw(22) : 0, alignItems: 'flex-end' }}>
          {isMultiple && isSelected && <Div sourceId="AONB_CheckmarkIcon" heightAndWidthCW={18} />}
        </View>
      </Clickable>
    );
  }
}
