import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { nonTopBarHeight } from '@/core/nonTopBarHeight';
import type { Events } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { isWebBuild } from '@/platform/os';
import { bottomBarHeight } from '@/taskScreens/bottomBarHeight';
import { ConversationStepComponent } from './ConversationStepComponent';
import { StepList } from './StepList';
import { getGlossCaptionMinHeight, getTranslationCaptionMinHeight } from './TranslationBelowSign';

/** That near to its end, the list counts as being there. */
const NEAR_END = 10;
/** A row whose top is hidden by less than this is still the one being read. */
const MOST_HIDDEN = 70;

/** A filmed conversation so far. It follows its newest line, but stays where one reads when captions come or go. */
export class ConversationSteps extends StepList {
  override subTo: Events = 'Conversation-step was added';
  /** The tops of the rows, now and before their latest move. */
  private yValueByIndex: number[] = [];
  private previousYValueByIndex: number[] = [];
  private scrolled?: NativeScrollEvent;
  private previousTranslationButtonValue?: boolean;

  protected override getSteps = () => gState.activeConversationSteps;

  onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.scrolled = nativeEvent;
  };

  onLayout(index: number, y: number): void {
    const before = this.yValueByIndex[index];
    if (before !== undefined) this.previousYValueByIndex[index] = before;
    this.yValueByIndex[index] = y;
  }

  onContentSizeChange = () => {
    const captionsWereSwitched = gState.captionButtonIsSelected !== this.previousTranslationButtonValue;
    this.previousTranslationButtonValue = gState.captionButtonIsSelected;
    if (captionsWereSwitched && this.getDistanceFromBottom() > NEAR_END)
      this.considerScrollingDueToTranslationButtonClick();
    else this.scrollView.current?.scrollToEnd({ animated: !captionsWereSwitched });
  };

  getDistanceFromBottom(): number {
    if (!this.scrolled) return 0;
    const { contentSize, layoutMeasurement, contentOffset } = this.scrolled;
    return contentSize.height - (layoutMeasurement.height + contentOffset.y);
  }

  /** Browsers do so by themselves. */
  considerScrollingDueToTranslationButtonClick(): void {
    if (isWebBuild || !this.scrolled) return;
    const offset = this.scrolled.contentOffset.y;
    const rowBeingRead = this.previousYValueByIndex.findIndex((top) => top - offset > -MOST_HIDDEN);
    if (rowBeingRead < 0) return;
    const captions = rowBeingRead * (getGlossCaptionMinHeight() + getTranslationCaptionMinHeight());
    const y = offset + (gState.captionButtonIsSelected ? captions : -captions);
    this.scrollView.current?.scrollTo({ y, animated: false });
  }

  override render() {
    if (!gState.activeLesson) throw new Error('5786b515b2');
    return (
      // The verdict on a task is higher than the bar and takes the room from here.
      <View
        role="log"
        aria-label={gState.activeLesson.getTitle()}
        style={{ width: screenWidth(), height: nonTopBarHeight() - bottomBarHeight(), flexShrink: 1 }}
      >
        <ScrollView
          ref={this.scrollView}
          scrollEventThrottle={16}
          onScroll={this.onScroll}
          onContentSizeChange={this.onContentSizeChange}
          contentContainerStyle={{ width: screenWidth(), alignItems: 'center', paddingBottom: cw(12) }}
        >
          {gState.activeConversationSteps?.map((step, i) => (
            <View
              key={step.getIndexInFlow()}
              onLayout={isWebBuild ? undefined : ({ nativeEvent }) => this.onLayout(i, nativeEvent.layout.y)}
            >
              <ConversationStepComponent conversationStep={step} />
            </View>
          ))}
        </ScrollView>
      </View>
    );
  }
}
