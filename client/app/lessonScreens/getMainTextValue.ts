/*
 * Picks one sentence of praise by going down a list from the most special to the plainest, where
 * the first match wins. The inputs are the lesson, its history and the practice session in gState,
 * and two of the steps also depend on chance. An error on the way ends in a plain sentence instead
 * of a broken screen.
 */
import { gState } from '@/core/gState';
import { flipCoin } from '@/tasks/flipCoin';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';

const GOOD_SCORE = 0.85;
const BEST_SCORE = 0.95;
const MANY_POINTS = 50;
const MANY_LESSONS = 5;

/** The best that can be said of the lesson or practice session that just ended. */
export function getMainTextValue(): TextValue | undefined {
  try {
    return choose();
  } catch {
    return trans('You completed the lesson!');
  }
}

function choose(): TextValue | undefined {
  const { activeLesson, activeLessonHistory, activeRepSession } = gState;
  // Throws when there are no statistics, which the caller turns into the plain text.
  const lessonCount = gState.statsObject!.getNumberOfLessonsFinished();
  if (activeLesson && lessonCount === 1) return trans('You completed your first lesson!');

  const score = activeLessonHistory?.getScore0to1() ?? 0;
  // From 0.95 the score is told without a draw; from 0.85 up to that, about half the time.
  const isWorthTelling = score >= BEST_SCORE || (score >= GOOD_SCORE && Math.random() < 0.5);
  if (isWorthTelling && !activeRepSession?.getIfFlashcardRepetition())
    return trans('You answered [n]% correctly!', Math.floor(score * 100));

  const pointsForAnswers = activeLessonHistory?.getNumberOfPointsEarned() ?? 0;
  // The sum stands under it once more.
  if (pointsForAnswers >= MANY_POINTS) return trans('You earned [n] points!', activeLessonHistory!.getNumberOfPoints());
  if (activeLesson && lessonCount >= MANY_LESSONS && flipCoin())
    return trans("You've finished [n] lessons!", lessonCount);
  if (activeRepSession) return trans('You completed the session!');
  return activeLesson ? trans('You completed the lesson!') : undefined;
}
