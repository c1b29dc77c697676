/*
 * Shows the translation that the learner is to sign, a picture of a dog and a button that calls
 * showFlashcardAnswer. After mounting it notes the time in gState. If there is no active card, it
 * starts a flashcard repetition itself and sends the event that the section around it listens to.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { pickRandom } from '@/tasks/pickRandom';
import { styledTextSpan } from '@/texts/styledTextSpan';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { enterRepetition } from './enterRepetition';
import { showFlashcardAnswer } from './showFlashcardAnswer';
import { getCardButtonMargin } from './TurningCard';

/** The side that comes first: what is to be signed. */
export function RepetitionWithCardsQuestion() {
  // The function is passed, not called, so the dog is drawn once per mount and doesn't change on a
  // re-render.
  const [dog] = useState(pickDog);
  const card = gState.activeFlashcard;
  useEffect(() => {
    gState.whenShownLastLearnThing = Date.now();
    if (card) return;
    report('d110ed339f');
    // Not awaited: the card is chosen before enterRepetition could reach an await, so it can be
    // read when the event goes out on the next line.
    enterRepetition({ isFlashcardRepetition: true });
    notify('Changed flashcard-screen');
  }, [card]);

  const height = androidContentHeight();
  return (
    <>
      <View style={{ flexGrow: 1, minHeight: 0.05 * height }} />
      <Div sourceId={dog} heightNum={0.2 * height} />
      <Div textId="Question" fontSizeFS={16} color="#686D73" textAlignCenter marginTopCW={52} />
      <Div
        text={[[transText('How do you say:')], [styledTextSpan(card?.getCapitalizedTranslation() ?? '', 'boldest')]]}
        accessibilityRole="header"
        fontSizeFS={24}
        lineHeightFS={32}
        color="#011E2B"
        textAlignCenter
        marginTopCW={8}
        marginHorizontalCW={16}
      />
      <View style={{ flexGrow: 1, minHeight: 0.05 * height + cw(64), justifyContent: 'flex-end' }}>
        <Button textId="Continue" onPress={showFlashcardAnswer} marginBottom={getCardButtonMargin()} />
      </View>
    </>
  );
}

/** Who just remembered badly is not beamed at. */
function pickDog(): string {
  // A rating that was taken back still counts, since chooseFlashcardOption then leaves
  // lastFlashcardRating alone. After 1 or 2 the list has six calm entries; after 3 or no rating it
  // has eight, two of them happy.
  const { lastFlashcardRating: rating } = gState;
  return pickRandom([...calmDogs, ...(!rating || rating === 3 ? happyDogs : [])]);
}

/**
 * Repeated entries act as weights: four neutral to two curious.
 */
const calmDogs = [
  ...Array<string>(4).fill('Illustration_Dog_Neutral'),
  ...Array<string>(2).fill('Illustration_Dog_Curious'),
];
const happyDogs = ['Illustration_Dog_Happy1', 'Illustration_Dog_Happy2'];
