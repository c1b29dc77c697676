import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import type { Lesson } from '@/course/Lesson';
import { enterLesson } from '@/engine/enterLesson';
import { saveStatsObj } from '@/records/saveStatsObj';
import { playLessonStep, USUAL_RATIO } from './playLessonStep';

declare module '@/core/registry' {
  interface Registry {
    playLessonAutomatically: typeof playLessonAutomatically;
  }
}

/** Far above what any lesson takes, even of a learner who is nearly always wrong. */
const MOST_STEPS = 20_000;

/** Plays a lesson to its end, without a screen. The caller switches the screen on again. */
export function playLessonAutomatically(lesson: Lesson, correctAnswerRatio?: number): void {
  // What was learned before is stored, what is made up never.
  saveStatsObj(true);
  gState.isInFastTestMode = true;
  settings.dontUpdateScreen = true;
  settings.goThroughEasyMode = true;
  enterLesson(lesson, true);
  for (let i = 0; i < MOST_STEPS; i++) if (!playLessonStep(correctAnswerRatio || USUAL_RATIO)) return;
  throw new Error(`The lesson doesn't end, ${lesson.getId()}`);
}
registry.playLessonAutomatically = playLessonAutomatically;
