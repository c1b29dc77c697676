/*
 * Checks which pages follow a finished lesson by running the real sendPlaceFinishedLesson and
 * FlowPlan against stubbed registry functions and sample content. Stubs, content, progress and
 * notification answers are set again before each test, and gState carries the active plan and page
 * between the code and the checks. Most tests go through the finish helper, which plays a lesson's
 * end and then runs the LessonPage step itself, so that planned pages and entered lesson can be
 * compared. The last two tests use FlowPlan and getIfToAskForNotifications directly.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { ContentData, ModuleEntry } from '@/curriculum/contentTypes';
import { FlowPlan } from './FlowPlan';
import { getCourse } from './getCourse';
import { getIfToAskForNotifications } from './getIfToAskForNotifications';
import { getLesson } from './getLesson';
import { sendPlaceFinishedLesson } from './sendPlaceFinishedLesson';
import { holdProgress } from './testing/holdProgress';
import { holdContent, sampleContent } from './testing/sampleContent';

// Vitest lifts this above the imports, so platformOverride is already on globalThis when the
// imported modules are evaluated.
vi.hoisted(() => Object.assign(globalThis, { platformOverride: { os: 'android' } }));

const enterLesson = vi.fn();
/**
 * A copy, since tests overwrite the fields of abParams.lessonEnter in place and afterEach writes
 * these values back.
 */
const defaults = { ...abParams.lessonEnter };

beforeEach(() => {
  enterLesson.mockClear();
  Object.assign(registry, {
    registerFinishActiveLesson: vi.fn(),
    enterLesson,
    getPageSource: () => Promise.resolve(),
    // Meets the welcome-page condition in planPages, so the notification answers and onboarding
    // alone decide about AskNotificationsPage.
    whichPageCameLast: () => true,
    trimPageHistoryBackTo: vi.fn(),
    // Telling the active plan about the page change matters as much as setting the page: this is
    // how a plan learns that it was left and must retire.
    goPage: (page: string) => {
      gState.activePage = page;
      gState.activeFlowPlan?.updateOnPageChange(page);
    },
  });
  holdContent();
  holdProgress([]);
  // Keeps AskNotificationsPage out of the plans unless a test asks for it with false.
  allowReminders(true);
});
afterEach(() => {
  Object.assign(abParams.lessonEnter, defaults);
});

/**
 * Replaces the whole app instance. The answers in more are spread last and so win over the
 * defaults, which describe a learner who was checked but has said neither yes nor not now.
 */
function allowReminders(isAllowed: boolean, more = {}): void {
  gState.appInstance = {
    getIfNotificationsArePresumedAllowed: () => isAllowed,
    getLastNotificationPermissionCheck: () => new Date(),
    getIfUserHasSaidYesToNotifications: () => false,
    getIfUserHasSaidNotNowToNotifications: () => false,
    ...more,
  } as never;
}

/** Finishes a lesson; gives the pages of the plan and the lesson that its end leads to. */
function finish(lessonId: string, state: Partial<typeof gState> = {}): { pages: string; next?: string } {
  // When prepare gives undefined, the default empty state applies and only the active lesson is
  // set.
  Object.assign(gState, { activeLesson: getLesson(lessonId) }, state);
  sendPlaceFinishedLesson();
  // A plan that has already retired is no longer active, so the latest retired one is taken
  // instead.
  const plan = gState.activeFlowPlan ?? gState.nonActiveFlowPlans!.at(-1)!;
  // Runs the step without paging up to it. Plans that end on ModulePage or HomePage have no such
  // function, and next then stays undefined unless an earlier finish in the same test entered a
  // lesson.
  plan.funByPage.LessonPage?.();
  return { pages: plan.pageArr.join(' '), next: enterLesson.mock.lastCall?.[0].id };
}

// The third column is a function because it must run inside the test, after beforeEach; otherwise
// the progress or reminders it sets would be overwritten. Its void turns a call made for its
// effect into an undefined state.
test.each<[string, string, () => Partial<typeof gState> | undefined, string]>([
  ['the next lesson', 'NORMAL_Things', () => undefined, 'FinishedLessonPage LessonPage'],
  [
    'a longer streak',
    'NORMAL_Things',
    () => ({ streakWasJustExtended: true }),
    'StreakWasExtendedPage FinishedLessonPage LessonPage',
  ],
  ['a new module', 'CONVO_First', () => undefined, 'FinishedLessonPage NewModulePage LessonPage'],
  ['a new module while onboarding', 'CONVO_First', () => ({ isInOnboarding: true }), 'FinishedLessonPage LessonPage'],
  ['a module begun before', 'CONVO_First', () => void holdProgress(['STATICS_Mixed']), 'FinishedLessonPage LessonPage'],
  [
    'reminders',
    'NORMAL_Things',
    () => void allowReminders(false),
    'AskNotificationsPage FinishedLessonPage LessonPage',
  ],
])('the pages after a lesson: %s', (_, lessonId, prepare, pages) => {
  expect(finish(lessonId, prepare())).toMatchObject({ pages });
  expect(gState.activePage).toBe(pages.split(' ')[0]);
});

