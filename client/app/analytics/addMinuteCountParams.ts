/*
 * Turns the tracked milliseconds of each time category into minutes with two decimals and writes
 * them into the event's parameters.
 */
import { gState } from '@/core/gState';
import type { EventParams } from './addParamsForEvent';
import type { TimeCategory } from './timeCategories';

/**
 * Lessons must stay first: the scope LESSON-TIME takes just the first entry.
 */
const counts: [param: string, category: TimeCategory][] = [
  ['minuteCount_lessons', 'Time in lessons'],
  ['minuteCount_dictionary', 'Time dictionary/browse-page'],
  ['minuteCount_collections', 'Time in collections'],
  ['minuteCount_app', 'Time in app'],
  ['minuteCount_flashcards', 'Time in flashcard-repetition'],
  ['minuteCount_quiz', 'Time in quiz-repetition'],
];

/** How many minutes the learner has spent, in lessons only or in all parts of the app. */
export function addMinuteCountParams(params: EventParams, scope: 'ALL' | 'LESSON-TIME'): void {
  const times = gState.statsObject?.getTimeTrackingObj();
  if (!times) return;
  // A category without time counts as 0. For 90,500 ms, 90,500 / 600 rounds to 151, which gives
  // 1.51 minutes.
  for (const [param, category] of scope === 'ALL' ? counts : counts.slice(0, 1))
    params[param] = Math.round((times[category] ?? 0) / 600) / 100;
}
