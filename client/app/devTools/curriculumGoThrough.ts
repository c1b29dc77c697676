/*
 * Plays the lessons of the course in a synchronous loop and turns the outcome into a text. The
 * exported function switches screen updates off, lets the walk enter each lesson and play its
 * steps, and then has a report built from the settings, warnings and learn-events that the walk
 * left in global state. The text stays in a module variable, so later calls return it without
 * playing again. The two stored lists are cut back whatever happens, while the records in gState
 * stay as the walk left them.
 */
import { getErrorJson } from '@/core/getErrorJson';
import { getLogStr } from '@/core/getLogStr';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { getCourseLessons } from '@/course/getCourseLessons';
import { enterLesson } from '@/engine/enterLesson';
import { Stats } from '@/records/Stats';
import { getCheckpoint, playLessonStep, USUAL_RATIO } from './playLessonStep';

const MOST_STEPS_PER_LESSON = 1000;

/** There is one walk a run. */
let reportText: string | undefined;

/** Takes every lesson of the course as a learner would, without a screen, and tells how it went. */
export function curriculumGoThrough(): string {
  // A walk that throws in dev mode leaves this unset, so the next call plays the course again.
  if (reportText) return reportText;
  // Has to come before the walk, because the lengths are measured at this moment.
  const forgetWalk = rememberProgress();
  settings.dontUpdateScreen = true;
  settings.goThroughEasyMode = false;
  // For the rest of the run: the records that the walk leaves never replace the stored ones.
  gState.isInFastTestMode = true;
  try {
    reportText = getReport(walk());
  } catch (error) {
    if (isDevMode) throw error;
    reportText = getStuckReport(error);
  } finally {
    // Both settings end as false, whatever they were before the call.
    settings.dontUpdateScreen = false;
    settings.goThroughEasyMode = false;
    forgetWalk();
  }
  return reportText;
}

/** Finished lessons and days of activity are stored beside the learner's records. */
function rememberProgress(): () => void {
  const sets = ['DONE_LESSONS', 'STREAK_MS'].map((name) => secondaryStorage.getArr(name));
  const lengths = sets.map((set) => set.length);
  return () =>
    sets.forEach((set, i) => {
      // Shortening an array drops its tail: with a remembered length of 1 and 4 entries now, the
      // first stays and three go. This undoes entries added at the end, not changes to earlier
      // ones.
      set.length = lengths[i]!;
    });
}

/** Returns whether every lesson came to its end. */
function walk(): boolean {
  if (!registry.abStuffInited) throw new Error('68752a6');
  const lessons = getCourseLessons();
  enterLesson(lessons[0]!);
  Object.assign(gState, {
    statsObject: new Stats(),
    lessonHistoriesByLessonId: {},
    languageUnitHistoriesByLuId: {},
    languageUnitHistoryObjects: [],
  });
  // The first lesson is played here on empty records and once more as the first of the loop below.
  if (!playToEnd()) return false;
  // Stops at the first lesson that does not end, so the lessons after it are not tried.
  return lessons.every((lesson) => {
    enterLesson(lesson);
    return playToEnd();
  });
}

function playToEnd(): boolean {
  // A falsy step means that nothing is left to play. The limit keeps a lesson that goes round in
  // circles from hanging the walk: after 1000 steps without an end it counts as unfinished.
  for (let i = 0; i < MOST_STEPS_PER_LESSON; i++) if (!playLessonStep()) return true;
  return false;
}

function getReport(isComplete: boolean): string {
  const warnings = getWarnings();
  const algorithm = `${settings.newLessonAlgo} (lessonLengthTarget ${settings.newLessonAlgo ? settings.lessonLengthTarget : 'N/A'})`;
  return [
    'Went through curriculum.\n',
    `Sign language: ${settings.signLanguage}\n`,
    warnings.length ? ['Warnings/reports:', ...warnings, ''].join('\n') : 'No warnings/reports 🙂\n',
    'AB-params:',
    ...Object.entries(settings.ab).map(([name, value]) => `${name}: ${value}`),
    '',
    `Loop was ${isComplete ? 'completed 🙂🙂🧘♂️🧘♀️' : 'ENDED ⚠️⚠️🧑🚒🧑🚒'}\n`,
    `answerAccuracyRatio: ${USUAL_RATIO}`,
    'variableAccuracyRatio: false',
    `newLessonAlgo: ${algorithm}`,
    `codeDate: ${settings.codeDate}\n`,
    listEvents(),
  ].join('\n');
}

function getStuckReport(error: unknown): string {
  // These may be unset, since the error can come before a lesson was entered; the texts below have
  // a fallback for that.
  const { activeLesson: lesson, activeTask, activeInstruction, activeLessonInfoScreen } = gState;
  const place = lesson && `Current lesson: ${lesson.getId()} (lesson-type ${lesson.getLessonType()})`;
  return [
    'Got stuck!',
    place ?? 'Not in a lesson',
    ['Warnings:', ...getWarnings()].join('\n'),
    `Checkpoint: ${getCheckpoint()}`,
    `Active task / instruction / lesson-info-screen:\n${getLogStr(activeTask ?? activeInstruction ?? activeLessonInfoScreen, true)}`,
    `Last learn-event:\n${JSON.stringify(gState.learnEventsParamsArr.at(-1), null, 2) ?? ''}`,
    `Error: ${error instanceof Error ? error.message : error}`,
    listEvents(),
  ].join('\n\n');
}

const getWarnings = () => (registry.fastTestReports ?? []).map((values) => getErrorJson(values));

/** The newest first. */
const listEvents = () =>
  gState.learnEventsParamsArr
    .map(({ whatUserDid, taskType, answerWasCorrect, infoScreenId, lessonId }, i) =>
      [`#${i + 1}: ${whatUserDid}`, taskType, answerWasCorrect === false && 'wrongly', infoScreenId, `in ${lessonId}`]
        .filter(Boolean)
        .join(' '),
    )
    .reverse()
    .join('\n');
