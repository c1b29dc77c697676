/*
 * Checks how moving, going back, page loading, hooks, follow-up work and opened links behave
 * together. Most tests drive the real functions through visit or goPage and then read gState,
 * which is reset before each test. Time is faked, so the delay after a page is drawn passes only
 * when a test advances it. No page host runs here: a test that needs a page on screen calls
 * pageWasDrawn and sets the active settings itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { State } from '@/core/defaultState';
import { doEval } from '@/core/doEval';
import { addArgs, addEvals } from '@/core/evalsObj';
import { gState } from '@/core/gState';
import { subscribe, unsubscribe } from '@/core/notify';
import { Stats } from '@/records/Stats';
import { getFirstPageFromUrl } from './getFirstPageFromUrl';
import { goPage } from './goPage';
import { goBackToPage, goPreviousPage } from './goPreviousPage';
import { openedUrl } from './openedUrl';
import { PageLoader } from './PageLoader';
import { PageSettings } from './PageSettings';
import { pageWasDrawn } from './pageChangeFollowUp';
import { whichPageCameLast } from './pageHistory';
import { getPageCategory, pageSources, registerPages } from './pageRegistry';

/**
 * Loaded pages are compared by identity only, so an empty class is enough.
 */
class HomePage {}
const load = async () => ({ default: HomePage as never });
// Registered once for the whole run, since the page list lives outside gState and beforeEach
// doesn't touch it. The category isn't one of those hidden from ordinary users, so these names can
// be found without a developer account.
registerPages({ 'Home-page': { HomePage: load, SlowPage: load, LatePage: load, OldPage: load } });

// The state is written into the existing gState, because the modules under test hold that same
// object. Object.assign changes only the keys it is given, so the two page params are cleared by
// name.
beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(gState, new State(), { activePageParams: undefined, firstPageParam: undefined });
});

const visit = (...pages: string[]) => pages.forEach(goPage);

// Three calls give two notices and two history entries, as the second ProfilePage is already
// showing. The listener is removed at the end because resetting gState doesn't end a subscription.
test('moving publishes once, and not for the page already shown', () => {
  const listener = vi.fn();
  subscribe('Page was changed', listener);
  visit('HomePage', 'ProfilePage', 'ProfilePage');
  expect(listener).toHaveBeenCalledTimes(2);
  expect(gState.pageHistory).toEqual(['HomePage', 'ProfilePage']);
  unsubscribe('Page was changed', listener);
});

// Each row holds a title, the pages visited in order, state to lay over gState, the arguments for
// goPreviousPage and the page expected. Some rows are pairs that differ in one thing: the same
// log-in path ends on HomePage with an authToken and on AuthCodePage without one. Likewise, naming
// ModulePage skips it for that call, and the next row repeats the history without the name to show
// that it wasn't remembered.
test.each<[string, string[], Partial<typeof gState>, Parameters<typeof goPreviousPage>, string]>([
  ['the first page', ['ProfilePage'], {}, [], 'HomePage'],
  ['a finished lesson', ['HomePage', 'ModulePage', 'LessonPage', 'FinishedLessonPage'], {}, [], 'ModulePage'],
  ['a lesson that another page has ended', ['HomePage', 'LessonPage', 'ProfilePage'], {}, [], 'HomePage'],
  ['cards that another page has ended', ['HomePage', 'RepetitionWithCardsPage', 'BrowsePage'], {}, [], 'HomePage'],
  ['a finished quiz', ['HomePage', 'RepetitionWithTasksPage', 'FinishedRepetitionPage'], {}, [], 'HomePage'],
  ['log-in, signed in', ['HomePage', 'LogInPage', 'AuthCodePage', 'ProfilePage'], { authToken: 't' }, [], 'HomePage'],
  ['log-in, as a guest', ['HomePage', 'LogInPage', 'AuthCodePage', 'ProfilePage'], {}, [], 'AuthCodePage'],
  [
    'log-in with a new address',
    ['ProfilePage', 'LogInPage', 'GiveNamePage', 'HomePage'],
    { authToken: 't' },
    [],
    'ProfilePage',
  ],
  ['answered questions', ['ModulePage', 'AskNotificationsPage', 'LessonPage'], {}, [], 'ModulePage'],
  ['a new profile', ['ProfilePage', 'WelcomeEmailPage', 'WelcomeNamePage', 'HomePage'], {}, [], 'ProfilePage'],
  [
    'one question to the one before',
    ['ProfilePage', 'WelcomeEmailPage', 'WelcomeNamePage'],
    {},
    [],
    'WelcomeEmailPage',
  ],
  ['nothing to the welcome', ['ProfilePage', 'WelcomePage', 'LogInPage'], { isInOnboarding: false }, [], 'WelcomePage'],
  ['pages named', ['HomePage', 'ModulePage', 'CollectionPage'], {}, ['ModulePage'], 'HomePage'],
  ['pages named once only', ['HomePage', 'ModulePage', 'CollectionPage'], {}, [], 'ModulePage'],
  ['up to a stop', ['HomePage', 'NewModulePage', 'ProfilePage'], {}, [[], 'NewModulePage'], 'NewModulePage'],
  [
    'a finished lesson, out of which the app was opened',
    ['LessonPage', 'StreakWasExtendedPage'],
    { lessonWasJustFinished: true },
    [],
    'HomePage',
  ],
  [
    'practice that had too few signs',
    ['ProfilePage', 'ChooseRepetitionTypePage', 'YouHaventLearnedEnoughToRepeatPage'],
    {},
    [],
    'ProfilePage',
  ],
  [
    'the page left itself',
    ['ModulePage', 'ProfilePage', 'LogInPage', 'ProfilePage'],
    { authToken: 't' },
    [],
    'ModulePage',
  ],
])('going back over %s', (_, pages, state, args, expected) => {
  // The row's state comes after the visits, so it wins over anything the moves have set.
  visit(...pages);
  Object.assign(gState, state);
  goPreviousPage(...args);
  expect(gState.activePage).toBe(expected);
  // The page arrived at must also be the newest in the history, or the next step back would start
  // from the wrong place.
  expect(gState.pageHistory.at(-1)).toBe(expected);
});

