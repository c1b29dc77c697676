/*
 * Turns the answer to the 'minutes-per-day' question into a promise of how many signs can be
 * learned in a month. The first number in the answer selects the sentence, the count of signs and
 * the picture of the number, which is laid over the illustration.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { Heading } from './Heading';

const DEFAULT_MINUTES = 60;
/**
 * A choice of minutes needs an entry here and a picture named `AONB_` with the same number, as
 * both are looked up by it.
 */
const signsPerMonth = new Map([
  [5, 100],
  [15, 400],
  [30, 800],
  [60, 1600],
]);

/** "60+ minutes per day" is 60. */
export function getFirstInteger(text: string): number | undefined {
  // Takes the first run of digits: "15-30 minutes" would give 15, and a text without digits gives
  // `undefined`.
  const digits = /\d+/.exec(text);
  return digits ? Number(digits[0]) : undefined;
}

/** What the minutes that were chosen can lead to. */
export default class WithNMinutesADayPage extends Page {
  constructor(props: object) {
    super(props, 'WithNMinutesADayPage', emptyPageSettings);
  }

  override render() {
    const answer = gState.statsObject?.getAnswer('minutes-per-day');
    // A missing answer becomes an empty text, which has no digits, so the default of 60 applies
    // and the page promises 1600 signs.
    const minutes = getFirstInteger(`${answer ?? ''}`) ?? DEFAULT_MINUTES;
    const textId =
      minutes === 5
        ? 'With [n] minutes a day you can learn more than [m] signs per month'
        : 'With [n] minutes a day you can learn [m] signs per month';
    // The offsets are parts of this height, so the number keeps its place on the illustration on
    // any screen. At 800 it moves up by 408 for 5 minutes and 416 otherwise, and left by 80. Its
    // wrapper has no height, so the heading below is not pushed down.
    const height = androidContentHeight();
    return (
      <View style={{ width: screenWidth(), height, alignItems: 'center' }}>
        <TopBar />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Div sourceId="Illustration_DogAndWoman_WaveAndSparklesWhileStanding" heightFraction={0.5} />
          {/* The number stands on what the illustration holds up. */}
          <View style={{ height: 0 }}>
            <Div
              sourceId={`AONB_${minutes}`}
              heightFraction={0.05}
              marginTopNum={(minutes === 5 ? -0.51 : -0.52) * height}
              marginLeftNum={-0.1 * height}
            />
          </View>
          <Heading text={transText(textId, minutes, signsPerMonth.get(minutes))} fontSizeFS={21} marginTopCW={16} />
        </View>
        <Button textId="Next" setScreenBottomMargin flowContext="Onboarding-flow continue" />
      </View>
    );
  }
}
