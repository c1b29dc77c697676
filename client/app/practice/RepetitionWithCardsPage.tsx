/*
 * Lays out the flashcard page: a top bar and below it a card with either the question or the
 * answer. The page names no event of its own; only the lower section subscribes to one. Code that
 * changes the active card or the side shown in gState has to send 'Changed flashcard-screen'
 * afterwards.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { RepetitionWithCardsAnswer } from './RepetitionWithCardsAnswer';
import { RepetitionWithCardsQuestion } from './RepetitionWithCardsQuestion';
import { sessionPageSettings } from './sessionPageSettings';
import { TurningCard } from './TurningCard';

/** A series of flashcards. */
export default class RepetitionWithCardsPage extends Page {
  constructor(props: object) {
    super(props, 'RepetitionWithCardsPage', sessionPageSettings);
  }

  override render() {
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), backgroundColor: 'white' }}>
        <TopBar />
        <SectionBelowTopBar />
      </View>
    );
  }
}

class SectionBelowTopBar extends SubComponent {
  override subTo: Events = 'Changed flashcard-screen';

  override render() {
    const side = gState.flashcardAnswerIsBeingShown ? 'answer' : 'question';
    // The id joins side and card, so it changes both on "question Hello" to "answer Hello" and on
    // the step to the next card's question.
    return (
      <TurningCard sideId={`${side} ${gState.activeFlashcard?.id}`}>
        {side === 'answer' ? <RepetitionWithCardsAnswer /> : <RepetitionWithCardsQuestion />}
      </TurningCard>
    );
  }
}