// The last row already stands on HomePage, yet going back must still drop the lessons behind it.
// The second step back then finds nothing left and must change neither page nor history.
test.each<[string, string[]]>([
  ['the first page', ['CollectionPage']],
  ['a lesson after the first one', ['LessonPage', 'FinishedLessonPage', 'LessonPage']],
  ['lessons that were left', ['LessonPage', 'FinishedLessonPage', 'HomePage', 'LessonPage', 'HomePage']],
])('who goes back home from %s stays there', (_, pages) => {
  visit(...pages);
  Object.assign(gState, { activeLesson: {} });
  goPreviousPage();
  expect(gState.pageHistory).toEqual(['HomePage']);
  goPreviousPage();
  expect(gState).toMatchObject({ activePage: 'HomePage', pageHistory: ['HomePage'] });
});

// Of several names the most recently visited wins, so ModulePage is chosen though HomePage is
// named first, and LessonPage is cut off. A page never visited makes goBackToPage return false,
// and whichPageCameLast gives undefined only when both are absent.
test('jumping back and comparing visits', () => {
  visit('HomePage', 'ModulePage', 'LessonPage');
  expect(goBackToPage('WelcomePage')).toBe(false);
  expect(goBackToPage('HomePage', 'ModulePage')).toBe(true);
  expect(gState.pageHistory).toEqual(['HomePage', 'ModulePage']);
  expect(whichPageCameLast('WelcomePage', 'HomePage')).toBe(false);
  expect(whichPageCameLast('WelcomePage', 'LogInPage')).toBeUndefined();
});

// One step back skips both pages that belong to making a profile and switches the onboarding off
// again.
test('the way to a profile belongs to the onboarding, until the learner turns back', () => {
  visit('ModulePage', 'LetsAuthenticatePageWithLaterOption', 'WelcomeEmailPage');
  expect(gState.isInOnboarding).toBe(true);
  goPreviousPage();
  expect([gState.activePage, gState.isInOnboarding]).toEqual(['ModulePage', false]);
});

// 'constructor' is in the list because every ordinary object inherits that key. The page record
// has no prototype, so the name must fail like an unknown one, with the spelling that was asked
// for in the message.
test('pages load by any spelling of their name; others fail', async () => {
  await expect(PageLoader.loadPage('slowpage')).resolves.toBe(HomePage);
  // Having loaded the page through loadPage doesn't make getPage return it.
  expect(PageLoader.getPage('SlowPage')).toBeUndefined();
  for (const name of ['NoSuchPage', 'constructor'])
    await expect(PageLoader.loadPage(name)).rejects.toThrow(`Didn't find source for ${name}`);
  expect(getPageCategory('HomePage')).toBe('Home-page');
});

