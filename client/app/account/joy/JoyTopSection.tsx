/*
 * Draws the top bar and the mascot's question in a strip of fixed height above the pages. It draws
 * itself again when the page changes and reads the new page's name from gState.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { TopBar } from '@/navigation/TopBar';
import { getSpeechBubbleSectionHeight } from './getSpeechBubbleSectionHeight';
import { JoyQuestionHeader } from './JoyQuestionHeader';
import { joyPageSetup } from './joyPageSetup';

/** Stays while the pages below it change: the page host draws it above them. */
export class JoyTopSection extends SubComponent {
  override subTo: Events = 'Page was changed';

  override render() {
    // JoyPage's constructor makes the same call, so the setup has to bear being asked twice for
    // one page. Here it runs before the header below is drawn.
    joyPageSetup.doFunForPageMaybe(gState.activePage);
    return (
      <View style={{ height: getSpeechBubbleSectionHeight() }}>
        <TopBar />
        <JoyQuestionHeader />
      </View>
    );
  }
}
// JoyPage imports this module for its effect alone, and this line is that effect.
registry.JoyTopSection = JoyTopSection;
