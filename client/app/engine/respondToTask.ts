/*
 * Takes the answer to the task on screen through all that follows from it: the verdict, the
 * learner's records, the log, points, progress, the possible end of the lesson and saving. The
 * response is read once, after the answer was submitted, and handed on from there. The kind of
 * lesson in gState decides which records hear of it.
 */
import { initTimeTrackingMaybe } from '@/analytics/initTimeTrackingMaybe';
import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { notifyInPassing } from '@/core/notifyInPassing';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { dealWithObject } from '@/records/dealWithObject';
import { getLUH } from '@/records/getLUH';
import { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';
import type { Task } from '@/tasks/Task';
import type { TaskResponse } from '@/tasks/TaskResponse';
import { addPointsForLearnStep } from './addPointsForLearnStep';
import { chooseThingToShow } from './chooseThingToShow';
import { logLearnEvent } from './logLearnEvent';
import { registerFinishActiveLesson } from './registerFinishActiveLesson';
import { traced } from './traced';
import { updateProgressPercentage } from './updateProgressPercentage';

declare module '@/core/registry' {
  interface Registry {
    respondToTask: typeof respondToTask;
  }
}

const TIME_TRACKING_DELAY_MS = 250;

/** Records the answer to the task on screen, which stays there until the learner moves on. The order counts. */
export const respondToTask = traced('respondToTask', (): void => {
  const task = gState.activeTask;
  if (!task) throw new Error('c9fcb8bfce');
  // Checked before submitAnswer, so that nothing is recorded when the step that has to take the
  // answer is missing.
  if (gState.isInConversationLesson && !gState.activeConversationStep) throw new Error('1e58c0f7ad');
  task.submitAnswer();
  registry.calculateSizeParams?.();
  notify('Verdict is there');
  notifyInPassing('Task-answer was submitted');
  const taskResponse = task.getTaskResponse();

  const mainLu = task.getMainLu();
  // A sign asked twice is listed twice; a task without a main sign adds none.
  if (mainLu) gState.LUsRepeatedDuringSession.push(mainLu);
  gState.tasksRespondedToInSession.push(task);
  const history = recordInSignHistories(task, taskResponse, mainLu);
  logLearnEvent({ whatUserDid: 'Responded to task', task, taskResponse });

  chooseThingToShow('ANSWERED-TASK');
  addPointsForLearnStep({ taskResponse });
  gState.activeRepSession?.addTaskResponse(taskResponse);
  // The flow state has to know the answer before the next two lines, which ask it for the
  // percentage and whether the flow is finished.
  gState.activeFlowState?.logTaskAnswer(task, taskResponse);
  showProgress();
  if (gState.activeFlowState?.getIfFinished()) registerFinishActiveLesson();

  const { statsObject, activeLessonHistory } = gState;
  // The filter drops what doesn't exist: history is undefined for a task without a main sign, and
  // activeLessonHistory is null when no lesson is running.
  saveUserObjectsInABit([statsObject, history, activeLessonHistory].filter((record) => !!record));
  countAnswer(task);
  // The delay lets the work on this answer finish first. Test runs set no timer.
  if (!getIfTestRun()) setTimeout(initTimeTrackingMaybe, TIME_TRACKING_DELAY_MS);
});
registry.respondToTask = respondToTask;

/** Returns the history of the sign asked for. Signs beside it that the learner hasn't met yet get none. */
function recordInSignHistories(task: Task, response: TaskResponse, mainLu?: LanguageUnit) {
  for (const unit of task.getLusOfSignsToPreload()) getLUH(unit)?.wasShownInTask();
  const history = mainLu && getOrCreateLUH(mainLu);
  gState.statsObject!.userRespondedToTask(response);
  history?.userRespondedToTask(response);
  // Normal and static lessons keep the answer in the lesson history, conversation lessons in the
  // active step. With none of these flags set, only the statistics and the sign's history get it.
  if (gState.isInNormalLesson || gState.isInStaticLesson) gState.activeLessonHistory?.userRespondedToTask(response);
  if (gState.isInConversationLesson) gState.activeConversationStep!.userRespondedToTask(response);
  const takenForIt = task.getNonMainLuWhereLackOfRecallWasDemonstrated();
  // The sign the learner mixed up with the one asked for gets a note in its own history, unless it
  // is the main sign itself or has no history yet.
  if (takenForIt && takenForIt !== mainLu) getLUH(takenForIt)?.userWronglyGaveThisLuAsAnswer();
  return history;
}

/**
 * A new history is handed to dealWithObject before anything is written to it.
 */
function getOrCreateLUH(languageUnit: LanguageUnit): LanguageUnitHistory {
  const known = getLUH(languageUnit);
  if (known) return known;
  const history = new LanguageUnitHistory({ languageUnit });
  dealWithObject(history);
  return history;
}

/**
 * Once the lesson counts as finished nothing is computed any more and the bar is simply filled.
 * Conversations only send a notice here.
 */
function showProgress(): void {
  if (gState.isInConversationLesson) notify('User submitted task-answer in conversation');
  else if (!gState.lessonWasJustFinished) updateProgressPercentage();
  else {
    gState.progressPercentage = 100;
    notify('Progress-bar percentage was changed');
  }
}

/** The next run of a lesson with hand-written tasks asks what was asked least. */
function countAnswer(task: Task): void {
  // Without an active lesson, or in one without hand-written tasks, nothing is counted. A missing
  // history is reported only while the lesson page is open.
  if (!gState.activeLesson?.getHandcraftedStuff()) return;
  if (gState.activeLessonHistory) gState.activeLessonHistory.incrementHashCount(task.getHash());
  else if (gState.activePage === 'LessonPage') report('!lessonHistory');
}
