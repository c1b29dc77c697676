/*
 * Routes a press on Continue to the one handler that fits the current state in gState. The first
 * matching condition wins, so the order of the checks is part of the behaviour. When none matches,
 * a running flow is marked as finished and moved on.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';
import { chooseFlowLessonContent } from './chooseFlowLessonContent';
import { leaveActiveInstructionOrInfoScreen } from './leaveActiveInstructionOrInfoScreen';
import { leaveActiveTask } from './leaveActiveTask';
import { pressContinueInChat } from './pressContinueInChat';
import { pressContinueInConversation } from './pressContinueInConversation';
import { showElement } from './showElement';
import { traced } from './traced';

/** What Continue means depends on what is on screen. */
export const onPressContinueIcon = traced('onPressContinueIcon', (): void => {
  // Must come before the chain, so that a flow that has just ended leaves through the
  // finished-lesson branch on this same press.
  if (gState.activeFlowState?.getIfFinished()) gState.lessonWasJustFinished = true;
  // Tasks are checked before chats and conversations, so a task shown during a conversation is
  // left first.
  if (gState.lessonWasJustFinished) sendPlaceFinishedLesson();
  else if (gState.activeInstruction) leaveActiveInstructionOrInfoScreen('LEAVE-INSTRUCTION');
  else if (gState.activeLessonInfoScreen) leaveActiveInstructionOrInfoScreen('LEAVE-INFO-SCREEN');
  else if (gState.activeTask) leaveActiveTask();
  else if (gState.isInChatLesson) pressContinueInChat();
  else if (gState.isInConversationLesson) pressContinueInConversation();
  else if (gState.activeFlowScreen) chooseFlowLessonContent('LEAVE-FLOW-SCREEN');
  else if (gState.activePage === 'LessonInfoScreenPage') showNextInfoScreen();
  else leaveNothing();
});

/** A page for developers. */
function showNextInfoScreen(): void {
  showElement(settings.nextLessonInfoScreen ?? null);
  notify('Update learn-content-component');
}

function leaveNothing(): void {
  // Without a flow there is nothing to move on to, so this throws; with one, the odd state is
  // reported and the lesson ends.
  if (!gState.activeFlowState) throw new Error('7ea9f3b052');
  report(`5cc0d61e8b, ${gState.activeLesson?.getId()}`);
  gState.lessonWasJustFinished = true;
  chooseFlowLessonContent('UNSPECIFIED');
}
