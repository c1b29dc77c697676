/*
 * Carries out what `getNextPageOrLesson` decides: it goes to a page, goes back or enters a lesson.
 * Whatever fails on the way is reported and ends on the home page. Other code can reach the same
 * function through `registry` under two names.
 */
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import type { Lesson } from '@/course/Lesson';
import { restoreSavedSlug } from './getFirstPageFromUrl';
import { GO_PREVIOUS_PAGE, getNextPageOrLesson } from './getNextPageOrLesson';
import { goPage } from './goPage';
import { goPreviousPage } from './goPreviousPage';

declare module '@/core/registry' {
  interface Registry {
    goFurther: typeof goFurther;
    goToNextPageOrLesson: typeof goFurther;
  }
}

/** Shown to signed-in users only; a guest signs in first and then gets there. */
const pagesThatNeedLogin = new Set(['JoinClassroomPage']);

/** Moves on from a situation, named by its context, to wherever the learner goes next. */
export function goFurther(context: string, lesson?: Lesson): void {
  prodWrap(
    () => {
      trackObj.IN('goFurther');
      try {
        moveOn(context, lesson);
      } finally {
        trackObj.OUT('goFurther');
      }
    },
    (error) => {
      // `filter` drops a missing lesson id, so the report reads "goFurther Enter lesson" without a
      // trailing gap.
      report(['goFurther', context, lesson?.id].filter(Boolean).join(' '), error);
      goPage('HomePage');
    },
  );
}
registry.goFurther = goFurther;
registry.goToNextPageOrLesson = goFurther;

function moveOn(context: string, lesson?: Lesson): void {
  const next = getNextPageOrLesson(context, lesson);
  // The page is kept before the sign-in starts, since `firstPageOfUser` reads it afterwards to
  // lead there.
  if (!gState.authToken && typeof next === 'string' && pagesThatNeedLogin.has(next)) {
    gState.pageToGoToWhenInited = next;
    registry.startAuthProcess!();
    return;
  }
  // The kept page has been reached, so it is cleared; otherwise each later "First page
  // authenticated user" would lead there again.
  if (gState.authToken && next && next === gState.pageToGoToWhenInited) {
    gState.pageToGoToWhenInited = '';
    restoreSavedSlug();
  }
  // Lands in the error handler above and so leads home.
  if (!next) throw new Error(`!pageOrLesson ${context}`);
  trackObj.KEY(typeof next === 'string' ? next : 'lesson');
  if (next === GO_PREVIOUS_PAGE) goPreviousPage();
  else if (typeof next === 'string') goPage(next);
  else registry.enterLesson!(next);
}
