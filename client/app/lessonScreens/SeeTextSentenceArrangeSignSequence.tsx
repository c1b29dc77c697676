/*
 * Shows the sentence to be signed above the learner's answer and the options to build it from. It
 * redraws when an answer is submitted, and the sentence then disappears because
 * `answerHasBeenSubmitted` has become true. The answer and option parts get no props from here.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { OptionRows } from '@/taskScreens/OptionRows';
import { UserAnswerSection } from '@/taskScreens/UserAnswerSection';
import { Div } from '@/view/Div';

/** How will you sign what you chose to say? */
export class SeeTextSentenceArrangeSignSequence extends SubComponent {
  override subTo: Events = 'Task-answer was submitted';

  override render() {
    // Read from gState on each render, so a task must be active for as long as this is mounted.
    const task = gState.activeTask!;
    return (
      <View style={{ alignItems: 'center' }}>
        {!task.answerHasBeenSubmitted() && (
          <Div
            text={task.getMainLu().getCapitalizedTranslation()}
            fontSizeFS={18}
            color="#011E2B"
            textAlignCenter
            marginBottomCW={16}
          />
        )}
        <UserAnswerSection />
        <OptionRows />
      </View>
    );
  }
}
