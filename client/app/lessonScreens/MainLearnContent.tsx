import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { recordShownStep } from '@/engine/recordShownStep';
import '@/taskScreens/calculateSizeParams';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';
import { taskComponentByType } from '@/taskScreens/taskComponentByType';
import { FlowScreenView } from './FlowScreenView';
import { FullConversationVideo } from './FullConversationVideo';
import { Instruction } from './Instruction';
import { LessonInfoScreenView } from './LessonInfoScreenView';
import { LostStep } from './LostStep';
import { registerLastThingShown } from './registerLastThingShown';

const getSize = () => `${screenWidth()} × ${androidContentHeight()}`;

/** The step of a lesson or quiz that is on screen, without its header. */
export class MainLearnContent extends SubComponent<{ onlyShows?: boolean }> {
  override subTo: Events = ['Changed task/instruction/info-screen', 'Update learn-content-component'];
  private drawings = 0;
  private size?: string;

  /** Whatever else draws the page anew leaves the step on screen as it is: it would begin again. */
  override shouldComponentUpdate() {
    return this.size !== getSize();
  }

  override extraComponentDidMount() {
    this.recordWhatIsShown();
  }

  override componentDidUpdate() {
    this.recordWhatIsShown();
  }

  recordWhatIsShown(): void {
    const { activeInstruction, activeLessonInfoScreen, activeTask } = gState;
    registerLastThingShown(activeInstruction ?? activeLessonInfoScreen ?? activeTask);
    if (!this.props.onlyShows) recordShownStep();
  }

  override render() {
    this.size = getSize();
    const height = getAvailableLearnContentHeight();
    return (
      // Nothing stands above a word from the mascot, so it gets the header's room as well.
      <View style={gState.activeFlowScreen ? { flex: 1 } : { height }}>
        <ScrollView contentContainerStyle={{ flexGrow: 1, width: screenWidth() }}>
          <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>{this.step()}</View>
        </ScrollView>
      </View>
    );
  }

  step(): ReactNode {
    const { activeInstruction, activeLessonInfoScreen, activeFlowScreen, activeTask } = gState;
    if (gState.activeFullConvoVidUrl) return <FullConversationVideo />;
    if (activeInstruction) return <Instruction key={activeInstruction.getId()} />;
    if (activeLessonInfoScreen) return <LessonInfoScreenView key={activeLessonInfoScreen.getId()} />;
    if (activeFlowScreen) return <FlowScreenView key={activeFlowScreen.getText()} />;
    if (!activeTask) return <LostStep hook="MainLearnContent else" message="c0374d61c6" />;
    const type = activeTask.getTaskType();
    if (type === 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE') throw new Error(`1c7a5de093, ${type}`);
    const TaskScreen = taskComponentByType[type];
    // The lengths of the last drawing may not hold any more, so each one starts afresh.
    this.drawings += 1;
    return <TaskScreen key={this.drawings} />;
  }
}
