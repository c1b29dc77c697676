/*
 * Checks the figures that editors get on a path against the full test content: the alternatives
 * from editors' groups, the task counts and the candidates for a hard sequence task. Content is
 * held anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent } from '@/course/testing/sampleContent';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { generatePathFragmentLesson } from '@/engine/fragmentPath/generatePathFragmentLesson';
import { describePath } from './describePath';
import { getAltGroupAlternatives } from './getAltGroupAlternatives';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  holdContent(everythingContent);
});

// Each row gives a unit, a task type, whether only high-priority groups count, and the expected
// ids. Their order matters to toEqual, so the rows check the ranking as well.
test.each<[string, TaskTypeName, boolean, string[]]>([
  ['Coffee', 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', true, ['Tea', 'Milk']],
  ['Coffee', 'SPELL_FROM_VIDEO', false, []],
  ['Warm', 'MATCH_SIGNS_WITH_IMAGES', false, ['Cold', 'Good']],
  ['Warm', 'MATCH_SIGNS_WITH_IMAGES', true, []],
])('what editors grouped with %s for %s, the best only: %s', (id, taskType, highPriorityOnly, ids) => {
  const found = getAltGroupAlternatives({ lu: getLU(id)!, taskType, highPriorityOnly });
  expect(found.map((unit) => unit.id)).toEqual(ids);
});

test('the tasks of a path are counted for each unit', () => {
  const varObj = generatePathFragmentLesson(getLesson('NORMAL_Repetition')!);
  const { taskCountByTaskLuId, signSequenceHardCandidates } = describePath(varObj);
  // The sum matches only if the entries that aren't instructions number lengthTarget and each has
  // a task unit. Without a starting value, reduce would throw on an empty record.
  expect(Object.values(taskCountByTaskLuId).reduce((a, b) => a + b)).toBe(varObj.lengthTarget);
  expect(signSequenceHardCandidates.found.map((unit) => unit.id)).toEqual(['I am working tomorrow.']);
});
