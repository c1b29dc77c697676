import { View } from 'react-native';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getSizeParams } from './getSizeParams';
import { MainLuBox } from './MainLuBox';
import { OptionRows } from './OptionRows';
import { TextOption } from './TextOption';
import { UnderMainSign } from './UnderMainSign';
import { UserAnswerSection } from './UserAnswerSection';

/** How is this sentence signed? */
export const SeeTextSentenceSpecifySignSequence = () => (
  <View style={{ height: getAvailableLearnContentHeight(), alignItems: 'center' }}>
    <TextOptionOrSign />
    <UnderMainSign>
      <UserAnswerSection />
      <OptionRows />
    </UnderMainSign>
  </View>
);

/** The sentence in writing, and in its place the sign once the task is answered. */
class TextOptionOrSign extends SubComponent {
  override subTo: Events = 'Task-answer was submitted';

  override render() {
    const task = gState.activeTask!;
    if (task.answerHasBeenSubmitted()) return <MainLuBox />;
    return (
      <View
        style={{
          height: getSizeParams().getHeightMainSign(),
          // Many buttons get the room that the sentence can spare.
          flexShrink: 1,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        <TextOption text={task.getMainLu().getCapitalizedTranslation()} makeOrange nonClickable />
      </View>
    );
  }
}
