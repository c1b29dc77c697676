/*
 * Celebrates the new streak length with a header, a flame for each day of the week and a word of
 * encouragement. The constructor clears gState.streakWasJustExtended and recalculates the streak,
 * so that render reads the fresh count. After mounting, the flag is cleared once more and some
 * counts are reported as events. Continue follows the active flow plan if it has a next page.
 */
import { View } from 'react-native';
import { logEventAdjust } from '@/analytics/outsideEvents';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { getStreakCount } from '@/course/getStreakCount';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { fitFontSize } from '@/texts/fitFontSize';
import { splitIntoLines } from '@/texts/splitIntoLines';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { StreakFlameRow } from './StreakFlameRow';

/**
 * Other lengths send nothing: a count of 5 logs streak_of_5, a count of 6 no event.
 */
const countsWithEvent = new Set([2, 3, 4, 5, 7, 10]);

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  button1: new ButtonSettings({ textId: 'Continue', onPress: goOn }),
  // Runs after the constructor's recalculation, so the count it reports is the same fresh one that
  // the header shows.
  postMountFunction() {
    gState.streakWasJustExtended = false;
    const count = getStreakCount();
    if (countsWithEvent.has(count)) logEventAdjust(`streak_of_${count}`);
  },
});

/**
 * getNextPage serves only as the test here; goNextPage does the move. Without a plan, or at its
 * end, goFurther takes over.
 */
function goOn(): void {
  const { activeFlowPlan } = gState;
  if (activeFlowPlan?.getNextPage()) activeFlowPlan.goNextPage();
  else goFurther('Continue from StreakWasExtendedPage');
}

/**
 * Taken off twice, left and right, to get the inner width for both the flames and the text: a
 * standard width of 340 with cw(24) = 24 leaves 292. Box and contents must use the same value, or
 * the row would run over the edge.
 */
const BOX_PADDING = 24;

/** Celebrates that learning today made the streak longer. */
export default class StreakWasExtendedPage extends Page {
  constructor(props: object) {
    super(props, 'StreakWasExtendedPage', pageSettings);
    gState.streakWasJustExtended = false;
    calculateStreakStuff();
  }

  override render() {
    const count = getStreakCount();
    // Only a count of exactly 1 takes the singular text; 0 would get the plural. The encouragement
    // below switches at the same point between two whole text ids, so a change of wording concerns
    // both.
    const header = `${count} ${transText(count === 1 ? 'day streak (singular)' : 'day streak')}`;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Div sourceId="AONB_StreakIllustration" heightCW={180} />
          <Div
            text={header}
            accessibilityRole="header"
            makeBoldest
            fontSizeNum={fitFontSize(header, 'boldest', fs(26), getStandardWidth())}
            color="#011E2B"
            marginTopCW={16}
          />
          <Div
            text={splitIntoLines({
              textId: `${count === 1 ? 'Great start' : 'Well done'}! Keep your streak going by learning at least every other day.`,
              fontSizeFS: 15,
            })}
            fontSizeFS={15}
            color="#011E2B"
            textAlignCenter
            marginTopCW={8}
          />
          <StreakBox />
        </View>
        <ButtonSection />
      </View>
    );
  }
}

/**
 * The font size given to splitIntoLines has to match the one the Div draws with, since the line
 * breaks are worked out for that size and width.
 */
const StreakBox = () => (
  <Div
    makeStandardWidth
    alignItems="center"
    marginTopCW={24}
    paddingCW={BOX_PADDING}
    borderRadiusCW={20}
    borderWidthNum={1}
    borderColor="#EDEFF2"
  >
    <StreakFlameRow width={getStandardWidth() - 2 * cw(BOX_PADDING)} look="CELEBRATION" />
    <Div
      text={splitIntoLines({
        textId: 'Maintain your streak! Learn daily and make steady progress.',
        fontSizeFS: 12,
        maxWidth: getStandardWidth() - 2 * cw(BOX_PADDING),
      })}
      fontSizeFS={12}
      color="#686D73"
      textAlignCenter
      marginTopCW={16}
    />
  </Div>
);
