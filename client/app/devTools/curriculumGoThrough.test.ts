/*
 * Plays a sample course of three lessons without a screen and checks the report, the stored
 * progress and the screen setting afterwards.
 */
import { expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { holdPages } from '@/engine/testing/holdPages';
import { Stats } from '@/records/Stats';
import { curriculumGoThrough } from './curriculumGoThrough';

test('a walk reports every step and leaves the learner’s progress alone', () => {
  holdContent({
    ...sampleContent,
    modules: { M: { title: 'M', mustAuthenticate: false, lessonIds: ['STATICS_Hello', 'CHAT_First', 'CONVO_First'] } },
  });
  holdPages();
  gState.statsObject = new Stats();
  // The walk throws before it enters a lesson when this flag is unset.
  registry.abStuffInited = true;
  secondaryStorage.obj = { DONE_LESSONS: ['Before'], STREAK_MS: [1] };
  const report = curriculumGoThrough();
  expect(report).toContain('Loop was completed');
  expect(report).toContain('No warnings/reports');
  expect(report).toContain('#1: Completed instruction in STATICS_Hello');
  // The walk cuts both lists back to their earlier length, so the entries from before must be all
  // that remains.
  expect(secondaryStorage.obj).toMatchObject({ DONE_LESSONS: ['Before'], STREAK_MS: [1] });
  expect(settings.dontUpdateScreen).toBe(false);
  // The second call gives back the text kept in the module and plays nothing.
  expect(curriculumGoThrough()).toBe(report);
});
