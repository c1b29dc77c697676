/*
 * Draws the illustration with its two labels, the explanation and two buttons. Either button leads
 * to start, which looks at the session in the shared state: a fitting, unfinished one is gone on
 * with, and otherwise enterRepetition is called for the chosen kind.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { screenWidth } from '@/core/screenWidth';
import { goPage } from '@/navigation/goPage';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { enterRepetition } from './enterRepetition';

type Kind = 'quiz' | 'flashcards';

/**
 * Both the height of the label row and its negative top margin, so the labels lie over the lowest
 * 45 units of the illustration and add nothing to the height of the column.
 */
const LABELS_HEIGHT = 45;

/** The choice between a quiz and flashcards. */
export const ChooseRepetitionTypePageContent = () => (
  <View style={{ width: screenWidth(), height: nonNavbarHeight() }}>
    <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Div sourceId="ChooseRepetitionTypePage_MainIllustration" widthCW={327} heightCW={160} />
      <View style={{ flexDirection: 'row', gap: cw(62), height: cw(LABELS_HEIGHT), marginTop: -cw(LABELS_HEIGHT) }}>
        <Label textId="Quiz" />
        <Label textId="Flashcards" />
      </View>
      <Div
        text={transText('Take our quiz to test your knowledge.') + transText('Or test your recall with flashcards.')}
        accessibilityRole="header"
        makeStandardWidth
        fontSizeFS={16}
        lineHeightFS={23}
        color="#686D73"
        textAlignCenter
        marginTopNum={fs(53)}
      />
    </View>
    <Button textId="Start quiz" makeBlue onPress={() => start('quiz')} marginBottom={cw(24)} />
    <Button textId="Start flashcards" onPress={() => start('flashcards')} marginBottom={cw(48)} />
  </View>
);

/**
 * The fixed width keeps the middles of the two labels 212 units apart (150 and the gap of 62),
 * however long the translated words are.
 */
const Label = ({ textId }: { textId: TextId }) => (
  <View style={{ width: cw(150), alignItems: 'center', justifyContent: 'center' }}>
    <Div textId={textId} makeBolder fontSizeFS={14} color="#011E2B" />
  </View>
);

/** Goes on with a session that the learner left in the middle, or begins a new one. */
function start(kind: Kind): void {
  // A session goes on only if it is of the chosen kind, has no collection and is below 100
  // percent. A quiz at 4 of 10 steps stands at 40 and goes on after a tap on the quiz button, but
  // a tap on flashcards begins anew.
  const isFlashcardRepetition = kind === 'flashcards';
  // May be missing. The comparison of kinds then sets undefined against true or false, fails for
  // both, and a new session begins.
  const session = gState.activeRepSession;
  const goesOn =
    session?.getIfFlashcardRepetition() === isFlashcardRepetition &&
    !session.getCollection() &&
    session.getPercentProgress() < 100;
  // Going on changes only the page; the session keeps its steps and answers. For a new one exactly
  // one of the two flags is true.
  if (goesOn) goPage(isFlashcardRepetition ? 'RepetitionWithCardsPage' : 'RepetitionWithTasksPage');
  else enterRepetition({ isFlashcardRepetition, isTaskRepetition: !isFlashcardRepetition });
}
