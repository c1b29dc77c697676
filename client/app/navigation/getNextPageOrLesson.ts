/*
 * Decides what the app shows next from a context and `gState`, and leaves the move itself to the
 * caller. `decide` asks an override first, then the onboarding, and last the table of situations,
 * whose rows either name a page or call a function that weighs the state. The answer passes
 * through one more hook before it is returned. Ask before `gState.activePage` changes, because
 * many rows are bound to the page being left.
 */
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { trackObj } from '@/core/trackObj';
import { getIfToAskForNotifications } from '@/course/getIfToAskForNotifications';
import { getNextLesson } from '@/course/getNextLesson';
import type { Lesson } from '@/course/Lesson';
import { isPhoneApp, isWebBuild } from '@/platform/os';
import { getClassroomPage } from './getFirstPageFromUrl';
import { getNextPageInOnboarding } from './getNextPageInOnboarding';
import { getPageOfLink } from './getPageOfLink';
import { getPageHistoryLength, whichPageCameLast } from './pageHistory';
import { isStreakMilestoneReached } from './streakMilestone';

/**
 * Stands among the page names but is none: `goFurther` turns it into `goPreviousPage` and must
 * compare it before it treats a string as a page.
 */
export const GO_PREVIOUS_PAGE = 'GO_PREVIOUS_PAGE';

/** A page name, a lesson to enter, or `GO_PREVIOUS_PAGE`. */
export type NextPageOrLesson = string | Lesson | null | undefined;

/**
 * Without `on` a situation counts on whatever page is open. With it, `next` runs only after the
 * page has been checked, so it may rely on that page.
 */
interface Situation {
  /** The page on which alone it can arise, and the error when it is another one. */
  on?: [page: string, error: string];
  next: (lesson?: Lesson) => NextPageOrLesson;
}

/**
 * A lesson that was put off for a prompt goes first. It is only read here, not cleared.
 */
const lessonOrHome = () => gState.lessonUserStartedEntering ?? 'HomePage';
/**
 * The award goes before the waiting lesson, which isn't lost: leaving `StreakAchievementPage` asks
 * `lessonOrHome` again.
 */
const awardOrLesson = () => (isStreakMilestoneReached() ? 'StreakAchievementPage' : lessonOrHome());
const camePastWelcomePage = () => whichPageCameLast('WelcomePage', 'HomePage') === true;
/**
 * An empty `activePage` means that the app has just started, so a page already open rules the
 * question out.
 */
const asksAtStart = () => !gState.activePage && getIfToAskForNotifications();

