/*
 * Shows an award, a row of heads and the number of learners, then a button onward. The page draws
 * its own button, which is why it is given the empty page settings. The upper part takes the
 * height left over, which keeps the heads, the count and the button at the bottom on tall and
 * short screens alike.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { PeopleHeads } from './PeopleHeads';

/**
 * Spread into the title and the count, so a change here reaches both. What differs, such as the
 * margin, is given separately at each place.
 */
const heading = { makeBoldest: true, fontSizeFS: 24, textAlignCenter: true, color: '#011E2B' };
/**
 * The same for the two paragraphs. Their line breaks are written into the strings, so a larger
 * size here may make the lines break a second time.
 */
const text = { fontSizeFS: 16, textAlignCenter: true, color: '#686D73' };

/** How many learners there are already. */
export default class JoinMillPlusUsersPage extends Page {
  constructor(props: object) {
    super(props, 'JoinMillPlusUsersPage', emptyPageSettings);
  }

  override render() {
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Div textId="Make real impact 🚀" accessibilityRole="header" {...heading} />
          <Div text={'Master ASL and join us in creating\na more inclusive world.'} {...text} marginTopCW={8} />
          <Div sourceId="AONB_Award" makeStandardWidth marginTopCW={30} />
        </View>
        <PeopleHeads />
        <Div textId="Join 1,000,000+" {...heading} marginTopCW={22} />
        <Div
          text={"learners who've started their sign\nlanguage journey with ASL Kestrune."}
          {...text}
          marginTopCW={2}
          marginBottomCW={32}
        />
        <Button textId="I'm ready" setScreenBottomMargin flowContext="Onboarding-flow continue" />
      </View>
    );
  }
}
