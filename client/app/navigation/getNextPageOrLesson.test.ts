/*
 * Checks which page or lesson `getNextPageOrLesson` answers for a context, given the state of the
 * app. Each case writes its fields into `gState`, asks once or twice and compares the answer or
 * the error; nothing is navigated. The streak, the notification question and the next lesson are
 * mocked, while the table of situations, the page history and the onboarding flow run as they are.
 * The cases share `gState`, so it is built anew before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';
import type { Lesson } from '@/course/Lesson';
import { Stats } from '@/records/Stats';
import { getNextPageOrLesson } from './getNextPageOrLesson';
import { registerPages } from './pageRegistry';

/**
 * Vitest moves `vi.mock` above the imports. The two functions its factories name must therefore be
 * hoisted as well, or they wouldn't exist yet when a factory runs.
 */
const { asksForNotifications, streak } = vi.hoisted(() => ({
  asksForNotifications: vi.fn(() => false),
  streak: vi.fn(() => 1),
}));
vi.mock('@/course/getIfToAskForNotifications', () => ({ getIfToAskForNotifications: asksForNotifications }));
vi.mock('@/course/getStreakCount', () => ({ getStreakCount: streak }));

/**
 * Has only what `beforeLesson` asks of a lesson. The default index 1 isn't divisible by 3, so such
 * a lesson opens for a guest without the login prompt.
 */
const lesson = (id: string, index = 1, needsLogin = false) =>
  ({
    id,
    getIfNotAvailable: () => id === 'hidden',
    getIndexOfLessonInModule: () => index,
    getModule: () => ({ getIfAuthenticationIsRequired: () => needsLogin }),
  }) as unknown as Lesson;
/**
 * One shared object, because `toBe` compares by identity: the very lesson handed in must come out.
 */
const kept = lesson('kept');
// A plain string will do, since the answer is passed on without a look inside.
vi.mock('@/course/getNextLesson', () => ({ getNextLesson: () => 'the next lesson' }));
/**
 * Sets the first visit `ms` before now. With 1000 it was one second ago, under the limit of 3 in
 * `firstPageOfGuest`; with 9000 it is over.
 */
const visitedSince = (ms: number) => {
  const stats = new Stats();
  stats.getDaysUserVisitedApp = () => [new Date(Date.now() - ms)];
  return stats;
};

registerPages({ Home: { HomePage: () => Promise.reject() } });
// Mocked return values outlast a case too, so they go back to "don't ask" and a streak of 1.
beforeEach(() => {
  Object.assign(gState, new State());
  asksForNotifications.mockReturnValue(false);
  streak.mockReturnValue(1);
});

// Columns are the context, the state that differs from the default, the lesson to enter and the
// expected answer. Contexts repeat where a single field tips the decision, such as one more page
// in the history.
test.each<[string, Partial<typeof gState>, Lesson | undefined, unknown]>([
  ['Exit from lesson', { activePage: 'LessonPage', pageHistory: ['LessonPage'] }, undefined, 'HomePage'],
  [
    'Exit from lesson',
    { activePage: 'LessonPage', pageHistory: ['HomePage', 'LessonPage'] },
    undefined,
    'GO_PREVIOUS_PAGE',
  ],
  ['Exit from lesson', { activePage: 'LessonPage', pageHistory: ['WelcomePage', 'LessonPage'] }, undefined, 'HomePage'],
  ['Exit from lesson', { activePage: 'LessonPage', streakWasJustExtended: true }, undefined, 'StreakWasExtendedPage'],
  ['Exit from FinishedLessonPage', { activePage: 'FinishedLessonPage' }, undefined, 'HomePage'],
  ['Skip lesson', { activePage: 'LessonPage' }, undefined, 'HomePage'],
  ['Onboarding-flow continue', {}, undefined, 'HomePage'],
  ['Continue from WelcomePage', { activePage: 'WelcomePage' }, undefined, 'HomePage'],
  ['Continue from SuccessfullyCreatedUserPage', { activePage: 'SuccessfullyCreatedUserPage' }, undefined, 'HomePage'],
  ['First page non-authenticated user', { statsObject: visitedSince(1000) }, undefined, 'the next lesson'],
  ['First page non-authenticated user', { statsObject: visitedSince(9000) }, undefined, 'HomePage'],
  [
    'First page non-authenticated user',
    { statsObject: visitedSince(1000), activePage: 'WelcomePage' },
    undefined,
    'HomePage',
  ],
  [
    'First page authenticated user',
    { authToken: 't', activePage: 'X', pageToGoToWhenInited: 'JoinClassroomPage' },
    undefined,
    'JoinClassroomPage',
  ],
  ['First page authenticated user', { authToken: 't', activePage: 'X' }, undefined, 'HomePage'],
  ['Enter lesson', { activePage: 'HomePage' }, lesson('a', 0), 'LetsAuthenticatePageWithLaterOption'],
  ['Enter lesson', { activePage: 'HomePage' }, lesson('a', 3, true), 'LetsAuthenticatePageNoLaterOption'],
  ['Enter lesson', { activePage: 'HomePage', authToken: 't' }, kept, kept],
  ['Enter lesson', { activePage: 'HomePage' }, kept, kept],
  ['Enter lesson', { activePage: 'LetsAuthenticatePageWithLaterOption' }, kept, kept],
])('%s with %j', (context, state, entered, next) => {
  Object.assign(gState, state);
  expect(getNextPageOrLesson(context, entered)).toBe(next);
});

