/*
 * Checks how `Stats` reads, changes and stores a learner's record, with the clock held still so
 * that times can be compared exactly. Several tests send the record through JSON and expect an
 * equal one back. Others feed it old or damaged records and look at what is left.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { settings } from '@/core/settings';
import { getLesson } from '@/course/getLesson';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { LessonCompletion } from './LessonCompletionHistory';
import { LessonHistory } from './LessonHistory';
import { Stats } from './Stats';

const NOW = Date.UTC(2025, 0, 2, 8);

beforeEach(() => {
  // Only `Date` is replaced; timers run as usual.
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  holdContent();
});

test('a new record begins with today, and its stored form comes back the same', () => {
  const stats = new Stats();
  // Nothing was registered, yet today is there as a visit and the running build as a reader.
  expect(stats).toMatchObject({
    numberOfPoints: 0,
    daysUserVisitedApp: [new Date()],
    codeDateMsArr: [settings.codeDateMs],
  });
  const lesson = getLesson('NORMAL_Things')!;
  stats.userEnteredLesson(lesson);
  stats.userFinishedLesson(lesson, new LessonHistory({ lessonId: lesson.getId() }));
  stats.registerPageVisit('HomePage');
  stats.setDevMessage('once');
  expect(new Stats(JSON.parse(JSON.stringify(stats)))).toEqual(stats);
});

test('a lesson without tasks is finished without a score', () => {
  const stats = new Stats();
  const lesson = getLesson('NORMAL_Things')!;
  const history = new LessonHistory({ lessonId: lesson.getId() });
  // No answers: 0 / 0.
  expect(history.getScore0to1()).toBeNaN();
  stats.userFinishedLesson(lesson, history);
  // The completion is recorded, but has no `score0to1` at all.
  expect(stats.getLessonCompletionHistory(lesson)!.completions).toEqual([{ when: new Date(), oldLessonId: null }]);
});

test('who finished a lesson that was split has finished the lessons made from it', () => {
  const { lessons } = sampleContent;
  holdContent({
    ...sampleContent,
    lessons: {
      ...lessons,
      NORMAL_Things: { ...lessons.NORMAL_Things!, oldId: 'Old' },
      NORMAL_Feelings: { ...lessons.NORMAL_Feelings!, oldId: 'Old' },
    },
  });
  const when = new Date(NOW).toISOString();
  // Stored under the old id alone.
  const stats = new Stats({ lessonCompletionHistoriesById: { Old: { completions: [{ when, score0to1: 1 }] } } });
  const copy = { completions: [{ when: new Date(NOW), score0to1: 1, oldLessonId: 'Old' }] };
  // Both new lessons have the completion with a note of its origin, and the old id is gone.
  expect(stats.lessonCompletionHistoriesById).toEqual({ NORMAL_Things: copy, NORMAL_Feelings: copy });
  // Reading the result once more must not add anything.
  expect(new Stats(JSON.parse(JSON.stringify(stats)))).toEqual(stats);

  // A server that joins records still has the old one.
  stats.lessonCompletionHistoriesById.NORMAL_Things!.completions.push(new LessonCompletion({ when: NOW + 1 }));
  const stored = JSON.parse(JSON.stringify(stats));
  stored.lessonCompletionHistoriesById.Old = { completions: [{ when, score0to1: 1 }] };
  // The old completion is already in both lessons and must not be doubled, and the later one of
  // `NORMAL_Things` must survive.
  expect(new Stats(stored)).toEqual(stats);
});

test('one damaged entry costs that entry alone', () => {
  const when = new Date(NOW).toISOString();
  // Most of these lists hold something usable beside the damage, to show that it is kept.
  const damaged = {
    lessonCompletionHistoriesById: { A: null, B: { arr: [{ when, score0to1: 'good' }, { when }, {}] } },
    lessonEnterHistoriesById: { A: { dateArr: 'x' }, B: { dateArr: [when, null] } },
    repSessionCompletions: [{ whenStarted: when }, { whenStarted: when, whenCompleted: when }],
    daysUserVisitedApp: [null, when, 'x'],
    notifications: [{ type: 'T' }, { type: 'T', header: 'H', subHeader: 'S', when }],
  };
  const stats = new Stats(damaged as object);
  // `A` was null and is dropped whole. In `B` the score that is text and the entry without a time
  // go, and the plain completion stays.
  expect(stats.lessonCompletionHistoriesById).toEqual({
    B: { completions: [{ when: new Date(NOW), oldLessonId: null }] },
  });
  // Here `A` stays, with an empty list in place of the text.
  expect(stats.lessonEnterHistoriesById).toEqual({ A: { dateArr: [] }, B: { dateArr: [new Date(NOW)] } });
  expect(stats.repSessionCompletions).toHaveLength(1);
  expect(stats.daysUserVisitedApp).toEqual([new Date(NOW)]);
  expect(stats.notifications).toHaveLength(1);
});

test('a message is counted with its first and its latest time', () => {
  const stats = new Stats();
  for (const ms of [0, 5, 9]) {
    vi.setSystemTime(NOW + ms);
    stats.setDevMessage('again');
  }
  // The middle time, 5 ms in, is not kept.
  expect(stats.devMessageObj).toEqual({ again: `${NOW}|${NOW + 9}|3` });
  expect([stats.getDevMessageCount('again'), stats.getDevMessageCount('never')]).toEqual([3, 0]);
});
