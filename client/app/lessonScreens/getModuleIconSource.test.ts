/*
 * Pins down that icons come from the built-in table even if the course content names pictures, and
 * that progress of exactly 0 gives the default icon while 0.1 already gives the active one.
 */
import { expect, test } from 'vitest';
import { moduleIconTable } from '@/assets/drawn/moduleIconTable';
import { getCourse } from '@/course/getCourse';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { getModuleIconSource } from './getModuleIconSource';

test('a module keeps its icon whatever pictures the server names', () => {
  holdContent({ ...sampleContent, moduleImages: { hi_default: 'https://example.org/hi.png' } });
  const [greetings] = getCourse().getModules();
  expect(getModuleIconSource(greetings!, 0)).toBe(moduleIconTable.hi_default);
  expect(getModuleIconSource(greetings!, 0.1)).toBe(moduleIconTable.hi_active);
});
