import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { goFurther } from '@/navigation/goFurther';
import { TopBar } from '@/navigation/TopBar';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { getStandardEdgeMargin } from '@/view/getStandardEdgeMargin';
import { Heading } from './Heading';
import { logQuestionInteraction } from './logQuestionInteraction';
import type { QuestionaireStep } from './QuestionaireStep';
import { QuestionaireStepOptionCard } from './QuestionaireStepOptionCard';

const HEADING_SIZE = 21;

/** The active question with its answers. One may also go on without choosing. */
export function QuestionaireStepScreen() {
  const question = gState.activeQuestionaireStep!;
  const subHeaderId = question.getSubHeaderId();
  return (
    <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center', overflow: 'hidden' }}>
      <TopBar />
      {/* As high as two lines at least, so that the answers of all questions begin at one height. */}
      <Div minHeightNum={2.7 * fs(HEADING_SIZE)} marginTopCW={16} marginBottomCW={8} justifyContent="center">
        <Heading text={transText(question.getHeaderId())} fontSizeFS={HEADING_SIZE} />
      </Div>
      {subHeaderId && <Div textId={subHeaderId} fontSizeFS={16} color="#686D73" textAlignCenter marginBottomCW={4} />}
      <Div
        makeScrollable
        makeScreenWidth
        alignItems="center"
        flexGrow
        marginTopCW={16 + (question.getExtraOptionsMarginCW() ?? 0)}
        paddingBottomCW={4}
      >
        <Options question={question} />
      </Div>
      <Button
        textId="Next"
        marginTop={cw(16)}
        marginBottom={getStandardEdgeMargin()}
        onPress={() => {
          logQuestionInteraction();
          goFurther('Onboarding-flow continue');
        }}
      />
    </View>
  );
}

function Options({ question }: { question: QuestionaireStep }) {
  const isTwoByTwo = question.getIfTwoByTwo();
  const cards = question
    .getOptions()
    .map((option, i) => (
      <QuestionaireStepOptionCard
        key={option.getId()}
        obj={option}
        twoByTwo={isTwoByTwo}
        columnTwo={isTwoByTwo && i % 2 === 1}
        marginTopCW={isTwoByTwo ? (i < 2 ? 0 : 12) : i && 10}
      />
    ));
  return (
    <View
      accessibilityRole={question.getIfMultipleChoice() ? undefined : 'radiogroup'}
      style={isTwoByTwo && { flexDirection: 'row', flexWrap: 'wrap', width: cw(327) }}
    >
      {cards}
    </View>
  );
}
