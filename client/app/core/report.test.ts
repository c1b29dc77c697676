/*
 * Checks how a failure becomes one line of text, where that line goes and what holds it back. Each
 * test gets newly loaded modules through `load` and reaches them through `app`, with the console
 * muted. Without a crash reporter the stored "REPORT" list shows the result; with one, a fake
 * client collects the texts sent.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';

// A device store that is empty and keeps nothing, so no test finds what an earlier one wrote.
vi.mock('@/platform/deviceStore', () => ({
  deviceStore: { get: async () => null, set: async () => {}, remove: async () => {}, keys: async () => [] },
}));

async function load() {
  // Set before the modules load. Months count from 0, so this is the "17 Jun 2025 22:15" in the
  // messages below.
  vi.stubGlobal('codeDateMs', Date.UTC(2025, 5, 17, 22, 15));
  vi.resetModules();
  // The registry hangs on `globalThis` and outlives `resetModules`, so it is dropped by hand.
  (globalThis as { appRegistry?: unknown }).appRegistry = undefined;
  const parts = await Promise.all([
    import('./report'),
    import('./reportProblem'),
    import('./registry'),
    import('./gState'),
    import('./settings'),
    import('./secondaryStorage'),
    import('./trackObj'),
    import('./evalsObj'),
  ]);
  const [{ report }, { reportProblem }, { registry }, { gState }, { settings }, { secondaryStorage }, { trackObj }] =
    parts;
  const messages = () => secondaryStorage.getArr('REPORT');
  return { report, reportProblem, registry, gState, settings, trackObj, messages, addEvals: parts[7].addEvals };
}

let app: Awaited<ReturnType<typeof load>>;
beforeEach(async () => {
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  app = await load();
});

describe('the message', () => {
  test('holds the context of the moment', () => {
    app.settings.codeDate = '3 Mar 2025 09:41';
    Object.assign(app.gState, { activePage: 'LessonPage', activeLesson: { id: 'L7' }, progressPercentage: 40 });
    Object.assign(app.registry, { s: 's1', sa: 'sa1' });
    // One `IN` and two `INCR` show up as "(2)", and `KEY` puts its sign behind that.
    app.trackObj.IN('enterLesson');
    app.trackObj.INCR('enterLesson');
    app.trackObj.INCR('enterLesson');
    app.trackObj.KEY('🎎');
    app.report('enterLesson L7', new Error('lost'));
    // The error's own text, "lost", isn't in this line; an `Error` leaves only "{}".
    expect(app.messages()).toEqual([
      'enterLesson L7 | {} | s1 sa1 | LessonPage | L7 | pp 40 | 3 Mar 2025 09:41 | [enterLesson(2)🎎 ]',
    ]);
  });

  // A lone label also serves as the error, hence its quoted repeat. Without any string the label
  // is "()".
  test.each([
    [['Alone'], 'Alone | "Alone" | 17 Jun 2025 22:15'],
    [[{ status: 500 }], '() | {"status":500} | 17 Jun 2025 22:15'],
  ])('of %j', (values, message) => {
    app.report(...values);
    expect(app.messages()).toEqual([message]);
  });

  test('goes on without an error that cannot be written', () => {
    const error: { self?: unknown } = {};
    // A circular object can't become JSON, so that part drops out and the rest of the line still
    // comes.
    error.self = error;
    app.report('Round', error);
    expect(app.messages()).toEqual(['Round | 17 Jun 2025 22:15']);
  });

  test('names no log-in token and no code, wherever the request carries them', () => {
    // The secrets sit in the query of an address, in headers, one of them as a list, and in a body
    // that is itself JSON text.
    app.report('Log-in', {
      status: 401,
      address: 'https://example.org/login-code?code=1234&lang=de',
      headers: { 'x-auth': 'secret', Authorization: 'secret', 'Set-Cookie': ['secret'], accept: 'json' },
      data: '{"email":"a@b.de","code":1234,"authToken":"secret"}',
    });
    const [message] = app.messages();
    expect(message).not.toMatch(/secret|1234/);
    for (const kept of ['401', 'lang=de', 'json', 'a@b.de']) expect(message).toContain(kept);
  });
});

test('a hook can silence a report; a broken one is reported once, without end', () => {
  app.addEvals({ report: '() => true' });
  app.report('Silenced');
  // The hook is asked before anything is logged, so the log was never even created.
  expect([app.gState.reportLog, app.messages()]).toEqual([null, []]);
  // The failure of the hook is reported while `isAskingHook` is still set, so that inner report
  // doesn't ask the hook again. It is stored before "Heard", which goes on afterwards.
  app.addEvals({ report: '() => { throw new Error() }' });
  app.report('Heard');
  expect(app.messages()).toEqual([expect.stringMatching(/^doEval/), expect.stringMatching(/^Heard/)]);
});

// Either setting ends the report after the logs, before anything is stored or sent.
test.each(['dontUpdateScreen', 'isInFastTestMode'])('during a run with %s a report stays in the logs', (key) => {
  app.settings[key] = true;
  app.report('Quiet');
  expect(app.registry.fastTestReports).toEqual([['Quiet']]);
  expect(app.gState.reportLog).toEqual([['Quiet']]);
  expect(app.messages()).toEqual([]);
});

describe('with a crash reporter', () => {
  const captured: string[] = [];
  const logEventSegment = vi.fn();
  beforeEach(() => {
    captured.length = 0;
    logEventSegment.mockClear();
    const scope = { setTag: vi.fn(), setUser: vi.fn(), setExtra: vi.fn() };
    app.registry.sentryLibrary = {
      withScope: (fill) => fill(scope),
      captureMessage: (text) => captured.push(text),
    };
    Object.assign(app.registry, { logEventSegment });
  });
  const date = '[17 Jun 2025 22:15]';

  // The wording depends on which fields are filled. "M" and "M." both give "M. Err", without a
  // doubled full stop, and the build's date is added only in some of the forms.
  test.each([
    [{ error: new Error('E'), message: 'Error-screen shown', errorScreenWasShown: true }, 'Err-screen: E'],
    [{ message: 'M', error: new Error('E') }, 'M. Err: E'],
    [{ message: 'M.', error: { status: 1 } }, 'M. Err: {"status":1}'],
    [{ message: 'M', event: { reason: 'R' } }, `M. Err-event: R ${date}`],
    [{ message: 'M' }, 'M. No err-obj.'],
    [{ error: new Error('E') }, `Err: E ${date}`],
    [{ event: { message: 'V' } }, `V ${date}`],
    [{ errorInfo: { componentStack: 'x' } }, 'No message or err-obj provided.'],
  ])('%j', (problem, text) => {
    app.reportProblem(problem);
    expect(captured).toEqual([`Error: ${text}`]);
  });

  test('a problem is sent once, a harmless warning never', () => {
    for (let i = 0; i < 2; i++) app.reportProblem({ message: 'Same' });
    // The error's text contains an entry of `ignoredProblemTexts`, so neither client hears of it.
    app.reportProblem({
      message: 'Video',
      error: new Error('The play() request was interrupted by a call to pause()'),
    });
    expect(captured).toHaveLength(1);
    expect(logEventSegment).toHaveBeenCalledTimes(1);
  });

  test('a failing analytics client does not report itself without end', () => {
    let calls = 0;
    logEventSegment.mockImplementation(() => {
      // Opens a new name at each call, so a nested report would have a different text and couldn't
      // be dropped as a mere repeat.
      app.trackObj.IN(`call ${calls++}`);
      throw new Error('down');
    });
    app.report('First');
    expect(calls).toBe(1);
    expect(captured).toHaveLength(1);
  });
});
