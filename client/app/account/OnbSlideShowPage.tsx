/*
 * Steps through a few slides within one page. The position lives in an instance field, so the page
 * redraws itself and tells the top bar whenever it changes. Next goes through the slides and
 * leaves for the next onboarding page after the last; the position dots, when switched on, jump
 * straight to a slide.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { screenWidth } from '@/core/screenWidth';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { fitFontSize } from '@/texts/fitFontSize';
import { Button } from '@/view/Button';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { SMALLEST_REACH } from '@/view/reach';
import { Heading } from './Heading';
import './getSlideshowSlides';

/**
 * Adds a typed key to the shared registry. This is a declaration for the type checker and sets no
 * value.
 */
declare module '@/core/registry' {
  interface Registry {
    /** Shows the slides' position dots; for developers. */
    huiaddwa: boolean;
  }
}

/** A few slides on what the app can do. */
export default class OnbSlideShowPage extends Page {
  /**
   * Taken when the page is created, so a flow put in place later doesn't alter the slides under
   * the learner. It must hold at least one slide, as render takes index 0 without a check.
   */
  slides = abParams.slideshow.flow;
  index = 0;

  constructor(props: object) {
    super(props, 'OnbSlideShowPage', emptyPageSettings);
  }

  /**
   * The index is set first, since render reads it and the top bar may do so on being notified. It
   * has to lie between 0 and the last slide; both callers see to that.
   */
  show = (index: number) => {
    this.index = index;
    this.forceUpdate();
    notify('OnbTopBar');
  };

  /**
   * With three slides the index goes 0, 1, 2; at 2 the test 2 < 2 fails and the page is left.
   */
  next = () => {
    // Recorded before the index moves, so the entry names the slide on which the button was
    // pressed. The index tells apart presses that happen on one and the same page.
    gState.buttonPressHistory.push(`OnbSlideShowPage ${this.index} <${gState.activePage}>`);
    if (this.index < this.slides.length - 1) this.show(this.index + 1);
    else goFurther('Onboarding-flow continue');
  };

  /**
   * The picture has its sourceId as key, so a slide with another picture mounts a new element and
   * doesn't reuse the old one. The text area is marked as a live region, because the page itself
   * doesn't change when the slide does.
   */
  override render() {
    const { sourceId, title, text } = this.slides[this.index]!;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <View aria-live="polite" style={{ alignItems: 'center' }}>
          <Heading text={title} fontSizeFS={23} />
          <Div
            text={text}
            fontSizeNum={fitFontSize(text, 'normal', fs(15), cw(343))}
            textAlignCenter
            color="#23292C"
            marginTopCW={8}
          />
        </View>
        <View style={{ flex: 1, justifyContent: 'center' }}>
          <Div key={sourceId} sourceId={sourceId} makeScreenWidth maxHeightNum={0.56 * androidContentHeight()} />
        </View>
        {registry.huiaddwa && <FlowDots count={this.slides.length} active={this.index} onPress={this.show} />}
        <Button textId="Next" setScreenBottomMargin onPress={this.next} />
      </View>
    );
  }
}

interface FlowDotsProps {
  count: number;
  active: number;
  onPress: (index: number) => void;
}

/**
 * One dot per slide, the active one larger: 8 against 6. The pressable square has the same size
 * for both, so the row doesn't shift as the active dot moves. A press goes to show directly and
 * leaves no entry in the button history.
 */
const FlowDots = ({ count, active, onPress }: FlowDotsProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', marginBottom: cw(12) }}>
    {Array.from({ length: count }, (_, i) => (
      <Clickable
        key={i}
        label={`FlowDot ${i}`}
        onPress={() => onPress(i)}
        style={{ width: SMALLEST_REACH, height: SMALLEST_REACH, alignItems: 'center', justifyContent: 'center' }}
      >
        <Div makeRound heightAndWidthCW={i === active ? 8 : 6} backgroundColor={i === active ? '#FFAE73' : '#A1A3A4'} />
      </Clickable>
    ))}
  </View>
);