test('at the end of the course the module page follows, and the way back leads home', () => {
  holdProgress(
    getCourse()
      .getLessons()
      .map((lesson) => lesson.id),
  );
  // Without a next lesson the direct way to a lesson is closed, so the plan falls through to
  // ModulePage.
  expect(finish('STATICS_Mixed')).toEqual({ pages: 'FinishedLessonPage ModulePage', next: undefined });
  // Runs the ModulePage function and reaches the last page, which also retires the plan. No module
  // follows, so activeModule becomes null and only lastActiveModule still names the finished one.
  gState.activeFlowPlan!.goNextPage();
  expect(gState).toMatchObject({ activePage: 'ModulePage', activeModule: null, activeFlowPlan: null });
  expect(gState.lastActiveModule).toBe(getLesson('STATICS_Mixed')!.getModule());
  expect(registry.trimPageHistoryBackTo).toHaveBeenCalledWith('HomePage');
});

// The columns are skipModulePage, directLessonToLesson and the pages. The direct way wins when
// both are true; skipModulePage counts only without it.
test.each([
  [true, true, 'FinishedLessonPage LessonPage'],
  [true, false, 'FinishedLessonPage HomePage'],
  [false, false, 'FinishedLessonPage ModulePage'],
])('without the module page: %s, straight to the next lesson: %s', (skipModulePage, directLessonToLesson, pages) => {
  Object.assign(abParams.lessonEnter, { skipModulePage, directLessonToLesson });
  expect(finish('NORMAL_Things').pages).toBe(pages);
});

// NORMAL_Things stands in First and Third, so its successor is CHAT_First or NORMAL_Letters,
// depending on gState.activeModule.
test('a lesson in two modules goes on in the module that the learner came from', () => {
  const entry = (...lessonIds: string[]): ModuleEntry => ({ title: 'M', mustAuthenticate: true, lessonIds });
  const modules: ContentData['modules'] = {
    First: entry('NORMAL_Things', 'CHAT_First'),
    Second: entry('CONVO_First'),
    Third: entry('NORMAL_Things', 'NORMAL_Letters'),
  };
  holdContent({ ...sampleContent, modules });
  holdProgress([]);
  allowReminders(true);
  const comingFrom = (moduleId: string) => ({ activeModule: getCourse().getModule(moduleId) });
  expect(finish('NORMAL_Things').next).toBe('CHAT_First');
  expect(finish('NORMAL_Things', comingFrom('First')).next).toBe('CHAT_First');
  expect(finish('NORMAL_Things', comingFrom('Third')).next).toBe('NORMAL_Letters');
  // By Continue, over the border between the two
  expect(finish('NORMAL_Things', comingFrom('Second')).next).toBe('NORMAL_Letters');
});

test('a plan goes on from page to page, though none can be loaded ahead, and retires outside its pages', () => {
  registry.getPageSource = () => Promise.reject(new Error('Offline'));
  const plan = new FlowPlan();
  for (const page of ['A', 'B', 'C']) plan.addToPlan(page);
  // A page that may come up during the plan without being one of its steps: opening it keeps the
  // plan active, but there is no next page from there until the learner is back on A.
  plan.addMaybeAlso('Popup');
  gState.activeFlowPlan = plan;
  plan.goFirstPage();
  registry.goPage!('Popup' as string);
  expect(plan.getNextPage()).toBeUndefined();
  registry.goPage!('A' as string);
  plan.goNextPage();
  expect(gState).toMatchObject({ activePage: 'B', activeFlowPlan: plan });
  registry.goPage!('HomePage');
  expect(gState).toMatchObject({ activeFlowPlan: null, nonActiveFlowPlans: [plan] });
  expect(() => plan.addToPlan('D', () => {}, 'GO' as never)).toThrow('ed9ac26');
});

// Reminders are not allowed in any row, so the answers alone decide. Without a recorded permission
// check the learner is not asked.
test.each([
  ['never asked', {}, true],
  ['said yes', { getIfUserHasSaidYesToNotifications: () => true }, false],
  ['said not now', { getIfUserHasSaidNotNowToNotifications: () => true }, false],
  ['status never read', { getLastNotificationPermissionCheck: () => undefined }, false],
])('asking for reminders: %s', (_, answers, expected) => {
  allowReminders(false, answers);
  expect(getIfToAskForNotifications()).toBe(expected);
});
