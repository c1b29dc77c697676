/*
 * Shows a loading screen until the user objects are in, then chooses by gState.authToken between
 * the scrolling stats and sections and the offer to log in. The streak figures are recalculated in
 * the constructor, so they are up to date before the stats box first reads them in a render.
 */
import { ScrollView, View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { screenWidth } from '@/core/screenWidth';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import { getProfileSections } from './getProfileSections';
import { ProfilePageWhenNotLoggedIn } from './ProfilePageWhenNotLoggedIn';
import { ProfileStatsBox } from './ProfileStatsBox';

/** The learner's progress, account and settings. */
export default class ProfilePage extends Page {
  constructor(props: object) {
    super(props, 'ProfilePage', emptyPageSettings, ['Update profile-page', 'User-objects loading status changed']);
    // The app may have been open since yesterday.
    calculateStreakStuff();
  }

  /**
   * The waiting check goes first: while it holds, neither the logged-in nor the logged-out view
   * appears, even when a token is already set.
   */
  override render() {
    if (isWaitingForUserObjects()) return <LoadingScreen />;
    return (
      <View style={{ width: screenWidth(), height: nonNavbarHeight() }}>
        {gState.authToken ? (
          <ScrollView contentContainerStyle={{ alignItems: 'center', paddingBottom: cw(24) }}>
            <ProfileStatsBox />
            {getProfileSections()}
          </ScrollView>
        ) : (
          <ProfilePageWhenNotLoggedIn />
        )}
      </View>
    );
  }
}
