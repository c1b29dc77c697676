/*
 * Lists the chat steps shown so far in a scrolling log and moves to the end whenever the content
 * changes its height. That covers a new step as well as one that grows later, for instance when
 * its waiting time is over and its content appears. The steps come from the shared state, and keys
 * by id keep a step mounted while others are added.
 */
import { ScrollView, View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';
import { ChatStepComponent } from './ChatStepComponent';
import { StepList } from './StepList';

/** A chat so far. It follows its newest message. */
export class ChatSteps extends StepList {
  override subTo: Events = 'Chat-step was added';
  /**
   * A function, so the list is read when it is asked for, not when the component is made.
   */
  protected override getSteps = () => gState.activeChatSteps;

  override render() {
    if (!gState.activeLesson) throw new Error('5786b515b2');
    // The list may be empty but must exist.
    if (!gState.activeChatSteps) throw new Error('a08f6f5124');
    return (
      <View
        role="log"
        aria-label={gState.activeLesson.getTitle()}
        style={{ width: screenWidth(), height: getAvailableLearnContentHeight() }}
      >
        <ScrollView
          ref={this.scrollView}
          scrollEventThrottle={16}
          onContentSizeChange={() => this.scrollView.current?.scrollToEnd({ animated: true })}
          contentContainerStyle={{ flexGrow: 1, width: screenWidth(), alignItems: 'center', paddingBottom: cw(16) }}
        >
          {gState.activeChatSteps.map((step) => (
            <ChatStepComponent key={step.getId()} chatStep={step} />
          ))}
        </ScrollView>
      </View>
    );
  }
}
