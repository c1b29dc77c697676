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
  // One lesson is for phones only, one is marked unavailable.
  ['built-in', contentData, 34, 165 - 2],
  ['made-up', everythingContent, 2, 6],
])('the %s course is built without an error in its content', (_, content, modules, lessons) => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  useFakeTasks();
  holdContent(content);
  const course = getCourse();
  for (const lesson of course.getLessons()) lesson.getProcessedFlow();

  expect(course.getModules()).toHaveLength(modules);
  expect(new Set(course.getLessons()).size).toBe(lessons);
  expect(getCourseErrorStr()).toBe('');
});

test('modules and collections have icons', () => {
  const { modules, collections } = contentData;
  const icons = Object.values(modules).map((module) => `${module.iconFilenamePredix}_default`);
  expect(icons.filter((icon) => !Object.hasOwn(moduleIconTable, icon))).toEqual([]);
  const iconIds = Object.values(collections ?? {}).map((collection) => collection.iconId ?? '');
  expect(iconIds.filter((icon) => !Object.hasOwn(collectionIconTable, icon))).toEqual([]);
});
