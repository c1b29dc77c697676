/*
 * Shows the answer side of a flashcard: the sign with its caption, the question, three ratings and
 * the answer button. The room for the sign is laid out first and measured, and the sign is drawn
 * in a second pass at the height that was really left. The card comes from the shared state and
 * not from props.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { Box } from '@/signs/Box';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';
import { Div } from '@/view/Div';
import { chooseRepetitionContent } from './chooseRepetitionContent';
import { FlashcardAnswerButtonSection } from './FlashcardAnswerButtonSection';
import { RepetitionWithCardsOption } from './RepetitionWithCardsOption';
import { getCardWidth } from './TurningCard';

/**
 * Space at the left, the right and the top of the sign, in the units that cw converts.
 */
const INSET = 8;

/** The other side: the sign, and how well it was remembered. */
export function RepetitionWithCardsAnswer() {
  // 0 means not measured yet. The sign is left out until then, as its box is given a height in
  // numbers.
  const [signHeight, setSignHeight] = useState(0);
  // Runs once after the first render, so the new render that follows the measuring doesn't choose
  // again.
  useEffect(chooseRepetitionContent, []);
  const width = getCardWidth() - cw(2 * INSET);
  // Never higher than wide: that would cut off the hands. On a short screen the rating needs its room.
  const highest = Math.min(0.65 * getAvailableLearnContentHeight(), width);
  // With a width of 300, an available height of 400 allows the sign 260, while 600 would allow 390
  // and is held at 300. The view may still shrink below that, which is why the measured height is
  // used for the sign.
  return (
    <>
      <View
        onLayout={(event) => setSignHeight(event.nativeEvent.layout.height)}
        style={{ height: highest, flexShrink: 1, alignItems: 'center', marginTop: cw(INSET) }}
      >
        {signHeight > 0 && <Box languageUnit={gState.activeFlashcard!} width={width} height={signHeight} showCaption />}
      </View>
      <View style={{ flexGrow: 1, justifyContent: 'center' }}>
        <Div
          textId="How well did you remember this?"
          accessibilityRole="header"
          fontSizeFS={20}
          lineHeightFS={26}
          color="#011E2B"
          textAlignCenter
          marginTopCW={19.2}
          marginBottomCW={17.7}
        />
      </View>
      <View accessibilityRole="radiogroup" style={{ flexDirection: 'row', justifyContent: 'center' }}>
        <RepetitionWithCardsOption ratingId={1} />
        <RepetitionWithCardsOption ratingId={2} />
        <RepetitionWithCardsOption ratingId={3} />
      </View>
      <FlashcardAnswerButtonSection />
    </>
  );
}
