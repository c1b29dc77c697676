/*
 * Explains by two pictured examples that one missed day is forgiven and two in a row reset the
 * streak. The content is fixed and reads no streak data; saving the stats is handed over as the
 * step after mounting.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw, getStandardWidth } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { saveStatsObj } from '@/records/saveStatsObj';
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';
import { ExplanationTextSection } from './ExplanationTextSection';

/**
 * Exit icon and Continue both go on through goFurther, so closing the page doesn't break off the
 * way the learner was on.
 */
const goOn = () => goFurther('Continue from StreakExplanationPage');

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true, onPressExitIcon: goOn },
  button1: new ButtonSettings({ textId: 'Continue', onPress: goOn }),
  postMountFunction: () => saveStatsObj(),
});

/** Which breaks a streak forgives. */
export default class StreakExplanationPage extends Page {
  constructor(props: object) {
    super(props, 'StreakExplanationPage', pageSettings);
  }

  /**
   * The spacer before the buttons takes up the spare height, which keeps the texts and examples
   * together at the top.
   */
  override render() {
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <ExplanationTextSection
          header={trans('How to keep the streak')}
          text={trans("Don't worry, if you miss a day we have you covered.")}
        />
        <Example rowId="StreakExplanationRow1" badgeId="StreakExplanationUpvote" />
        <ExplanationTextSection
          text={trans('The goal is to not miss two days in a row. If you miss two days in a row the streak resets.')}
          marginTop={cw(40)}
        />
        <Example rowId="StreakExplanationRow2" badgeId="StreakExplanationDownvote" />
        <View style={{ flexGrow: 1 }} />
        <ButtonSection />
      </View>
    );
  }
}

/**
 * Used for the badge's size and for its offset: half of it hangs below the box, and it sticks out
 * cw(8) to the right. Being absolute, it takes no room in the layout, so what follows must leave
 * space; the cw(40) margin of the second text does. The row picture fills three quarters of the
 * box: at a standard width of 400, 75 of 100.
 */
const BADGE_SIZE = 53;

/** Some days of a streak, and whether it holds. */
const Example = ({ rowId, badgeId }: { rowId: string; badgeId: string }) => (
  <Div
    makeStandardWidth
    heightNum={getStandardWidth() / 4}
    marginTopCW={24}
    putContentCenter
    backgroundColor="white"
    borderRadiusCW={20}
    borderWidthNum={1}
    borderColor="#EDEFF2"
  >
    <Div sourceId={rowId} heightNum={(0.75 * getStandardWidth()) / 4} />
    <Div
      sourceId={badgeId}
      sizeCW={BADGE_SIZE}
      position="absolute"
      extraStyleParams={{ right: -cw(8), bottom: -cw(BADGE_SIZE) / 2 }}
    />
  </Div>
);
