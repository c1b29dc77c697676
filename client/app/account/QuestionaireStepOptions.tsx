/*
 * Turns the options of the active question into cards inside a scrollable area, in one column or
 * in rows of two. It only lays them out: each card handles its own presses and redraws.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { Div } from '@/view/Div';
import { QuestionaireStepOptionCard } from './QuestionaireStepOptionCard';

/** The answers to the active question. They scroll where the screen is low. */
export function QuestionaireStepOptions({ marginTopCW }: { marginTopCW: number }) {
  const question = gState.activeQuestionaireStep!;
  const isTwoByTwo = question.getIfTwoByTwo();
  // In rows of two, indexes 0 and 1 get no top margin and later ones 12, while odd indexes stand
  // in the second column. In one column `i && 10` gives 0 for the first card and 10 for the
  // others. Ids serve as keys, so they must differ within a question.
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
    <Div
      makeScrollable
      makeScreenWidth
      alignItems="center"
      flexGrow
      marginTopCW={marginTopCW + (question.getExtraOptionsMarginCW() ?? 0)}
      paddingBottomCW={4}
    >
      <View
        accessibilityRole={question.getIfMultipleChoice() ? undefined : 'radiogroup'}
        style={isTwoByTwo && { flexDirection: 'row', flexWrap: 'wrap', width: cw(327) }}
      >
        {cards}
      </View>
    </Div>
  );
}
