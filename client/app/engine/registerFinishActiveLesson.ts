/*
 * Records the end of the active lesson in secondary storage, in the learner's statistics and
 * lesson history, and in gState, where later steps such as the continue buttons look for it. The
 * stamp msLastFinishReg on the lesson guards the whole: while it is set, further calls do nothing.
 */
import { initTimeTrackingMaybe } from '@/analytics/initTimeTrackingMaybe';
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { reportLocal } from '@/core/reportLocal';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { getStreakCount } from '@/course/getStreakCount';
import type { Lesson } from '@/course/Lesson';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';
import { logLessonCompletion } from './logLessonCompletion';
import { stampStreak } from './stampStreak';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    registerFinishActiveLesson: typeof registerFinishActiveLesson;
  }
}

/** Records that the active lesson is finished. Every place where it can end says so; it counts once per entry. */
export const registerFinishActiveLesson = (): void =>
  void prodWrap(
    traced('registerFinishActiveLesson', () => {
      const lesson = gState.activeLesson;
      if (!lesson) throw new Error('0b4fe72d96');
      if (!lesson.msLastFinishReg) finish(lesson);
    }),
    'registerFinishActiveLesson',
  );
registry.registerFinishActiveLesson = registerFinishActiveLesson;

function finish(lesson: Lesson): void {
  // Caught on its own, so that a failing storage is reported but doesn't keep the statistics and
  // the history from being written.
  try {
    secondaryStorage.addVal('DONE_LESSONS', lesson.getId());
    stampStreak();
  } catch (error) {
    reportLocal('registerFinishActiveLesson', error);
  }
  const { statsObject, activeLessonHistory: history } = gState;
  if (!statsObject || !history) throw new Error(`a83d5c1e70, ${lesson.getId()}`);
  prodWrap(() => {
    statsObject.userFinishedLesson(lesson, history);
    history.userFinishedLesson();
    saveUserObjectsInABit([history, statsObject]);
  }, 'registerFinishActiveLesson records');

  gState.lessonWasJustFinished = true;
  gState.lastCompletedLesson = lesson;
  logLessonCompletion(lesson);
  noteStreak();
  // Stamped only after the steps above: if one of them throws out of this function, the lesson
  // stays unstamped and the next call runs through all of it again.
  lesson.msLastFinishReg = Date.now();
  initTimeTrackingMaybe(true);
}

/** The pages after the lesson start with the streak if it has just become longer. */
function noteStreak(): void {
  // Runs after stampStreak, so the new mark is already there to be counted. With 4 on entering and
  // 5 now the streak was extended; with 5 and 5 it wasn't.
  calculateStreakStuff();
  const { streakCountOnEnter } = gState;
  if (typeof streakCountOnEnter === 'number') gState.streakWasJustExtended = getStreakCount() > streakCountOnEnter;
  else if (!settings.dontUpdateScreen) report('c67e20fb8d');
}
