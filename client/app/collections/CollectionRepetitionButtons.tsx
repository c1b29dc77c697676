import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { alert } from '@/platform/alert';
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
  const width = (getStandardWidth() - cw(GAP)) / 2;
  return (
    <Div
      label={type.toLowerCase()}
      aria-label={transText(type)}
      onPress={() => practise(type)}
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

function practise(type: 'Quiz' | 'Flashcards'): void {
  const collection = gState.activeCollection!;
  if (collection.getLuIdSet().size < FEWEST_SIGNS) {
    alert(transText('First you need to add at least 5 signs'));
    return;
  }
  registry.enterRepetition!({
    isTaskRepetition: type === 'Quiz',
    isFlashcardRepetition: type === 'Flashcards',
    collection,
  });
}
