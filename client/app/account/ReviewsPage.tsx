/*
 * Shows a heading, a scrolling list with a picture and store reviews, and a "Next" button that
 * stays below the list. The list takes the height that the other parts leave, and a white gradient
 * lies over its lower edge.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw, getStandardWidth } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { Gradient } from '@/platform/Gradient';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { SpokenHeading } from '@/view/SpokenHeading';
import { SP_UserReviewsSection } from './SP_UserReviewsSection';

/**
 * Both the height of the fade and the margin below the last review, so that the review can be
 * scrolled clear of the fade.
 */
const FADE_CW = 25;
/**
 * Each opacity belongs to the stop at the same index in `fadeStops`, so both lists need the same
 * length: the fourth pair puts opacity 0.6 at 0.35 of the way.
 */
const fade = [0, 0.2, 0.4, 0.6, 0.7, 1].map((opacity) => `rgba(255, 255, 255, ${opacity})`);
const fadeStops = [0, 0.03, 0.2, 0.35, 0.44, 1];

/** What other learners say about the app. */
export default class ReviewsPage extends Page {
  constructor(props: object) {
    super(props, 'ReviewsPage', backIconPageSettings);
  }

  /**
   * The gradient lies on top of the list, so it has `pointerEvents: 'none'` to let touches through
   * to what is under it.
   */
  override render() {
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <SpokenHeading textId="What other learners say" />
        <View style={{ flex: 1, marginBottom: cw(24) }}>
          {/* Keys scroll what holds the focus, and there is nothing else in it to have it. */}
          <Div makeScrollable tabIndex={0} flexGrow makeScreenWidth alignItems="center">
            <Div sourceId="AONB_TrustedByTeachers" widthNum={Math.min(1.15 * getStandardWidth(), screenWidth())} />
            <SP_UserReviewsSection marginTopCW={30} marginBottomCW={FADE_CW} />
          </Div>
          <Gradient
            colors={fade}
            stops={fadeStops}
            style={{ position: 'absolute', bottom: -1, width: '100%', height: cw(FADE_CW), pointerEvents: 'none' }}
          />
        </View>
        <Button textId="Next" setScreenBottomMargin flowContext="Onboarding-flow continue" />
      </View>
    );
  }
}
