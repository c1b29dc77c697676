/*
 * Puts the active question's heading, optional second line, answers and a "Next" button below each
 * other. The question comes from `gState.activeQuestionaireStep`, which the page's constructor has
 * to set first. Nothing here depends on the selection, so a choice needs a redraw of the cards
 * only.
 */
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
import { QuestionaireStepOptions } from './QuestionaireStepOptions';

/**
 * Sets both the heading's font size and the least height of its box, 2.7 times the scaled size, so
 * the two change together.
 */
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
      <QuestionaireStepOptions marginTopCW={16} />
      <Button
        textId="Next"
        marginTop={cw(16)}
        marginBottom={getStandardEdgeMargin()}
        onPress={() => {
          // Logging comes first, while this question is still the active one: going further may
          // open another `QuestionPage`, whose constructor replaces it. Whether something was
          // chosen is not checked here.
          logQuestionInteraction();
          goFurther('Onboarding-flow continue');
        }}
      />
    </View>
  );
}
