/*
 * Types texts into the search commands and checks what becomes of the shared state and the mocked
 * dialogs. Time is faked, so nothing happens until a test moves the clock. The helper "type" does
 * that for a single text, while the last test goes through a newly loaded registry instead.
 * Content, pages, statistics and the page on screen are set anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { holdContent } from '@/course/testing/sampleContent';
import { holdPages } from '@/engine/testing/holdPages';
import { registerPages } from '@/navigation/pageRegistry';
import { Stats } from '@/records/Stats';
import './registerPlayer';
import { runSearchWordCommands } from './runSearchWordCommands';

/**
 * Mocks are lifted above the imports, so their functions must be made in a hoisted block too.
 * "confirm" says no, which stops a reset at its question.
 */
const { alert, confirm } = vi.hoisted(() => ({
  alert: vi.fn(async (_text: string) => {}),
  confirm: vi.fn(async (_question: string) => false),
}));
vi.mock('@/platform/alert', () => ({ alert, confirm }));

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  holdContent();
  holdPages();
  Object.assign(gState, { statsObject: new Stats(), activePage: 'BrowsePage' });
});

/**
 * The first settling loads modules that the text asks for at once. Then 500 ms, the delay of the
 * commands, go by, and the second settling waits for modules that a delayed command has asked for.
 */
async function type(text: string): Promise<void> {
  runSearchWordCommands(text);
  await vi.dynamicImportSettled();
  await vi.advanceTimersByTimeAsync(500);
  await vi.dynamicImportSettled();
}

// Page names keep their spaces, so "home page" opens nothing. "lesson " leaves an empty id, and
// "lessons" lacks the space of the prefix. "constructor" is a name that plain objects inherit,
// which must not count as a match.
test.each([
  ['homePAGE', { activePage: 'HomePage' }],
  ['home page', { activePage: 'BrowsePage' }],
  ['LESSON normal_things', { activePage: 'LessonPage', activeLesson: { id: 'NORMAL_Things' } }],
  ['lesson ', { activePage: 'BrowsePage', activeLesson: null }],
  ['lessons', { activePage: 'BrowsePage', activeLesson: null }],
  ['constructor', { activePage: 'BrowsePage' }],
])('"%s" leads to %j', async (text, state) => {
  settings.skipAuthRequests = true;
  await type(text);
  expect(gState).toMatchObject(state);
});

test('"next page" leafs through the pages and stops at the last', async () => {
  const visited = [];
  for (let i = 0; i < 10; i++) {
    await type('Next page');
    visited.push(gState.activePage);
  }
  // The first step goes to the first page, although BrowsePage is on screen. After the last page
  // there is no next name, so the final two visits are alike.
  expect(visited.slice(0, 3)).toEqual(['HomePage', 'ModulePage', 'LessonPage']);
  expect(visited.slice(-2)).toEqual(['FinishedRepetitionPage', 'FinishedRepetitionPage']);
});

test.each(['Do Full-Reset!', 'do hard reset', 'Dark Easter Egg'])(
  '"%s" asks once, and a no changes nothing',
  async (text) => {
    await vi.advanceTimersByTimeAsync(1000);
    const { statsObject } = gState;
    // The dictionary says it at every redraw.
    runSearchWordCommands(text);
    await type(text);
    // The waits of a full reset come to 5 seconds (three of 1.5 and one of 0.5), so one that went
    // on despite the no would show by now.
    await vi.advanceTimersByTimeAsync(10_000);
    expect(confirm).toHaveBeenCalledOnce();
    expect(gState).toMatchObject({ activePage: 'BrowsePage', statsObject });
  },
);

test('the build date shows once a run', async () => {
  await type('Codedate');
  await type('codedate');
  expect(alert.mock.calls).toEqual([[settings.codeDate]]);
});

test('"I’m dev" makes a developer user, who alone sees the developers’ pages', async () => {
  const load = async () => ({ default: undefined as never });
  registerPages({ 'Dev-pages (multi-platform)': { TestOnboadingPage: load, LogPage: load } });
  for (const text of ['test stuff', 'logpage']) await type(text);
  expect([isDevUser(), gState.activePage]).toEqual([false, 'BrowsePage']);
  await type('I’m dev');
  await type('logpage');
  expect([isDevUser(), gState.activePage]).toEqual([true, 'LogPage']);
  await type('test stuff');
  expect(gState.activePage).toBe('TestOnboadingPage');
  // The registry outlives the test, so the override has to be taken back.
  registry.devUserOverride = undefined;
});

test('a test error reaches the caller', () => {
  // This command runs without the delay: thrown from a timer, the error would not reach the
  // caller.
  expect(() => runSearchWordCommands('throw error')).toThrow('Test-error from dictionary :)');
});

test('the state shows whole, but for the log-in token', async () => {
  const myself: Record<string, unknown> = { authToken: 'old-token', header: 'x-auth: secret-token' };
  // The list holds the object that holds the list. Plain JSON.stringify would throw on such a
  // circle.
  myself.again = [myself];
  Object.assign(gState, { authToken: 'secret-token', localLog: { myself }, missingLUs: new Set(['Moon']) });
  await type('AuthToken!!');
  expect(alert).not.toHaveBeenCalled();
  await type('gstate!!');
  expect(alert).toHaveBeenCalledOnce();
  const [text] = alert.mock.calls[0]!;
  expect(text).not.toMatch(/(old|secret)-token/);
  expect(JSON.parse(text)).toMatchObject({ activePage: 'BrowsePage', missingLUs: ['Moon'], authToken: '***' });
});

test('in the published app the words that learners type are words', async () => {
  vi.resetModules();
  // With the modules reset and the global registry gone, the import below begins with a new
  // registry, under an origin that does not allow the developer tools.
  Reflect.deleteProperty(globalThis, 'appRegistry');
  vi.stubGlobal('location', { origin: 'https://palvido.example' });
  await import('./registerPlayer');
  const { registry: published } = await import('@/core/registry');
  published.runSearchWordCommands!('I’m dev');
  published.runSearchWordCommands!('do full reset');
  await vi.dynamicImportSettled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(published.devUserOverride).toBeUndefined();
  expect(confirm).not.toHaveBeenCalled();
});
