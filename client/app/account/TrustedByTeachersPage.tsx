/*
 * Shows teachers' support for the course in one of two layouts, with a "Next" button below.
 * `abParams.TrustedByTeachersPage` chooses between a plain list made from `teacherQuotes` and a
 * single box with a picture above it. The middle part takes the height left between heading and
 * button, and centres its content.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { Box_TrustedByTeachers } from './Box_TrustedByTeachers';
import { Box2_TrustedByTeachers } from './Box2_TrustedByTeachers';
import { Heading } from './Heading';
import { teacherQuotes } from './teacherQuotes';

/** Teachers vouch for the course. */
export default class TrustedByTeachersPage extends Page {
  constructor(props: object) {
    super(props, 'TrustedByTeachersPage', backIconPageSettings);
  }

  override render() {
    // `skipAppRating` counts only when `showAsList` is off, since the list never has the picture.
    // That picture may take a quarter of the content height, 200 of 800. In the list `i && 12`
    // gives the first box no top margin, and names are the keys, so they must differ.
    const { showAsList, skipAppRating } = abParams.TrustedByTeachersPage;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <Heading text={'Trusted by ASL teachers\nfor effective learning 🎉'} fontSizeFS={23} />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          {showAsList ? (
            teacherQuotes.map(({ name }, i) => <Box2_TrustedByTeachers key={name} name={name} marginTopCW={i && 12} />)
          ) : (
            <>
              {!skipAppRating && (
                <Div
                  sourceId="AONB_TrustedByTeachers"
                  makeScreenWidth
                  maxHeightNum={0.25 * androidContentHeight()}
                  marginBottomCW={16}
                />
              )}
              <Box_TrustedByTeachers />
            </>
          )}
        </View>
        <Button textId="Next" setScreenBottomMargin flowContext="Onboarding-flow continue" />
      </View>
    );
  }
}
