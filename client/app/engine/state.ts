/*
 * Adds the learning engine's fields to the shared GState interface by declaration merging, so that
 * code using gState sees them typed. There are only types here; the values are set elsewhere, many
 * of them cleared together by resetActiveLessonState. The fields cover the lesson being entered or
 * run, the element on screen, the chat or conversation step, progress and counts.
 */
import type { ChatStep } from '@/course/ChatStep';
import type { ConversationStep } from '@/course/ConversationStep';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { Module } from '@/course/Module';
import type { LessonHistory } from '@/records/LessonHistory';
import type { Task } from '@/tasks/Task';
import type { FlowScreen } from './FlowScreen';
import type { LearnElement } from './LearnElement';
import type { LessonFlowState } from './LessonFlowState';

declare module '@/core/gState' {
  interface GState {
    popupLearnContent: LearnElement | null;

    activeLesson: Lesson | null;
    activeLessonHistory: LessonHistory | null;
    activeFlowState: LessonFlowState | null;
    activeModule: Module | null;
    /**
     * Takes over activeModule when the lesson state is reset, and keeps its value if there was
     * none.
     */
    lastActiveModule: Module | null;
    /** Its entry waits for a page in between. */
    lessonUserStartedEntering: Lesson | null;
    lessonIsBeingEntered: boolean | null;
    foundEnteredLessonToBeFinished: boolean | null;
    isInNormalLesson: boolean;
    isInStaticLesson: boolean;
    isInConversationLesson: boolean;
    isInChatLesson: boolean;
    /**
     * Practice puts the coming element here, and showNextThing moves it onto the screen.
     */
    nextThingToShow: LearnElement | null;
    lastThingShown: LearnElement | null;
    lastFlowShown: LearnElement[] | null;
    /**
     * Of this field and the next three at most one is set by showElement, which clears all four
     * first. Set them through it, not one by one.
     */
    activeInstruction: LanguageUnit | null;
    activeTask: Task | null;
    activeFlowScreen: FlowScreen | null;
    activeLessonInfoScreen: LessonInfoScreen | null;
    /**
     * updateProgressPercentage stores only values from 0 to 100 here.
     */
    progressPercentage: number | null;
    lessonFlowStepsAheadNumberEstimate: number | null;
    showLessonAsFinished: boolean | null;
    /**
     * While true, the continue buttons of chats and conversations lead to the place for finished
     * lessons.
     */
    lessonWasJustFinished: boolean | null;
    activeFullConvoVidUrl: string | null;
    activeConversationSteps: ConversationStep[] | null;
    activeConversationStep: ConversationStep | null;
    leftRecentlyAnsweredTaskInConversation: boolean | null;
    activeChatSteps: ChatStep[] | null;
    activeChatStep: ChatStep | null;
    /**
     * While true, pressContinueInChat doesn't move on from the step.
     */
    chatStepIsNotFinished: boolean | null;
    speedButtonIsSelected: boolean;
    captionButtonIsSelected: boolean;
    /** Developer tools play the app by themselves. */
    playthroughMode: boolean | null;
    tasksRespondedToInSession: Task[];
    congratularyStrLog: Set<string>;
    pepTalkStrLog: Set<string>;
    /** Start again at each opening of the app, like the counters below. */
    learnEventsParamsArr: Record<string, unknown>[];
    /**
     * Milliseconds since the epoch, set by recordShownStep; null again after a reset.
     */
    whenShownLastLearnThing: number | null;
    lessonCompletionsCountSinceOpen: number;
    lessonLeaveCountSinceOpen: number;
    redoneLessonsCountSinceOpen: number;
    didLessonFirstTimeCountSinceOpen: number;
    enteredLessonCountSinceOpen: number;
  }
}
