/*
 * Sends one 'Left lesson' event about the lesson active in gState, with its progress and the
 * manner of leaving, and raises the count of leaves there. Without an active lesson it does
 * neither.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { logToDevConsole } from '@/core/logToDevConsole';

/** Tells the statistics where a lesson was given up. */
export function logLeftLesson(how: 'Leaving page' | 'Closing app'): void {
  const { activeLesson: lesson, activeLessonHistory: history, progressPercentage } = gState;
  if (!lesson) {
    if (isDevMode) logToDevConsole('No active lesson');
    return;
  }
  gState.lessonLeaveCountSinceOpen += 1;
  const isClosing = how === 'Closing app';
  // Step completions are sent only when a history exists. A list that is undefined counts as zero,
  // so 3 answers and no info-screen list give 3.
  logEventSegment(
    'Left lesson',
    {
      lessonId: lesson.id,
      lessonTitle: lesson.getTitle(),
      progressPercentage,
      ...(isClosing ? { leftByClosingApp: true } : { leftByChangingPage: true }),
      ...(history && {
        lessonStepCompletions:
          (history.getTaskResponsesAndInstructionCompletions()?.length ?? 0) +
          (history.getLessonInfoScreenCompletions()?.length ?? 0),
      }),
    },
    isClosing,
  );
}
