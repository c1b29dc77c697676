/*
 * Shows the header and subheader that belong to the current step. A change event redraws it, and
 * after the redraw it compares the step in gState with the one it remembers. Only a different step
 * makes it call leadTo with the header's view, so other redraws leave the learner where they are.
 */
import { createRef } from 'react';
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { leadTo } from '@/platform/leadTo';
import { getHeaderContent, getSubHeaderContent } from '@/taskScreens/getHeaderContent';
import { getLearnContentHeaderHeight } from '@/taskScreens/getSizeParams';
import { getSubHeaderFontSize } from '@/taskScreens/getSubHeaderFontSize';
import { getDefaultFontSize } from '@/texts/getDefaultFontSize';
import type { TextValue } from '@/texts/TextValue';
import { StyledText } from '@/view/StyledText';

/** What the learner is to do with the step under it. */
export class HeaderOfLearnContent extends SubComponent {
  override subTo: Events = 'Changed task/instruction/info-screen';
  /**
   * Holds null while render returns null, so leadTo can be called with null.
   */
  private view = createRef<View>();
  /**
   * Set at construction, so the step that is there from the start does not count as a change.
   */
  private step = getStep();

  override componentDidUpdate() {
    const step = getStep();
    // Compares by identity: the same object is the same step, even if its texts have changed.
    if (step === this.step) return;
    // Must be stored before the next update, or every later redraw would call leadTo again.
    this.step = step;
    leadTo(this.view.current);
  }

  override render() {
    const header = getHeaderContent();
    const subHeader = getSubHeaderContent();
    // With neither text there is no view at all, so no header height is taken up.
    if (!header && !subHeader) return null;
    return (
      <View
        ref={this.view}
        accessible
        accessibilityRole="header"
        aria-level={1}
        style={{
          alignSelf: 'center',
          justifyContent: 'center',
          minWidth: getStandardWidth(),
          height: getLearnContentHeaderHeight(),
          paddingTop: cw(20),
          paddingBottom: cw(10),
        }}
      >
        <Lines text={header} fontSize={getDefaultFontSize()} color="#011E2B" />
        <Lines text={subHeader} fontSize={getSubHeaderFontSize()} color="#686D73" />
      </View>
    );
  }
}

/**
 * The first one present wins. A flow screen is not among them, so moving to one gives undefined or
 * another step found here.
 */
const getStep = () => gState.activeTask ?? gState.activeInstruction ?? gState.activeLessonInfoScreen;

/**
 * Without a text it draws nothing. The line height follows the font size: 16 gives 20.
 */
const Lines = ({ text, fontSize, color }: { text?: TextValue; fontSize: number; color: string }) =>
  text && (
    <StyledText
      text={text}
      fitWidthNum={getStandardWidth()}
      style={{ fontSize, lineHeight: 1.25 * fontSize, color, textAlign: 'center' }}
    />
  );
