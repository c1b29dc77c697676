/*
 * Shows the answer button under the rating options. The rating lives in the shared state, and the
 * component names the event of its selection as the one it depends on. A press either hands over
 * to respondToFlashCard or, while no rating is chosen, opens a popup that asks for one.
 */
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { closeOverlays, openOverlay } from '@/navigation/overlays';
import { PopupBoxObj } from '@/navigation/PopupBoxObj';
import { trans } from '@/texts/trans';
import { Button } from '@/view/Button';
import { respondToFlashCard } from './respondToFlashCard';
import { getCardButtonMargin } from './TurningCard';

/**
 * Looks at the type and not at truthiness, so a rating of 0 would count as chosen, while null and
 * undefined don't.
 */
const isUnrated = () => typeof gState.selectedFlashcardRating !== 'number';

export class FlashcardAnswerButtonSection extends SubComponent {
  override subTo: Events = 'Flashcard-option selected/deselected';

  override render() {
    return (
      <Button
        textId="Answer [repeition with cards]"
        inactive={isUnrated}
        onPress={press}
        marginTop={getCardButtonMargin()}
        marginBottom={getCardButtonMargin()}
      />
    );
  }
}

/**
 * The press is noted in the history before the rating is looked at, so presses that lead only to
 * the popup are noted too.
 */
function press(): void {
  gState.buttonPressHistory.push(`RWCA <${gState.activePage}>`);
  if (isUnrated()) askForRating();
  else respondToFlashCard();
}

function askForRating(): void {
  const text = trans('You need to choose an alternative first');
  const popupBoxObj = new PopupBoxObj({
    boxId: 'TOS',
    faceId: 'CONTENT',
    headerText: text,
    text,
    button1Text: trans('OK'),
    button1Type: 'ORANGE',
    button1OnPress: closeOverlays,
  });
  // The popup's one button closes the overlays and changes no rating, so the learner is back at
  // the same card.
  openOverlay({ popupBoxObj });
}
