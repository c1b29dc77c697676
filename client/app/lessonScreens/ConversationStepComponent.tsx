/*
 * Draws one row of a conversation from up to three parts: what is said, a task and the options to
 * pick from. The step itself decides which of them are due, so this component holds no progress of
 * its own and asks again at each render.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import type { ConversationStep } from '@/course/ConversationStep';
import { FlowOptions } from './FlowOptions';
import { TaskInConversation } from './TaskInConversation';
import { ThingBeingSaid } from './ThingBeingSaid';

/** One line of a conversation, or what the learner has to do before it can be signed. */
export class ConversationStepComponent extends SubComponent<{ conversationStep: ConversationStep }> {
  /**
   * A picked option and a finished task both can change which parts are due.
   */
  override subTo: Events = ['User picked option in conversation', 'Moved on from answered task in conversation'];

  override extraComponentDidMount() {
    // Set once when the row mounts, not at later renders, so the time belongs to the row that was
    // mounted last.
    gState.whenShownLastLearnThing = Date.now();
  }

  override render() {
    const { conversationStep: step } = this.props;
    return (
      <View style={{ width: screenWidth(), alignItems: 'center' }}>
        {step.whetherTimeToShowThingBeingSaid() && <ThingBeingSaid conversationStep={step} />}
        {step.whetherTimeToShowTask() && <TaskInConversation />}
        {step.whetherTimeToShowOptions() && <FlowOptions marginTop={cw(48)} />}
      </View>
    );
  }
}
