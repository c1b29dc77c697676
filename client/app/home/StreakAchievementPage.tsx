/*
 * Picks the award to celebrate in the constructor and keeps it in gState.activeAchievement, from
 * where each render reads its name, colour, picture and days. Continue leads to the explanation of
 * the awards until that page has been visited, and from then on straight ahead.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { pageWasVisited } from '@/navigation/pageHistory';
import { TopBar } from '@/navigation/TopBar';
import { splitIntoLines } from '@/texts/splitIntoLines';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { achievements, getReachedAchievement } from './achievements';
import { isNewStreakRecord } from './getStreakRecord';

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  button1: new ButtonSettings({ textId: 'Continue', onPress: goOn }),
});

/** The way through the awards is explained once. */
function goOn(): void {
  // The page name has to be spelled exactly as that page passes it to its base class, here and in
  // goPage.
  if (pageWasVisited('StreakAcievementExplanationPage')) goFurther('Continue from StreakAchievementPage');
  else goPage('StreakAcievementExplanationPage');
}

/** Hands over the award for a long streak. */
export default class StreakAchievementPage extends Page {
  constructor(props: object) {
    super(props, 'StreakAchievementPage', pageSettings);
    // A newly reached award comes first: with bronze still stored, a streak of 14 gives silver. If
    // none is reached, the stored one stays, and with nothing stored the 7-day award steps in. So
    // render can count on a value.
    gState.activeAchievement = getReachedAchievement() ?? gState.activeAchievement ?? achievements.STREAK_7;
  }

  override render() {
    // The two spacers below share the spare height 45 to 55, which sets the content a little above
    // the middle: of 200 spare units, 90 go above and 110 below.
    const { days, nameTextId, color, illustrationId } = gState.activeAchievement!;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <View style={{ flexGrow: 0.45 }} />
        <Div sourceId={illustrationId} sizeCW={165} />
        {isNewStreakRecord() && <Div textId="New streak record!" fontSizeFS={15} color="#686D73" marginTopCW={16} />}
        <Div
          textId={nameTextId}
          accessibilityRole="header"
          makeBoldest
          fontSizeFS={32}
          color={color}
          textAlignCenter
          marginTopCW={16}
        />
        <Div textId="Congratulations!" {...blackText} makeBoldest marginTopCW={16} />
        <Div
          text={splitIntoLines({ text: transText('You kept your streak for [n] days!', days), fontSizeFS: 20 })}
          {...blackText}
        />
        <View style={{ flexGrow: 0.55 }} />
        <ButtonSection />
      </View>
    );
  }
}

/**
 * Read only while rendering, so it may stand below the class.
 */
const blackText = { fontSizeFS: 20, color: '#011E2B', textAlignCenter: true, makeStandardWidth: true };
