import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { topBarHeight } from '@/core/topBarHeight';
import { bottomBarHeight, bottomBarSectionHeight } from './bottomBarHeight';
import { getLearnContentHeaderHeight } from './getSizeParams';

/** Pages for developers that show a step as a lesson does. */
const pagesWithSteps = new Set(['ScreenTestingPage', 'LessonInfoScreenPage']);

/** What the bars at the top and bottom and the header leave to the step on screen. */
export function getAvailableLearnContentHeight(): number {
  return androidContentHeight() - topBarHeight() - (hasHeader() ? (getLearnContentHeaderHeight() ?? 0) : 0) - getBar();
}

const hasHeader = () =>
  gState.isInNormalLesson ||
  gState.isInStaticLesson ||
  gState.isDoingTaskRepetition ||
  gState.activeLessonHistory?.getIfToShowFullConvoVid() ||
  pagesWithSteps.has(gState.activePage);

function getBar(): number {
  const { activeInstruction, activeLessonInfoScreen, isInConversationLesson, isInChatLesson } = gState;
  const isPlain = activeInstruction || activeLessonInfoScreen || isInConversationLesson || isInChatLesson;
  return isPlain ? bottomBarHeight() : bottomBarSectionHeight();
}
