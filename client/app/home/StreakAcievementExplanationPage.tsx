/*
 * Lists the four awards from the shortest streak to the longest, each in its own box, and closes
 * the row with a question mark. The list is the same for every learner: it doesn't depend on the
 * current streak or on awards already reached.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { trans } from '@/texts/trans';
import { achievements } from './achievements';
import { ExplanationTextSection } from './ExplanationTextSection';
import { StreakExplanationBox } from './StreakExplanationBox';

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  button1: new ButtonSettings({
    textId: 'Continue',
    // Goes through goFurther, which settles the next page; no page name is fixed here.
    onPress: () => goFurther('Continue from StreakAcievementExplanationPage'),
  }),
});

/** The awards that wait on the way; the last one is a surprise. */
export default class StreakAcievementExplanationPage extends Page {
  constructor(props: object) {
    super(props, 'StreakAcievementExplanationPage', pageSettings);
  }

  override render() {
    // The order of the array is the order on the screen. Since days serves as the React key, no
    // two awards in it may have the same number of days. The box without an achievement must stay
    // last, as it draws no beads leading on.
    const { STREAK_7, STREAK_14, STREAK_30, STREAK_60 } = achievements;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <ExplanationTextSection
          header={trans('Your streak journey')}
          text={trans('Keep your streak and unlock awards.')}
        />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          {[STREAK_7, STREAK_14, STREAK_30, STREAK_60].map((achievement) => (
            <StreakExplanationBox key={achievement.days} achievement={achievement} />
          ))}
          <StreakExplanationBox />
        </View>
        <ButtonSection />
      </View>
    );
  }
}
