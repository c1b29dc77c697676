/*
 * Checks which milestones are sent when the last lesson of a module is completed, with real course
 * code on sample content and only the outside sender mocked. Each case marks lessons as done in
 * storage, logs the completion and compares the names sent, in order.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { logEventAdjust } from '@/analytics/outsideEvents';
import { gState } from '@/core/gState';
import { secondaryStorage } from '@/core/secondaryStorage';
import { getCourse } from '@/course/getCourse';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import { getOrCreateLessonHistory } from '@/records/getOrCreateLessonHistory';
import { Stats } from '@/records/Stats';
import { logLessonCompletion } from './logLessonCompletion';

vi.mock('@/analytics/outsideEvents', () => ({ logEventAdjust: vi.fn() }));

beforeEach(() => {
  // The second milestone of the first module waits on a timer, which the test runs out by hand.
  vi.useFakeTimers();
  holdContent(contentData);
  // Lessons marked as done in one case must not count in the next.
  secondaryStorage.obj = {};
  gState.statsObject = new Stats();
});
afterEach(() => vi.useRealTimers());

// The columns are a label, the zero-based module index, whether every lesson up to the module's
// end is done, and the expected names.
test.each([
  ['the first module', 0, true, ['learned_first_signs', 'finished_1st_module']],
  ['a module with gaps before its end', 0, false, []],
  ['the third module', 2, true, ['finished_3rd_module']],
  ['the fourth module', 3, true, []],
])('the milestones of %s', (_, index, allDone, milestones) => {
  const modules = getCourse().getModules();
  const lesson = modules[index]!.getLessons().at(-1)!;
  const before = modules.slice(0, index + 1).flatMap((module) => module.getLessons());
  // Without allDone only the last lesson is marked, so earlier gaps remain and hold the milestone
  // back.
  for (const done of allDone ? before : [lesson]) secondaryStorage.addVal('DONE_LESSONS', done.getId());
  gState.activeLessonHistory = getOrCreateLessonHistory(lesson);
  vi.mocked(logEventAdjust).mockClear();
  logLessonCompletion(lesson);
  vi.runAllTimers();
  expect(vi.mocked(logEventAdjust).mock.calls.map(([name]) => name)).toEqual(milestones);
});
