/*
 * Shows a sign with a yes and a no icon beneath it. After submission the icons give way to the
 * second sign, or to nothing if a helper decides that one sign is enough.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import { getActiveTask } from './getActiveTask';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getIfToShowBothSigns } from './getIfToShowBothSigns';
import { MainLuBox, SecondaryLuBox } from './MainLuBox';
import { YesOrNoIcon } from './YesOrNoIcon';

/** Does this sign mean that? */
export class SeeTranslationAnswerYesOrNo extends SubComponent {
  /**
   * The bottom section has no subscription of its own: it changes just because this component
   * redraws it, for a pick as well as for the submission.
   */
  override subTo: Events = ['Task-answer was submitted', 'Task answer-state was changed'];

  override render() {
    return (
      <View style={{ height: getAvailableLearnContentHeight(), alignItems: 'center' }}>
        <MainLuBox />
        <BottomSection />
      </View>
    );
  }
}

/** After a wrong yes, the sign that was asked for. */
function BottomSection() {
  const task = getActiveTask(Task_YesOrNo);
  if (task.answerHasBeenSubmitted()) return getIfToShowBothSigns(task) ? <SecondaryLuBox /> : null;
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', marginTop: cw(16) }}>
      <YesOrNoIcon id="yes" />
      <YesOrNoIcon id="no" />
    </View>
  );
}
