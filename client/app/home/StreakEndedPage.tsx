/*
 * Tells the learner how long the ended streak was and sets it beside the record. The streak data
 * is recalculated in the constructor, before render reads gState.streaks, and saving the stats is
 * handed over as the step after mounting. One button leads to the explanation of streaks; the
 * other and the exit icon lead home.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { saveStatsObj } from '@/records/saveStatsObj';
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';
import { ExplanationTextSection } from './ExplanationTextSection';
import { getStreakRecord } from './getStreakRecord';

/**
 * Shared by the exit icon and Continue, so that both ways out end on the same page.
 */
const goHome = () => goPage('HomePage');

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true, onPressExitIcon: goHome },
  button1: new ButtonSettings({ textId: 'How streaks work', textOnly: true, goTo: 'StreakExplanationPage' }),
  button2: new ButtonSettings({ textId: 'Continue', onPress: goHome }),
  postMountFunction: () => saveStatsObj(),
});

/** Looks back on a streak that is over. */
export default class StreakEndedPage extends Page {
  constructor(props: object) {
    super(props, 'StreakEndedPage', pageSettings);
    calculateStreakStuff();
  }

  override render() {
    // Searches from the end and passes over a streak that is still running: with lengths 5
    // (ended), 9 (ended) and 1 (running) it gives 9. Without streaks, or with none ended, it is 0.
    // The record above it comes from getStreakRecord and may be a different number.
    const lastLength = gState.streaks?.findLast(({ wasEnded }) => wasEnded)?.length ?? 0;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Div sourceId="StreakEndedPageIcon_3x" sizeCW={90} />
          <Div textId="Your streak record:" fontSizeFS={14} color="#686D73" marginTopCW={16} />
          <Div text={trans('[n] days', getStreakRecord())} makeBoldest fontSizeFS={32} color="#DE721C" />
          <ExplanationTextSection
            header={trans('Your streak ended')}
            text={trans('You kept your streak for [n] days!', lastLength)}
            center
            marginTop={cw(32)}
          />
          <ExplanationTextSection
            header={trans('Can you beat your record?')}
            text={trans('Break your own streak record and unlock new streak achievements!')}
            center
            marginTop={cw(24)}
          />
        </View>
        <ButtonSection />
      </View>
    );
  }
}
