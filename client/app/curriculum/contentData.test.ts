/*
 * Builds a whole course from the built-in content and from a made-up one, then checks that modules
 * and lessons are all there and that no content error was collected. A second test compares the
 * icon names in the built-in content with the icon tables, without building a course.
 */
import { expect, test, vi } from 'vitest';
import { collectionIconTable } from '@/assets/drawn/collectionIconTable';
import { moduleIconTable } from '@/assets/drawn/moduleIconTable';
import { getCourse } from '@/course/getCourse';
import { getCourseErrorStr } from '@/course/getCourseErrorStr';
import { everythingContent } from '@/course/testing/everythingContent';
import { useFakeTasks } from '@/course/testing/fakeTasks';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from './contentData';

test.each([
  ['built-in', contentData],
  ['made-up', everythingContent],
])('the %s course is built whole, without an error in its content', (_, content) => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  useFakeTasks();
  holdContent(content);
  const course = getCourse();
  // The results are dropped: processing each flow is what brings errors inside the lessons to
  // light before getCourseErrorStr is read.
  for (const lesson of course.getLessons()) lesson.getProcessedFlow();

  const available = Object.values(content.lessons).filter((lesson) => !lesson.notAvailable && !lesson.notAvailableWeb);
  expect(course.getModules()).toHaveLength(Object.keys(content.modules).length);
  // Counts distinct lessons, so one that is listed twice can't make up for one that is missing.
  expect(new Set(course.getLessons()).size).toBe(available.length);
  expect(getCourseErrorStr()).toBe('');
});

test('modules and collections have icons', () => {
  const { modules, collections } = contentData;
  // A module without an icon name gives "undefined_default" and so turns up in the list of missing
  // icons.
  const icons = Object.values(modules).map((module) => `${module.iconFilenamePredix}_default`);
  expect(icons.filter((icon) => !Object.hasOwn(moduleIconTable, icon))).toEqual([]);
  const iconIds = Object.values(collections ?? {}).map((collection) => collection.iconId ?? '');
  expect(iconIds.filter((icon) => !Object.hasOwn(collectionIconTable, icon))).toEqual([]);
});
