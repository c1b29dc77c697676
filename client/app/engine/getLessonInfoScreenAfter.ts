/*
 * Finds the info screen to show at the start of a normal lesson or after one of its signs. The
 * screens are read from the content into two maps, one by lesson and one by sign, and the given
 * place decides which map is asked. Settings can switch off all screens or single ones.
 */
import { isDevMode } from '@/core/isDevMode';
import { prodWrap } from '@/core/prodWrap';
import { settings } from '@/core/settings';
import { createInfoScreen } from '@/course/createInfoScreen';
import { getContentData } from '@/course/getContentData';
import { getLesson } from '@/course/getLesson';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import { perRun } from '@/course/resetCaches';
import type { LessonId, LuId } from '@/curriculum/contentTypes';
import { traced } from './traced';

interface Place {
  lesson: Lesson;
  /** One of the two. */
  luToComeAfter?: LanguageUnit;
  isLessonStart?: boolean;
}

/** The info screens of normal lessons, by the lesson that they open and by the sign that they follow. */
const getInfoScreens = perRun(() => {
  // In both maps a later screen replaces an earlier one with the same key.
  const byLessonId = new Map<LessonId | undefined, LessonInfoScreen>();
  const byLuId = new Map<LuId | undefined, LessonInfoScreen>();
  for (const entry of Object.values(getContentData().normalsInfoScreens ?? {})) {
    // Each entry has a wrap of its own, so an error caught there costs one screen and not the
    // whole maps.
    prodWrap(() => {
      const screen = createInfoScreen(entry);
      const lessonId = screen.getAddTo();
      if (isDevMode && !(lessonId && getLesson(lessonId, true)))
        console.warn(`No lesson ${lessonId} for an info screen`);
      if (screen.getShowOnLessonStart()) byLessonId.set(lessonId, screen);
      else byLuId.set(screen.getLuIdToShowAfter(), screen);
    }, 'getLessonInfoScreenAfter');
  }
  return { byLessonId, byLuId };
});

/** The info screen that belongs to a place in a normal lesson, if there is one. */
export const getLessonInfoScreenAfter = traced(
  'getLessonInfoScreenAfter',
  ({ lesson, luToComeAfter, isLessonStart }: Place) =>
    prodWrap(() => {
      if (settings.skipLessonInfoScreens) return undefined;
      const { byLessonId, byLuId } = getInfoScreens();
      // A given sign takes precedence over isLessonStart. With neither, screen is falsy and the
      // result is undefined.
      const screen = luToComeAfter
        ? byLuId.get(luToComeAfter.getId())
        : isLessonStart && byLessonId.get(lesson.getId());
      if (!screen || settings.lessonInfoScreensToSkip[screen.getId()]) return undefined;
      // The map by sign doesn't know about lessons, so a screen found there may belong to another
      // lesson that has the same sign.
      return screen.getAddTo() === lesson.getId() ? screen : undefined;
    }, 'getLessonInfoScreenAfter'),
);