/** Where the app goes next, by what just happened. */
const situations: Record<string, Situation> = {
  // The onboarding has its own order and is asked first; these count when it is over.
  'Onboarding-flow continue': { next: () => 'HomePage' },
  'Skip lesson': { on: ['LessonPage', '25f66643da'], next: () => 'HomePage' },

  'Continue from WelcomePage': { on: ['WelcomePage', 'f8619c498c'], next: () => 'HomePage' },
  'First page non-authenticated user': { next: firstPageOfGuest },
  'First page authenticated user': { next: firstPageOfUser },

  'Enter lesson': { next: beforeLesson },
  'Exit from lesson': {
    on: ['LessonPage', 'c3c89a337b'],
    // The order matters: a history of `WelcomePage`, `LessonPage` has two entries, yet leads home
    // and not back to the welcome. `HomePage`, `LessonPage` gives `GO_PREVIOUS_PAGE`, and
    // `LessonPage` alone gives `HomePage`.
    next: () => {
      if (gState.streakWasJustExtended) return 'StreakWasExtendedPage';
      if (camePastWelcomePage()) return 'HomePage';
      return getPageHistoryLength() > 1 ? GO_PREVIOUS_PAGE : 'HomePage';
    },
  },
  'Exit from FinishedLessonPage': {
    on: ['FinishedLessonPage', 'ec6507169d'],
    // The streak page wins over the question about notifications when both would be due.
    next: () => {
      if (gState.streakWasJustExtended) return 'StreakWasExtendedPage';
      return getIfToAskForNotifications() ? 'AskNotificationsPage' : 'HomePage';
    },
  },

  'Continue from StreakWasExtendedPage': { on: ['StreakWasExtendedPage', '960bcba'], next: awardOrLesson },
  'Continue from StreakExplanationPage': { on: ['StreakExplanationPage', '037323223b'], next: awardOrLesson },
  'Continue from StreakAchievementPage': { on: ['StreakAchievementPage', '7081d2275e'], next: lessonOrHome },
  'Continue from StreakAcievementExplanationPage': {
    on: ['StreakAcievementExplanationPage', '8d7e92a607'],
    next: lessonOrHome,
  },
  'Continue from ThankYouForSharingPage': { on: ['ThankYouForSharingPage', 'ad922159ef'], next: lessonOrHome },
  'Continue from AskNotificationsPage': { on: ['AskNotificationsPage', '3b2908dd82'], next: lessonOrHome },
  'Continue from SuccessfullyCreatedUserPage': {
    on: ['SuccessfullyCreatedUserPage', 'fe9d7dde91'],
    next: () => (getIfToAskForNotifications() ? 'AskNotificationsPage' : 'HomePage'),
  },
  'Continue from LetsAuthenticatePageWithLaterOption': {
    on: ['LetsAuthenticatePageWithLaterOption', '9a10924589'],
    // Unlike `lessonOrHome` this has no fallback: the prompt stands before a lesson, so without
    // one it throws.
    next: () => {
      if (!gState.lessonUserStartedEntering) throw new Error('ed9c2579e4');
      return gState.lessonUserStartedEntering;
    },
  },
};

/**
 * Throws for an unknown context, a wrong page or a lesson that can't be entered; `goFurther`
 * catches that and goes home. The `finally` keeps `IN` and `OUT` paired even then.
 */
export function getNextPageOrLesson(context: string, lesson?: Lesson): NextPageOrLesson {
  trackObj.IN('getNextPageOrLesson');
  try {
    const answer = decide(context, lesson);
    // The hook sees the finished answer and may replace it. A falsy result keeps the answer, so it
    // can't be blanked this way.
    const next = doEval<NextPageOrLesson>('getNextPageOrLesson', { rVal: answer, context, lesson }) || answer;
    // An empty answer is reported but still returned. `goFurther` throws on it.
    if (!next) {
      console.warn('No next page', context, lesson?.id);
      report('getNextPageOrLesson', 'No return value');
    }
    return next;
  } finally {
    trackObj.OUT('getNextPageOrLesson');
  }
}

function decide(context: string, lesson?: Lesson): NextPageOrLesson {
  // Comes before every check below, so it also works for a context that the table doesn't have or
  // on another page.
  const overwrite = doEval<NextPageOrLesson>('getNextPageOrLesson: overwrite', { context, lesson });
  if (overwrite) return overwrite;
  // Entering a lesson is left out so that `beforeLesson` can check it during the onboarding as
  // well. Outside the flow and at its end the result is falsy, and the table decides.
  const inOnboarding = context !== 'Enter lesson' && getNextPageInOnboarding();
  if (inOnboarding) return inOnboarding;

  // Looks at own keys only. A plain lookup of `constructor` would find the inherited function and
  // take it for a situation.
  const situation = Object.hasOwn(situations, context) ? situations[context]! : undefined;
  if (!situation) throw new Error(`${context} not supported on getNextPage`);
  const { on, next } = situation;
  // The message joins the code of the row and the page found: "Exit from lesson" on `HomePage`
  // gives `c3c89a337b HomePage`.
  if (on && on[0] !== gState.activePage) throw new Error(`${on[1]} ${gState.activePage}`);
  return next(lesson);
}

/**
 * The first match wins, so a link goes before the other starting pages. A token that is there
 * after all only causes a warning, whereas `firstPageOfUser` throws without one.
 */
