/*
 * Draws the progress line of the top bar, or an empty spacer on pages without progress. Whether it
 * shows is worked out from `gState` on each render, and the two subscribed events cover a changed
 * percentage and the entry into a lesson.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { getProgressPercentage } from './getProgressPercentage';
import { ProgressLine } from './ProgressLine';

/** The thin line under the top bar on lesson and practice pages. */
export class TopBarProgressBar extends SubComponent {
  override subTo: Events = ['Progress-bar percentage was changed', 'Entered lesson'];

  override render() {
    if (!isShown()) return <View style={{ height: cw(2) }} />;
    // The negative margin equals the line's thickness, so the line moves up by its own height.
    return (
      <View style={{ marginTop: cw(-2), alignSelf: 'center' }}>
        <ProgressLine
          percent={getProgressPercentage()}
          width={screenWidth() - cw(48)}
          thickness={cw(2)}
          doneColor="#FFAE73"
        />
      </View>
    );
  }
}

function isShown(): boolean {
  const page = gState.activePage;
  if (page === 'RepetitionWithCardsPage' || page === 'RepetitionWithTasksPage') return true;
  const hasSteps = gState.isInNormalLesson || gState.isInStaticLesson;
  // The page alone isn't enough: a lesson that is neither normal nor static, or one already shown
  // as finished, gets the spacer.
  return page === 'LessonPage' && hasSteps && !gState.showLessonAsFinished;
}
