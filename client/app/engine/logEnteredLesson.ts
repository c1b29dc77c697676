/*
 * Counts the entry in gState, then sends an event that joins the lesson's identity with the
 * current progress and the learner's earlier results. The counter goes up before the try block, so
 * an entry counts even when building or sending the event fails; such a failure is only reported.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { minutesSince } from '@/core/timeSince';
import { getLessonIndexInCourse } from '@/course/getLessonIndexInCourse';
import { getActiveRun } from './getActiveRun';

/** Tells the statistics that the active lesson was entered. */
export function logEnteredLesson(): void {
  gState.enteredLessonCountSinceOpen += 1;
  try {
    const { lesson, history } = getActiveRun();
    // The last completion on record, or undefined without a stats object or history; the fields
    // about the previous time are then left out. A score of 0.876 is sent as 87, and 90 minutes as
    // 1.5 hours.
    const last = gState.statsObject?.getLessonCompletionHistory(lesson)?.completions.at(-1);
    logEventSegment('Entered lesson', {
      lessonId: lesson.getId(),
      lessonTitle: lesson.getTitle(),
      lessonType: lesson.getLessonType(),
      progressPercentageOnEnter: gState.progressPercentage,
      numberOfPreviousCompletions: history.getNumberOfTimesCompletedPreviously(),
      lessonIndex: getLessonIndexInCourse(lesson) + 1,
      ...(last?.score0to1 && { scorePreviousTime: Math.floor(last.score0to1 * 100) }),
      ...(last && { hoursSinceLastTime: minutesSince(last.when)! / 60 }),
    });
  } catch (error) {
    report('logEnteredLesson', error);
  }
}
