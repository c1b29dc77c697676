/*
 * Condenses the app's shared state into one line of short tokens. A piece of state gives its token
 * only while it is set; the empty places are filtered out and the rest joined in a fixed order.
 * With nothing set the line is empty.
 */
import { getLogStr } from './getLogStr';
import { getMountedSignStates } from './getMountedSignStates';
import { gState } from './gState';

/** Where the app is, in one line: "l-L7 pp-40 lst-Task HomePage ". */
export function getSummaryStr(): string {
  const {
    activeLesson,
    progressPercentage,
    nextThingToShow,
    lastThingShown,
    activeInstruction,
    activeTask,
    activeFlowScreen,
    activeFlashcard,
    selectedFlashcardRating,
    lastFlashcardRating,
    activeConversationSteps,
    activeConversationStep,
    activeChatSteps,
    activeChatStep,
    activeRepSession,
    activeRepetitionCollection,
    activeFlowState: flow,
    activeCollection,
  } = gState;
  // Two mounted signs with the video ids a and b give "sign-states-2-a-b"; one without a video id
  // shows its `lu` id instead.
  const signs = getMountedSignStates();
  // Falsy values drop out, so a progress of 0 leaves no "pp-" token, while an empty array of steps
  // is truthy and gives "conv-stps-0". A flow at index 3 with 8 entries in its main flow, no wrong
  // answers and a progress count of 2 gives "fs-i3-mfl8-wac0-pc2".
  return [
    activeLesson && `l-${activeLesson.id}`,
    gState.lessonWasJustFinished && 'just-fnshd',
    progressPercentage && `pp-${progressPercentage}`,
    nextThingToShow && `nxt-${getLogStr(nextThingToShow)}`,
    lastThingShown && `lst-${lastThingShown.objectType}`,
    activeInstruction && `instr-${activeInstruction.id}`,
    activeTask && `task-${activeTask.taskType}`,
    activeFlowScreen && `flowScr-${activeFlowScreen.type}`,
    gState.showLessonAsFinished && 'show-fnshd',
    gState.activeFullConvoVidUrl && 'convo-url-yes',
    activeFlashcard && `flashcard-${activeFlashcard.id}`,
    gState.flashcardAnswerIsBeingShown && 'flsh-answ-shown',
    selectedFlashcardRating && `flsh-rat-${selectedFlashcardRating}`,
    lastFlashcardRating && `lst-flsh-rat-${lastFlashcardRating}`,
    activeConversationSteps && `conv-stps-${activeConversationSteps.length}`,
    activeConversationStep && `conv-stp-${activeConversationStep.luId}`,
    signs.length > 0 && `sign-states-${signs.length}${signs.map((sign) => `-${sign.videoId || sign.lu?.id}`).join('')}`,
    activeChatSteps && `chat-stps-${activeChatSteps.length}`,
    activeChatStep && `chat-stp-${activeChatStep.id}`,
    activeRepSession && `rep-sess-${activeRepSession.stepCount}-${activeRepSession.stepsToReach}`,
    activeRepetitionCollection && `rep-coll-${activeRepetitionCollection.id}`,
    flow &&
      `fs-i${flow.currentIndex}${flow.last2haveBeenMoved ? '-l2mvd' : ''}-mfl${flow.mainFlow?.length}` +
        `-wac${flow.wrongAnswerCount}-pc${flow.progressCount}${flow.lessonIsFinished ? '-fnshd' : ''}`,
    activeCollection && `coll-${activeCollection.id}`,
    gState.activePage,
    gState.repetitionVars && 'rep-vars-object',
  ]
    .filter(Boolean)
    .map((token) => `${token} `)
    .join('');
}
