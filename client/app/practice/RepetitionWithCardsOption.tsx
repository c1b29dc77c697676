/*
 * Draws one of three faces as a radio-like button and hands a press to chooseFlashcardOption. The
 * component keeps no selection of its own: each render compares its ratingId with
 * gState.selectedFlashcardRating. The event it subscribes to is the one chooseFlashcardOption
 * sends after changing that value.
 */
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { TextId } from '@/texts/TextId';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { chooseFlashcardOption, type FlashcardRating } from './chooseFlashcardOption';

const ratings: Record<FlashcardRating, { face: string; textId: TextId }> = {
  1: { face: 'Sad', textId: 'Badly [FlashCard]' },
  2: { face: 'Neutral', textId: 'Partly [FlashCard]' },
  3: { face: 'Happy', textId: 'Well [FlashCard]' },
};

/** A face for how well a card was remembered. */
export class RepetitionWithCardsOption extends SubComponent<{ ratingId: FlashcardRating }> {
  /**
   * One press can change two faces: with 2 selected, pressing 3 makes 2 inactive and 3 active. So
   * every option listens, not only the pressed one.
   */
  override subTo: Events = 'Flashcard-option selected/deselected';

  override render() {
    const { ratingId } = this.props;
    const { face, textId } = ratings[ratingId];
    const isSelected = gState.selectedFlashcardRating === ratingId;
    return (
      <Clickable
        label={`RepetitionWithCardsOption ${ratingId}`}
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={this.press}
        style={{ marginHorizontal: cw(20), alignItems: 'center' }}
      >
        <Div sourceId={`FlashCards_${face}Face${isSelected ? 'Active' : 'Inactive'}`} heightAndWidthCW={75} />
        <Div
          textId={textId}
          makeBold
          fontSizeFS={16}
          color={isSelected ? '#011E2B' : '#686D73'}
          marginTopCW={10}
          textAlignCenter
        />
      </Clickable>
    );
  }

  /**
   * An arrow property, so `this` is still the component when Clickable calls it.
   */
  press = () => {
    const { ratingId } = this.props;
    gState.buttonPressHistory.push(`RWCO ${ratingId} <${gState.activePage}>`);
    chooseFlashcardOption(ratingId);
  };
}
