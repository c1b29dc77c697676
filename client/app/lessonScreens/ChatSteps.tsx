import { createRef } from 'react';
import { ScrollView, View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';
import { ChatStepComponent } from './ChatStepComponent';
import { registerLastThingShown } from './registerLastThingShown';

/** A chat so far. It follows its newest message. */
export class ChatSteps extends SubComponent {
  override subTo = 'Chat-step was added';
  private scrollView = createRef<ScrollView>();

  override extraComponentDidMount() {
    this.registerLastStep();
    setTimeout(() => this.scrollView.current?.scrollToEnd({ animated: false }), 10);
  }

  override componentDidUpdate() {
    this.registerLastStep();
  }

  registerLastStep(): void {
    const steps = gState.activeChatSteps!;
    registerLastThingShown(steps.at(-1) ?? null, steps);
  }

  override render() {
    if (!gState.activeLesson) throw new Error('5786b515b2');
    if (!gState.activeChatSteps) throw new Error('a08f6f5124');
    return (
      <View style={{ width: screenWidth(), height: getAvailableLearnContentHeight() }}>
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