// The hook changes the shared record in place, and the loader is looked up at the time of the
// call, so both names give the new class. NewPage has no category, because only registerPages
// assigns one. OldPage stays replaced for the tests that follow.
test('hook code adds a page and replaces one', async () => {
  class NewPage {}
  addArgs({ pageSources, load: async () => ({ default: NewPage }) });
  addEvals({
    'Overwrite: pageSources': '({ pageSources, load }) => Object.assign(pageSources, { NewPage: load, OldPage: load })',
  });
  doEval('Overwrite: pageSources');
  for (const name of ['NewPage', 'OldPage']) await expect(PageLoader.loadPage(name)).resolves.toBe(NewPage);
  expect(getPageCategory('NewPage')).toBeUndefined();
});

// HomePage is drawn and finished first, and the mock is cleared so that its own start isn't
// counted. Then two moves follow each other, and SlowPage is never drawn. However long that takes,
// nothing may run. Once LatePage is drawn and 150 ms have passed, it starts once, HomePage's
// settings are told about LatePage rather than SlowPage, and only the two drawn pages count as
// visited.
test("a page's own work, its visit and word to the page left wait until it is on screen", async () => {
  const [leave, begin] = [vi.fn(), vi.fn()];
  gState.statsObject = new Stats();
  visit('HomePage');
  pageWasDrawn('HomePage');
  gState.activePageSettings = new PageSettings({ onLeaveForNewPage: leave, postMountFunction: begin });
  await vi.advanceTimersByTimeAsync(150);
  begin.mockClear();
  // The first of them never comes.
  visit('SlowPage', 'LatePage');
  await vi.advanceTimersByTimeAsync(5000);
  expect([begin, leave].flatMap(({ mock }) => mock.calls)).toEqual([]);
  gState.activePageSettings = new PageSettings({ postMountFunction: begin });
  pageWasDrawn('LatePage');
  await vi.advanceTimersByTimeAsync(150);
  expect(begin).toHaveBeenCalledOnce();
  expect(leave.mock.calls).toEqual([['LatePage']]);
  const visits = ['HomePage', 'SlowPage', 'LatePage'].map((page) => gState.statsObject!.getNumberOfVisitsToPage(page));
  expect(visits).toEqual([1, 0, 1]);
});

// The follow-up is due 150 ms after drawing. The learner moves on after 100, so when it runs at
// 150 the active page is SlowPage and HomePage's start must be skipped.
test("a page that was left at once doesn't undo what the learner has begun", async () => {
  const begin = vi.fn();
  gState.statsObject = new Stats();
  visit('ProfilePage', 'HomePage');
  gState.activePageSettings = new PageSettings({ postMountFunction: begin });
  pageWasDrawn('HomePage');
  await vi.advanceTimersByTimeAsync(100);
  // @ts-expect-error It isn't in the list.
  goPage('SlowPage');
  await vi.advanceTimersByTimeAsync(100);
  expect(begin).not.toHaveBeenCalled();
});

// Rows give a link, the page it opens and the parameters it leaves. A query part needs a name and
// one value: b and c=2=3 are dropped. Escapes are decoded, paths are case-sensitive, and a German
// path works beside the English one.
test.each<[string, string | undefined, Record<string, string>?]>([
  ['app://', undefined],
  ['app://page/ProfilePage?a=1&b&c=2=3', 'ProfilePage', { a: '1' }],
  ['app://page/ProfilePage?ref=https://example.org/', 'ProfilePage', { ref: 'https://example.org/' }],
  ['app://beitritt-klasse/AB12', 'JoinClassroomPage', { code: 'AB12' }],
  ['app://join-classroom/AB12', 'JoinClassroomPage', { code: 'AB12' }],
  ['app://lesson/L%20one', 'LessonPage', { lessonId: 'L one' }],
  ['app://browse/', 'BrowsePage'],
  ['app://Browse', undefined],
  ['app://classroom', 'ClassroomIntroPage'],
  ['app://algo/HomePage', 'HomePage'],
  ['app://hard-reset-algo', undefined],
])('%s opens %s', (link, page, params = {}) => {
  openedUrl.processUrl(link);
  expect(getFirstPageFromUrl()).toBe(page);
  expect(gState.activePageParams ?? {}).toEqual(params);
  // The opened path is kept outside gState, so beforeEach doesn't clear it; this empties it for
  // the next row.
  openedUrl.processUrl('app://');
});
