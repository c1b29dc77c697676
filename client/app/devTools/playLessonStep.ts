/*
 * Plays one step of the running lesson in place of the learner, choosing by what `gState` holds as
 * active. Tasks are answered by a script for their type, while conversations and chats get a
 * random option or a press on continue. Each branch leaves a mark on the registry before it acts,
 * so a failure can be traced to the way taken. Callers repeat `playLessonStep` until it returns
 * false.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import type { ChatStep } from '@/course/ChatStep';
import { onPressContinueIcon } from '@/engine/onPressContinueIcon';
import { pickOptionInChat } from '@/engine/pickOptionInChat';
import { pickOptionInConversation } from '@/engine/pickOptionInConversation';
import { recordShownStep } from '@/engine/recordShownStep';
import { registerSignInConversationAsSeen } from '@/engine/registerSignInConversationAsSeen';
import { pickRandom } from '@/tasks/pickRandom';
import { autoAnswerScriptsByTaskType } from './autoAnswerScriptsByTaskType';

/**
 * Share of tasks answered correctly when the caller names none.
 */
export const USUAL_RATIO = 0.95;

/**
 * Shared by the whole module and not reset between lessons, so it keeps its last value until
 * another instruction or info screen is played.
 */
let checkpoint = '';
/** How far the last step without a task came. */
export const getCheckpoint = () => checkpoint;

/** Does what the learner of the running lesson does next. Returns false once it is finished. */
export function playLessonStep(correctAnswerRatio = USUAL_RATIO): boolean {
  // Read once, up front: the calls below may change `gState`, but the branch and its checkpoints
  // must go by the step that was on screen.
  const { activeTask, activeInstruction, activeLessonInfoScreen, activeFlowScreen, activeChatStep } = gState;
  if (gState.lessonWasJustFinished || gState.showLessonAsFinished) return false;
  if (activeTask) {
    leaveMark('0c40ead');
    // With a ratio of 0.95, a draw must exceed 0.05, so about 95 in 100 answers are right. A ratio
    // of 0 is never right, as no draw exceeds 1.
    const answerCorrectly = Math.random() > 1 - correctAnswerRatio;
    autoAnswerScriptsByTaskType[activeTask.getTaskType()](activeTask, answerCorrectly);
    onPressContinueIcon();
  } else if (activeInstruction || activeLessonInfoScreen) {
    leaveMark(activeInstruction ? 'dcc8d83' : 'c76ed76');
    checkpoint = `pre ${activeInstruction ? 'completeInstruction()' : 'completeLessonInfoScreen()'}`;
    recordShownStep();
    // Set before the press, so if continuing from an info screen throws, the checkpoint still says
    // that it was about to happen.
    checkpoint = activeInstruction ? 'post completeInstruction()' : 'pre onPressContinueIcon()';
    onPressContinueIcon();
    if (activeLessonInfoScreen) checkpoint = 'post onPressContinueIcon()';
  } else if (activeFlowScreen) {
    leaveMark('82782b2');
    onPressContinueIcon();
  } else if (gState.isInConversationLesson) playConversationStep();
  else if (!gState.isInChatLesson) return false;
  else if (!activeChatStep) throw new Error('ef262a78de');
  else if (!playChatStep(activeChatStep)) throw new Error('051019ec1e');
  return true;
}

/** Which way was taken last travels with every report. */
function leaveMark(mark: string): void {
  registry.s = mark;
}

export function playConversationStep(): void {
  leaveMark('7ea006d');
  const step = gState.activeConversationStep;
  // A missing step is reported and not thrown, and `playLessonStep` still returns true, so its
  // caller goes on.
  if (!step) report('ecf82005c4');
  else if (step.whetherTimeToShowOptions()) pickOptionInConversation(pickRandom(step.getOptions()!));
  else {
    if (!step.whetherSignHasBeenSeenByUser()) registerSignInConversationAsSeen();
    onPressContinueIcon();
  }
}

/** Returns false while the chat goes on by itself. */
export function playChatStep(step: ChatStep): boolean {
  // Options without a recorded completion get a random pick. Once the completion is there, the
  // step moves on only if it has a single option; otherwise the result is false, which
  // `playLessonStep` turns into an error.
  const options = step.getOptions();
  if (!options && !gState.chatStepIsNotFinished) {
    leaveMark('1343681');
    onPressContinueIcon();
  } else if (options && !gState.activeLessonHistory!.getChatStepCompletion(step)) {
    leaveMark('797e58a');
    pickOptionInChat(pickRandom(options));
  } else if (step.getIfThereIs1Option()) {
    leaveMark('2d6b0c6');
    onPressContinueIcon();
  } else return false;
  return true;
}
