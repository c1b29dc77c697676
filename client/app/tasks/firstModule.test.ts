/*
 * Compares the media that the lessons of the first module ask for with the keys of the packaged
 * media, after loading the real content that the course is built from.
 */
import { expect, test } from 'vitest';
import { jpgSources, mp4Sources, pngIllustrations } from '@/assets/packagedSignMedia';
import { getCourse } from '@/course/getCourse';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import './taskTypeDescriptors';

test('the first module has all its films, stills and pictures in the package: it runs without a connection', () => {
  holdContent(contentData);
  const lessons = getCourse().getModules()[0]!.getLessons();
  const videoIds = lessons.flatMap((lesson) => [...lesson.getVideoIdsForSignsInLesson()]);
  const units = lessons.flatMap((lesson) => [...lesson.getLUsForLuIllustrationsInLesson()]);
  const unitIds = units.map((unit) => (typeof unit === 'string' ? unit : unit.getId()));

  // arrayContaining() accepts an empty list, so one known film and one known unit show that the
  // lessons yielded something to compare.
  expect(videoIds).toContain('firstmeeting_g2_lk[6s]');
  expect(unitIds).toContain('Tired');
  expect(Object.keys(mp4Sources)).toEqual(expect.arrayContaining(videoIds));
  expect(Object.keys(jpgSources)).toEqual(expect.arrayContaining(videoIds));
  expect(Object.keys(pngIllustrations)).toEqual(expect.arrayContaining(unitIds));
});
