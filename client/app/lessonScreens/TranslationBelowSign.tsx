/*
 * Shows the caption of a signed line: a gloss bubble where there is one, and the translation below
 * it. Whether it shows depends on the caption button and on whether the newest line has been seen,
 * both read afresh on each render. Two things trigger a redraw: the caption event in `subTo` and
 * the watcher started on mounting. The watcher is stopped on unmounting.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { settings } from '@/core/settings';
import type { ConversationStep } from '@/course/ConversationStep';
import { FadeInView } from '@/signs/FadeInView';
import { getBubbleCornerRadius, getBubbleTailCornerRadius } from '@/signs/getBubbleCornerRadius';
import { Div } from '@/view/Div';
import { getChatSignWidth } from './getChatSignWidth';
import { watchSign } from './watchSign';

/**
 * The bubble's padding is derived from this height as well: 0.15 of 0.12 is 0.018 of `cw()`.
 */
export const getGlossCaptionMinHeight = () => 0.12 * cw();
export const getTranslationCaptionMinHeight = () => 0.1 * cw();

/** What a line meant, once it was signed to its end. */
export class TranslationBelowSign extends SubComponent<{ conversationStep: ConversationStep }> {
  override subTo: Events = 'Caption-button was pressed';
  /**
   * Set on mounting, hence optional until then.
   */
  private stopWatching?: () => void;

  override extraComponentDidMount() {
    // The step keeps its own state, which React doesn't observe, so the watcher's callback has to
    // force the redraw.
    this.stopWatching = watchSign(this.props.conversationStep, () => this.forceUpdate());
  }

  override extraComponentWillUnmount() {
    // Without this the watcher could call `forceUpdate` on a component that is gone.
    this.stopWatching?.();
  }

  /** Earlier lines keep theirs; the newest one isn't given away while it is being signed. */
  showCaption(): boolean {
    const { conversationStep: step } = this.props;
    // The button switches off the captions of all lines. With it on, an earlier line passes at
    // once, while the last one must also have been seen.
    return gState.captionButtonIsSelected && (!step.isLastStepBeingShown() || step.whetherSignHasBeenSeenByUser());
  }

  override render() {
    // Returning null also removes the `FadeInView`, so a caption that appears later mounts a new
    // one.
    if (!this.showCaption()) return null;
    const { conversationStep: step } = this.props;
    const unit = step.getLU();
    // Decides the side, the bubble's colour and which top corner gets the tail radius: right for
    // the learner, left for the other person.
    const isSaidByUser = step.getIfSaidByUser();
    return (
      <FadeInView style={{ alignItems: isSaidByUser ? 'flex-end' : 'flex-start', marginTop: 0.015 * cw() }}>
        {!settings.dontUseGloss && unit.hasCustomGloss() && (
          <Div
            minHeightNum={getGlossCaptionMinHeight()}
            maxWidthNum={getChatSignWidth()}
            paddingNum={0.15 * getGlossCaptionMinHeight()}
            paddingHorizontalNum={0.047 * cw()}
            justifyContent="center"
            borderRadiusNum={getBubbleCornerRadius()}
            {...{ [isSaidByUser ? 'borderRadiusTopRightNum' : 'borderRadiusTopLeftNum']: getBubbleTailCornerRadius() }}
            backgroundColor={isSaidByUser ? '#BDF2F6' : '#FFCC87'}
          >
            <Div text={unit.getGloss()} makeBolder fontSizeFS={14} lineHeightFS={18} color="#011E2B" />
          </Div>
        )}
        <View
          style={{
            minHeight: getTranslationCaptionMinHeight(),
            maxWidth: getChatSignWidth(),
            paddingVertical: 0.017 * cw(),
            paddingHorizontal: 0.047 * cw(),
            justifyContent: 'center',
          }}
        >
          <Div text={unit.getCapitalizedTranslation()} fontSizeFS={14} lineHeightFS={18} color="#011E2B" />
        </View>
      </FadeInView>
    );
  }
}
