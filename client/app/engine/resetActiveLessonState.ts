/*
 * Takes everything that belongs to one lesson or practice session out of gState by writing a fixed
 * table of end values over it.
 */
import type { GState } from '@/core/gState';
import { gState } from '@/core/gState';
import { showElement } from './showElement';

/**
 * A field left out here keeps its value into the next lesson. activeTask and the other three
 * element fields are missing because showElement(null) clears them.
 */
const ended: Partial<GState> = {
  lessonWasJustFinished: false,
  activeFlashcard: null,
  flashcardAnswerIsBeingShown: null,
  selectedFlashcardRating: null,
  activeLesson: null,
  activeLessonHistory: null,
  activeModule: null,
  activeFlowState: null,
  activeChatStep: null,
  activeChatSteps: null,
  chatStepIsNotFinished: null,
  activeConversationStep: null,
  activeConversationSteps: null,
  activeFullConvoVidUrl: null,
  activeRepSession: null,
  activeCollection: null,
  nextThingToShow: null,
  whenShownLastLearnThing: null,
  progressPercentage: null,
  lessonFlowStepsAheadNumberEstimate: null,
  isInNormalLesson: false,
  isInStaticLesson: false,
  isInChatLesson: false,
  isInConversationLesson: false,
  isDoingTaskRepetition: false,
  isDoingFlashcardRepetition: false,
};

/** Ends the running lesson or practice session, before the next one begins. */
export function resetActiveLessonState(): void {
  // Has to come before the table is applied, which sets activeModule to null.
  gState.lastActiveModule = gState.activeModule ?? gState.lastActiveModule;
  showElement(null);
  Object.assign(gState, ended);
}