// Runs each page twice, first with no lesson waiting and then with one. `null` marks the page that
// has no fallback and throws instead.
test.each([
  ['StreakWasExtendedPage', 'HomePage'],
  ['StreakExplanationPage', 'HomePage'],
  ['StreakAchievementPage', 'HomePage'],
  ['StreakAcievementExplanationPage', 'HomePage'],
  ['ThankYouForSharingPage', 'HomePage'],
  ['AskNotificationsPage', 'HomePage'],
  ['LetsAuthenticatePageWithLaterOption', null],
])('%s leads on to the lesson that waits, else to %s', (page, instead) => {
  gState.activePage = page;
  const goOn = () => getNextPageOrLesson(`Continue from ${page}`);
  if (instead) expect(goOn()).toBe(instead);
  else expect(goOn).toThrow('ed9c2579e4');
  // Set after the first answer, so the same page now has to prefer the lesson over home.
  gState.lessonUserStartedEntering = kept;
  expect(goOn()).toBe(kept);
});

// `constructor` is a name that every plain object inherits; it must fail like an unknown context.
// The other rows cover a wrong page, no lesson and a lesson that isn't available.
test.each([
  ['No such context', {}, undefined, /No such context not supported/],
  ['constructor', {}, undefined, /constructor not supported/],
  ['Exit from lesson', { activePage: 'HomePage' }, undefined, /c3c89a337b/],
  ['Enter lesson', {}, undefined, /b3108a219c/],
  ['Enter lesson', {}, lesson('hidden'), /e3908636b8, hidden/],
])('%s fails', (context, state, entered, error) => {
  Object.assign(gState, state);
  expect(() => getNextPageOrLesson(context, entered)).toThrow(error);
});

test('a hidden lesson opens by its own link', () => {
  const hidden = lesson('hidden');
  gState.firstPageParam = 'hidden';
  expect(getNextPageOrLesson('Enter lesson', hidden)).toBe(hidden);
});

// Only the streak count changes between the two calls. With no lesson waiting, the answer at 15
// falls through to home.
test('an award follows at 14 days, not at 15', () => {
  gState.activePage = 'StreakWasExtendedPage';
  streak.mockReturnValue(14);
  expect(getNextPageOrLesson('Continue from StreakWasExtendedPage')).toBe('StreakAchievementPage');
  streak.mockReturnValue(15);
  expect(getNextPageOrLesson('Continue from StreakWasExtendedPage')).toBe('HomePage');
});

// By the table "Skip lesson" would lead to `HomePage`. Here `AskWhyHerePage` comes out, which
// shows that the flow is asked before the table.
test('the onboarding has its own order', () => {
  Object.assign(gState, { isInOnboarding: true, activePage: 'LessonPage' });
  expect(getNextPageOrLesson('Skip lesson')).toBe('AskWhyHerePage');
  gState.activePage = 'WithNMinutesADayPage';
  expect(getNextPageOrLesson('Onboarding-flow continue')).toBe('WelcomeEmailPage');
  gState.activePage = 'WelcomeNamePage';
  expect(getNextPageOrLesson('Onboarding-flow continue')).toBe('HomePage');
});
