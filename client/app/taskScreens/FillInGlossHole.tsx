/*
 * Stacks the sentence's sign, the answer and the options for the active task. Until the answer is
 * submitted, the hole and the options are shown; then the options go, and a wrong answer swaps the
 * hole for UserAnswerSection, while a right one leaves it in place.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { FillInHoleAnswerSection } from './FillInHoleAnswerSection';
import { MainLuBox } from './MainLuBox';
import { OptionRows } from './OptionRows';
import { UnderMainSign } from './UnderMainSign';
import { UserAnswerSection } from './UserAnswerSection';

/** Which sign of the sentence is missing in its text? */
export class FillInGlossHole extends SubComponent {
  override subTo: Events = ['Task answer-state was changed', 'Task-answer was submitted'];

  override render() {
    // Needs an active task: without one the next line throws.
    const task = gState.activeTask!;
    const isSubmitted = task.answerHasBeenSubmitted();
    return (
      <View style={{ width: screenWidth(), alignItems: 'center' }}>
        <MainLuBox />
        <UnderMainSign>
          {isSubmitted && !task.answerIsCorrect() ? (
            <UserAnswerSection />
          ) : (
            <FillInHoleAnswerSection marginTopCW={26} />
          )}
          {!isSubmitted && <OptionRows showAsHoleWhenSelected />}
        </UnderMainSign>
      </View>
    );
  }
}
