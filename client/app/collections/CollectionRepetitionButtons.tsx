/*
 * Two cards of equal width stand side by side and start a quiz or flashcards through
 * practiseCollection, both with the same FEWEST_SIGNS.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { practiseCollection } from '@/engine/practiseCollection';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';

const FEWEST_SIGNS = 5;
const GAP = 12;

/** Practising the collection. */
export const CollectionRepetitionButtons = () => (
  <View style={{ flexDirection: 'row', columnGap: cw(GAP), marginBottom: cw(30) }}>
    <Card type="Quiz" />
    <Card type="Flashcards" />
  </View>
);

function Card({ type }: { type: 'Quiz' | 'Flashcards' }) {
  // The gap comes off before the halving, so both cards and the gap fill the standard width
  // exactly: 327 with a gap of 12 leaves 157.5 for each card. The height is derived from this
  // width at 59 to 94.
  const width = (getStandardWidth() - cw(GAP)) / 2;
  return (
    <Div
      label={type.toLowerCase()}
      aria-label={transText(type)}
      onPress={() => practiseCollection(type, FEWEST_SIGNS)}
      sourceId={`CollectionCard${type}`}
      putImageAsBackground
      widthNum={width}
      heightNum={(width * 59) / 94}
      borderRadiusCW={12}
      overflow="hidden"
      putContentCenter
    >
      <Div sourceId={`CollectionCard${type}Icon`} sizeCW={48} />
      <Div textId={type} makeBoldest fontSizeFS={14} color="#011E2B" marginTopCW={4} />
    </Div>
  );
}