function firstPageOfGuest(): NextPageOrLesson {
  if (gState.authToken) console.warn('899ca1d482');
  // Asked once and kept, because the call does more than read: when a link leads nowhere it may
  // report that, and it drops `lessonId` from the page parameters.
  const pageOfLink = getPageOfLink();
  if (pageOfLink) return pageOfLink;
  if (settings.isSchoolVersion) return 'ClassroomIntroPage';
  if (isDevMode && settings.initialDevPage) return settings.initialDevPage;
  // Who opens the web app for the first time is learning before anything is asked. After a log-out a page is open.
  if (isWebBuild && !gState.activePage && getSecondsSinceFirstAppVisit() < 3) return getNextLesson();
  if (isPhoneApp && !gState.hasFinishedWelcomePage && !gState.authToken) return 'WelcomePage';
  return asksAtStart() ? 'AskNotificationsPage' : 'HomePage';
}

/**
 * What the user was on the way to before signing in goes first, then the classroom flow, and only
 * then the link.
 */
function firstPageOfUser(): NextPageOrLesson {
  if (!gState.authToken) throw new Error('4420d64b1c');
  // Isn't cleared here: `goFurther` compares its answer with this field and empties it afterwards.
  if (gState.pageToGoToWhenInited) return gState.pageToGoToWhenInited;
  if (gState.clickedNextClassroomFlow) return getClassroomPage();
  const pageOfLink = getPageOfLink();
  if (pageOfLink) return pageOfLink;
  if (isDevMode && settings.initialDevPage) return settings.initialDevPage;
  if (whichPageCameLast('RegisterPage', 'LogInPage')) return 'SuccessfullyCreatedUserPage';
  return asksAtStart() ? 'AskNotificationsPage' : 'HomePage';
}

const entryPages = new Set(['LessonPage', 'FinishedLessonPage', 'ModulePage', 'HomePage']);

/**
 * Refusals come first, then the login that a module demands, then the prompts that can be put off.
 * That login is checked before `entryPages`, so it holds even for someone who continues from a
 * prompt.
 */
function beforeLesson(lesson?: Lesson): NextPageOrLesson {
  if (!lesson) throw new Error('b3108a219c');
  // A lesson that isn't available still opens when the link named it, that is, when
  // `firstPageParam` equals its id.
  if (lesson.getIfNotAvailable() && lesson.id !== gState.firstPageParam) throw new Error(`e3908636b8, ${lesson.id}`);
  // Also true for anyone signed in, so below it means that no login needs to be asked for.
  const mayLearnAsGuest = !!gState.authToken || settings.skipAuthRequests;
  if (!mayLearnAsGuest && !settings.disableLogin && getIfModuleRequiresLogin(lesson))
    return 'LetsAuthenticatePageNoLaterOption';
  // Continuing from one of the prompts below must not lead back to it.
  if (!entryPages.has(gState.activePage)) return lesson;
  if (camePastWelcomePage() && getIfToAskForNotifications()) return 'AskNotificationsPage';
  // Guests are asked at every third lesson of a module: index 0, 3 and 6 bring the prompt, 1, 2, 4
  // and 5 open at once.
  return mayLearnAsGuest || lesson.getIndexOfLessonInModule() % 3 !== 0
    ? lesson
    : 'LetsAuthenticatePageWithLaterOption';
}

export const getIfModuleRequiresLogin = (lesson: Lesson): boolean => lesson.getModule().getIfAuthenticationIsRequired();

/**
 * Takes the first entry of the visits as the earliest. A visit 1000 ms ago gives 1. Without stats
 * or a single visit it throws rather than answer with a number.
 */
export function getSecondsSinceFirstAppVisit(): number {
  const firstDay = gState.statsObject?.getDaysUserVisitedApp()[0];
  if (!firstDay) throw new Error('e592cbedff');
  return (Date.now() - +firstDay) / 1000;
}
