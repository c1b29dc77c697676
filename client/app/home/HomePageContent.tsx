/*
 * Stacks the sections of the start page in a scroll view, or shows the loading screen as long as
 * the learner's records are awaited. It names the event about that loading status as its
 * subscription, which matches the condition that `render` tests first.
 */
import { ScrollView, View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import { chooseHomePageBoxType } from './chooseHomePageBoxType';
import { HomePageBox } from './HomePageBox';
import { HomePageRowWithGreeting } from './HomePageRowWithGreeting';
import { HomePageStatsSection } from './HomePageStatsSection';
import { ModuleList } from './ModuleList';
import { NextLessonSection } from './NextLessonSection';

export class HomePageContent extends SubComponent {
  override subTo: Events = 'User-objects loading status changed';

  override render() {
    // Returns before the box is chosen and any section is built, so none of them is drawn while
    // the records are awaited.
    if (isWaitingForUserObjects()) return <LoadingScreen />;
    // Chosen once and handed to two sections: the next lesson leaves out its dog when a box with
    // its own picture follows, so both must get the same type.
    const boxType = chooseHomePageBoxType();
    return (
      <View style={{ width: screenWidth(), height: nonNavbarHeight() }}>
        <ScrollView contentContainerStyle={{ flexGrow: 1, alignItems: 'center' }}>
          <View style={{ width: getStandardWidth(), flexGrow: 1, alignItems: 'center' }}>
            <HomePageRowWithGreeting />
            <HomePageStatsSection />
            <NextLessonSection homePageBox={boxType} />
            <HomePageBox type={boxType} />
            <ModuleList marginTop={cw(26)} />
          </View>
        </ScrollView>
      </View>
    );
  }
}
