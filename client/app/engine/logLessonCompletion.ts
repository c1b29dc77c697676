/*
 * Records a finished lesson in two ways: a detailed event for every completion, and single named
 * milestones for early progress. Both run in one wrapped call, the detailed event first, so an
 * error there also keeps the milestones from being sent. The active lesson is the default, but its
 * history is read from gState even when a lesson is passed in, so the two must belong together.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { logEventAdjust } from '@/analytics/outsideEvents';
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { settings } from '@/core/settings';
import { minutesSince } from '@/core/timeSince';
import { getIndexOfAvailableLesson } from '@/course/getIndexOfAvailableLesson';
import { getLessonIndexInCourse } from '@/course/getLessonIndexInCourse';
import { getNextLesson } from '@/course/getNextLesson';
import { getNumberOfCompletedLessons } from '@/course/getNumberOfCompletedLessons';
import type { Lesson } from '@/course/Lesson';
import { traced } from './traced';

/** The first module has two, sent apart. */
const moduleMilestones = [
  ['learned_first_signs', 'finished_1st_module'],
  ['finished_2nd_module'],
  ['finished_3rd_module'],
];
/**
 * Counted from the moment the first of the two milestones is sent.
 */
const MS_BETWEEN_MILESTONES = 500;

/** Tells the statistics that the active lesson was finished. */
export function logLessonCompletion(lesson = gState.activeLesson!): void {
  // Nothing is counted or sent while this setting is on.
  if (settings.dontUpdateScreen) return;
  prodWrap(
    traced('lgLsnCmpltn', () => {
      logCompletion(lesson);
      logMilestones(lesson);
    }),
    'lgLsnCmpltn',
  );
}

function logCompletion(lesson: Lesson): void {
  const history = gState.activeLessonHistory!;
  const index = getLessonIndexInCourse(lesson);
  const score = history.getScore0to1();
  // Decides between the two counters below: 0 earlier completions makes this a first time, 1 or
  // more a repeat.
  const previousCompletions = history.getNumberOfTimesCompletedPreviously() ?? 0;
  const lastEntered = history.getLastTimeEntered();
  gState.lessonCompletionsCountSinceOpen += 1;
  if (previousCompletions) gState.redoneLessonsCountSinceOpen += 1;
  else gState.didLessonFirstTimeCountSinceOpen += 1;
  // The score is floored to a percentage, so 0.876 becomes 87; a score of 0 is still sent, while a
  // missing one is left out. The index is sent counting from 1, and a lesson not found stays -1
  // instead of becoming 0.
  logEventSegment('Completed lesson', {
    lessonId: lesson.getId(),
    lessonTitle: lesson.getTitle(),
    lessonType: lesson.getLessonType(),
    ...(Number.isFinite(score) && { score: Math.floor(score! * 100) }),
    lessonIndex: index < 0 ? -1 : index + 1,
    numberOfPreviousCompletions: previousCompletions,
    numberOfLessonsCompleted: getNumberOfCompletedLessons(),
    ...(lastEntered && { minutesSinceEntered: minutesSince(lastEntered) }),
  });
}

/** A module counts once nothing before its end is left to do. */
function logMilestones(lesson: Lesson): void {
  const index = getIndexOfAvailableLesson(lesson);
  // Index 1 is the second available lesson. This comes before the module check, so it does not
  // depend on where the module ends.
  if (index === 1) logEventAdjust('finished_2nd_lesson');
  const firstUndone = getNextLesson();
  const module = lesson.getModule();
  const isLastOfModule = module.getLessons().at(-1) === lesson;
  // With the module's last lesson at index 5, an undone lesson at 3 stops here, while one at 6
  // does not. When nothing is left undone, the milestone goes ahead too.
  if (!isLastOfModule || (firstUndone && getIndexOfAvailableLesson(firstUndone) < index)) return;
  // Modules beyond the third have no entry, and the empty list then leaves both names undefined.
  const [milestone, laterOne] = moduleMilestones[module.getIndexInCourse()] ?? [];
  if (milestone) logEventAdjust(milestone);
  if (laterOne) setTimeout(() => logEventAdjust(laterOne), MS_BETWEEN_MILESTONES);
}
