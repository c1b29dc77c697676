/*
 * Spreads the loading of a lesson's stills, videos and illustrations over time by giving each a
 * longer delay than the one before.
 */
import { prodWrap } from '@/core/prodWrap';
import { settings } from '@/core/settings';
import type { Lesson } from '@/course/Lesson';
import { loadLuAsset } from '@/signs/loadLuAsset';
import { traced } from './traced';

const STILL_MS = 250;
const VIDEO_MS = 500;

/** Fetches the lesson's media one after another, those of the first steps first. */
export function scheduleLoading_lessonEnter(lesson: Lesson): void {
  if (settings.dontUpdateScreen) return;
  prodWrap(
    traced('scheduleLoading_lessonEnter', () => {
      [...lesson.getVideoIdsForSignsInLesson()].forEach((videoId, i) => {
        // Stills run ahead of the videos: the first pair gets 250 and 500 ms, the fourth 1000 and
        // 2000 ms.
        loadLuAsset('SIGN-JPG-IMAGE', videoId, (i + 1) * STILL_MS);
        loadLuAsset('SIGN-MP4-VIDEO', videoId, (i + 1) * VIDEO_MS);
      });
      [...lesson.getLUsForLuIllustrationsInLesson()].forEach((unit, i) => {
        // Illustrations count from the start again, so the first shares the 500 ms of the first
        // video.
        loadLuAsset('LU-ILLUSTRATION-PNG-IMAGE', unit, (i + 1) * VIDEO_MS);
      });
    }),
    'scheduleLoading_lessonEnter',
  );
}
