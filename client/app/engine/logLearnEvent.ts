/*
 * Turns a finished learning step into a statistics event. What could change before sending, namely
 * the time and the lesson or repetition, is read at once; the details of the step are gathered
 * from the event object when send runs, which also registers the media used. The finished
 * parameters are kept in gState as well as sent. In test runs all of this happens synchronously.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { reportLocal } from '@/core/reportLocal';
import type { ChatStep } from '@/course/ChatStep';
import type { ConversationStep } from '@/course/ConversationStep';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { VideoId } from '@/curriculum/contentTypes';
import type { ChatStepCompletion } from '@/records/ChatStepCompletion';
import { laterInSession } from '@/records/session';
import type { Task } from '@/tasks/Task';
import type { TaskResponse } from '@/tasks/TaskResponse';
import { registerUsedLuIllustration, registerUsedVideoId } from './usedMedia';

/**
 * The value of whatUserDid selects the variant, and with it which objects getParamsOfStep may
 * read. It is also sent unchanged as part of the event, so renaming one changes the statistics.
 */
export type LearnEvent =
  | { whatUserDid: 'Responded to task'; task: Task; taskResponse: TaskResponse }
  | { whatUserDid: 'Completed instruction'; instructionLu?: LanguageUnit }
  | { whatUserDid: 'Completed conversation-step'; conversationStep: ConversationStep }
  | { whatUserDid: 'Completed chat-step'; chatStepCompletion: ChatStepCompletion; chatStep: ChatStep }
  | { whatUserDid: 'Answered flashcard'; flashcardLu: LanguageUnit }
  | { whatUserDid: 'Completed lesson-info-screen'; lessonInfoScreen: LessonInfoScreen };

type Params = Record<string, unknown>;

const DELAY_MS = 1500;

/** Tells the statistics, a little later, what the learner did. */
export function logLearnEvent(event: LearnEvent): void {
  // Taken before the delay, so the wait does not count as time spent: shown at 10000 and answered
  // at 12500 gives 2.5 seconds.
  const when = Date.now();
  const shownAt = gState.whenShownLastLearnThing;
  // Cleared so that the same showing is not timed twice. An event that follows without a new
  // showing carries no secondsSpent.
  gState.whenShownLastLearnThing = null;
  // By then the learner may be elsewhere.
  const run = getParamsOfRun();
  const send = () => {
    try {
      // Later spreads win, so a step parameter would replace a run parameter of the same name.
      const params: Params = {
        ...run,
        ...(shownAt && { secondsSpent: (when - shownAt) / 1000 }),
        whatUserDid: event.whatUserDid,
        ...getParamsOfStep(event),
      };
      gState.learnEventsParamsArr.push(params);
      logEventSegment('Completed learn-step', params);
    } catch (error) {
      // Development and test runs fail loudly; otherwise the error is only reported, and the
      // learner goes on undisturbed.
      if (isDevMode) throw error;
      if (getIfTestRun()) throw new Error('logLearnEvent', { cause: error });
      reportLocal('logLearnEvent', error);
    }
  };
  if (getIfTestRun()) send();
  else laterInSession(send, DELAY_MS);
}

function getParamsOfRun(): Params {
  const { activeLesson: lesson, activeLessonHistory: history } = gState;
  // An active lesson takes precedence over the repetition flags.
  if (lesson) {
    return {
      lessonId: lesson.getId(),
      lessonTitle: lesson.getTitle(),
      lessonType: lesson.getLessonType(),
      numberPreviousLessonCompletions: history?.getNumberOfTimesCompletedPreviously(),
    };
  }
  if (gState.isDoingTaskRepetition || gState.isDoingFlashcardRepetition) return { isDoingRepetition: true };
  // Neither a lesson nor a repetition is active. That is reported, but the event still goes out
  // without parameters about the run.
  report('d2f0b8e76a');
  return {};
}

/** Also notes the media that the step showed. */
function getParamsOfStep(event: LearnEvent): Params {
  switch (event.whatUserDid) {
    case 'Responded to task': {
      const { task, taskResponse } = event;
      // Registers what the task lists for preloading, signs and illustrations separately,
      // whichever answer was given.
      for (const unit of task.getLusOfSignsToPreload()) registerUsedVideoId(unit.getVideoId());
      for (const unit of task.getLusOfLuIllustrationsToPreload()) registerUsedLuIllustration(unit);
      return {
        taskType: task.getTaskType(),
        answerWasCorrect: taskResponse.getIfAnswerWasCorrect(),
        ...withValue('languageUnit', taskResponse.getLanguageUnitIdArrFromAnswer()),
      };
    }
    case 'Completed instruction':
      return getParamsOfSign(event.instructionLu);
    case 'Answered flashcard':
      return getParamsOfSign(event.flashcardLu);
    case 'Completed conversation-step':
      registerUsedVideoId(event.conversationStep.getVideoId());
      return withValue('languageUnit', event.conversationStep.getLanguageUnitId());
    case 'Completed chat-step': {
      const { chatStep, chatStepCompletion: completion } = event;
      // The step's own video comes first; the one of its language unit is used only when the step
      // has none.
      registerUsedVideoId(chatStep.getVideoId() ?? chatStep.getLU()?.getVideoId());
      return {
        chatStepId: completion.getChatStepId(),
        ...withValue('textOfChosenOption', completion.getTextOfChosenOption()),
        ...withValue('luIdOfChosenOption', completion.getLuIdOfChosenOption()),
      };
    }
    case 'Completed lesson-info-screen': {
      const screen = event.lessonInfoScreen;
      // Either unit may be absent, hence the optional access.
      for (const unit of [screen.getMainLu(), screen.getSecondaryLu()]) registerUsedVideoId(unit?.getVideoId());
      return { infoScreenId: screen.getId() };
    }
    default:
      // Reached only if a value outside the union gets in. The throw lands in the catch of send.
      throw new Error('4be1790cfd');
  }
}

/**
 * Shared by instructions and flashcards, which both show a single sign. Without a unit the event
 * has no languageUnit field.
 */
function getParamsOfSign(unit?: LanguageUnit): Params {
  registerUsedVideoId(unit?.getVideoId());
  return withValue('languageUnit', unit?.getId());
}

/** An event lacks what there is nothing to say about. */
const withValue = (name: string, value?: VideoId | VideoId[]): Params => (value ? { [name]: value } : {});
