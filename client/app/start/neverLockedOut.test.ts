/*
 * Runs the app against the server's code under a fake clock and checks that starts, log-ins,
 * log-outs and corrected addresses end on a page that works, with the right account and points.
 * The tests share one network and one app: they set `network.getFate` to decide how requests are
 * answered, move time with `pass`, press buttons by their German names and read `app.gState`. A
 * store outlives the app that used it, so opening an app on the same store is a restart, and on a
 * new one another device. The last test presses buttons at random, from a seed.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { createChance, firstSeed, randomFrom } from '@/core/testing/random';
import { createStore } from '@/records/testing/device';
import { type Fate, openNetwork } from '@/records/testing/network';
import { lastCodeFor } from '../../../server/mailbox.mjs';
import { openSession } from '../../../server/sessions.mjs';
import { type App, openApp, pass } from './testing/openApp';

vi.setConfig({ testTimeout: 60_000 });

const ADA = 'ada@example.org';
const BEN = 'ben@example.org';

let network: Awaited<ReturnType<typeof openNetwork>>;
let app: App;

beforeAll(async () => {
  network = await openNetwork();
  const answer = globalThis.fetch;
  // Who hangs up doesn't wait for the answer.
  globalThis.fetch = (url, options) => {
    // Settles only when the request is aborted. Without a signal it stays pending, and the race
    // below is decided by the answer alone.
    const hungUp = new Promise<never>((_, fail) => {
      options?.signal?.addEventListener('abort', () => fail(new Error('Hung up')));
    });
    return Promise.race([answer(url, options), hungUp]);
  };
  // Only the listed functions follow the fake clock. Promises run as usual, so a test has to pass
  // time for delays, yet not for plain awaits.
  vi.useFakeTimers({
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'requestAnimationFrame'],
    now: Date.UTC(2040, 0, 1),
  });
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  // The app's code is read from the disk once.
  app = await openApp();
  await pass(2000);
}, 60_000);
beforeEach(() => {
  // Accounts and sessions live in this shared store. Without clearing it, an address used by one
  // test would already have an account in the next.
  network.store.clear();
  network.getFate = () => ({});
});
afterEach(() => app.close());

async function post(path: string, body: object): Promise<{ tokens: { token: string }[] }> {
  const reply = await fetch(`http://localhost${path}`, { method: 'POST', headers: {}, body: JSON.stringify(body) });
  // Only a text that begins with "{" is parsed; another comes back as a bare string, despite the
  // declared type. The caller of sendAuthCode ignores its answer.
  return reply.text().then((text) => (text.startsWith('{') ? JSON.parse(text) : text));
}

/** A log-in on another device. */
async function logInByCode(email: string): Promise<string> {
  // The code must be asked for first, since lastCodeFor reads the one that was sent last.
  await post('/api/sendAuthCode', { email });
  return (await post('/api/logInWithAuthCode', { email, authCode: lastCodeFor(email) })).tokens[0]!.token;
}

const isDone = { hasFinishedWelcomePage: 1, onboardingStatus: 'Completed' };

/** What a device holds whose learner has opened an account without a code and learned. */
async function createDeviceOfAda() {
  // The account is opened at the server directly, and the store is then filled as if the app had
  // done so. After the learning, server and store both hold 50 points. The app is closed at the
  // end, so a caller opens one of its own.
  const { tokens } = await post('/api/logInWithoutAuthCode', { email: ADA, firstName: 'Ada' });
  const store = createStore();
  const vars = { ...isDone, loggedInWithoutCode: true, emailGivenInAuthFlow: ADA };
  store.texts.set('authToken', tokens[0]!.token).set('stateVarsAsyncStorage', JSON.stringify(vars));
  app = await openApp(store);
  await pass(3000);
  learn(50);
  // The save goes out a moment after learning. Closing at once could leave the 50 points unsent.
  await pass(3000);
  app.close();
  return store;
}

/**
 * Only asks for the save and doesn't wait for it. Tests that need the points stored or sent pass
 * some time afterwards.
 */
const learn = (points: number) => {
  app.gState.statsObject!.addPoints(points);
  app.registry.saveStatsObjInABit!(1);
};
const getPoints = () => app.gState.statsObject!.numberOfPoints;
const getTitles = () => Object.values(app.gState.myCollections).map(({ title }) => title);

const openAgain = async () => {
  // Taken before the variable gets its new app: the same store and system make this a restart of
  // the same device.
  const { store, os } = app;
  app.close();
  app = await openApp(store, os);
};

async function pressAll(...names: string[]): Promise<void> {
  for (const name of names) {
    // Some buttons come or count a moment after their page.
    for (let wait = 0; wait < 4 && !app.getButtonNames().includes(name); wait++) await pass(500);
    // Reached after at most four waits of 500 ms, so a button has two seconds to appear. The
    // second passed afterwards lets the next page open before the next name is looked for.
    app.press(name);
    await pass(1000);
  }
}

async function enterCode(email: string): Promise<void> {
  // No button is pressed here, as typing the code is enough. The app must have asked for a code
  // before, or there is none to read.
  app.type(lastCodeFor(email)!);
  await pass(3000);
}

const expectWorkingPage = () => {
  // "Ups!" is the text that a broken page shows. A page without any button counts as a dead end as
  // well.
  expect(app.read()).not.toContain('Ups!');
  expect(app.getButtonNames()).not.toEqual([]);
};

/**
 * About eleven and a half days, far longer than any test lets pass, so such a request stays
 * unanswered.
 */
const never = { delayMs: 1e9 };
/**
 * The first part completes the test's title, the second decides the answer. The last two come with
 * status 200, so looking at the status alone doesn't tell them from a good answer.
 */
const fates: [string, Fate][] = [
  ['after 3 seconds', { delayMs: 3000 }],
  ['after 15 seconds', { delayMs: 15_000 }],
  ['after 30 seconds', { delayMs: 30_000 }],
  ['not at all', never],
  ['with an error', { status: 500 }],
  ['with nonsense', { status: 200, body: '<html>' }],
  ['with an empty record', { status: 200, body: '{}' }],
];

test.each(fates)(
  'a start whose requests are answered %s leads to a page that works, as who one is',
  async (_, fate) => {
    // Created before the fate is set, so that the account is opened and the 50 points are sent
    // undisturbed.
    const ada = await createDeviceOfAda();
    const guest = createStore();
    guest.texts.set('stateVarsAsyncStorage', JSON.stringify(isDone));
    // Holds a log-in token and nothing else, so the app can't tell from the device whose it is or
    // what was learned.
    const tokenOnly = createStore();
    tokenOnly.texts.set('authToken', openSession(network.store, 'ada'));
    network.getFate = () => fate;
    // Each row names a device, the token that its app must end up with, and the points it must
    // show. Ada's 50 come from the device, whatever the server answers.
    for (const [store, token, points] of [
      [createStore(), undefined, 0],
      [guest, undefined, 0],
      [tokenOnly, tokenOnly.texts.get('authToken'), 0],
      [ada, ada.texts.get('authToken'), 50],
    ] as const) {
      app = await openApp(store);
      // Shorter than the delays of 15 and 30 seconds, so for these the page must work before any
      // answer is there.
      await pass(12_000);
      expectWorkingPage();
      expect(app.gState.authToken ?? undefined).toBe(token);
      expect(getPoints()).toBe(points);
      if (points) expect(app.gState.nameOfUser).toBe('Ada');
      // Brings the total to 72 seconds, beyond the longest delay that ends. Even with no answer at
      // all nothing may be shown as loading by then.
      await pass(60_000);
      expect(app.isLoading()).toBe(false);
      app.close();
    }
  },
);

test.each(fates)('after a log-out one goes on at once, though requests are answered %s', async (_, fate) => {
  const store = await createDeviceOfAda();
  for (const next of ['Los geht’s', 'Ich habe schon ein Konto']) {
    network.getFate = () => ({});
    // A log-out changes the store, so each of the two rounds gets its own copy of Ada's texts.
    const copy = createStore();
    for (const [key, text] of store.texts) copy.texts.set(key, text);
    app = await openApp(copy);
    await pass(3000);
    await pressAll(...(app.gState.activePage === 'HomePage' ? [] : ['Vielleicht später']), 'Profil');
    network.getFate = () => fate;
    // The first "Abmelden" is the one on the profile, the second confirms it. `next` is then
    // pressed on the welcome page, while the requests are already troubled.
    await pressAll('Abmelden', 'Abmelden', next);
    expectWorkingPage();
    expect(app.gState.authToken).toBeNull();
    expect(getPoints()).toBe(0);
    await pass(60_000);
    expectWorkingPage();
    app.close();
  }
});

async function enterAddress(email: string): Promise<void> {
  app.type(email);
  await pass(1000);
  await pressAll('Weiter');
  await enterCode(email);
}

const logIn = async (email: string) => {
  await pressAll('Ich habe schon ein Konto');
  await enterAddress(email);
};

test.each(fates)('a log-in whose requests are answered %s works, at the latest when tried again', async (_, fate) => {
  await createDeviceOfAda();
  app = await openApp();
  await pass(3000);
  await pressAll('Ich habe schon ein Konto');
  network.getFate = () => fate;
  app.type(ADA);
  await pressAll('Weiter');
  await pass(6000);
  // About seven seconds after the address was sent, the page for the code must be open, though an
  // answer may still be outstanding.
  expect(app.gState.activePage).toBe('AuthCodePage');
  network.getFate = () => ({});
  await pressAll('Zurück');
  app.type(ADA);
  await pass(1000);
  await pressAll('Weiter');
  // Now only the request that exchanges the code for a log-in is troubled, so the fate hits the
  // second half of the way alone.
  network.getFate = (_, path) => (path === '/api/logInWithAuthCode' ? fate : {});
  await enterCode(ADA);
  // With the three seconds in enterCode this makes 38, enough for the answer that takes 30.
  await pass(35_000);
  expectWorkingPage();
  network.getFate = () => ({});
  // Without a token the page must say that something went wrong, and a second try with a new code
  // must succeed.
  if (!app.gState.authToken) {
    expect(app.read()).toContain('Da ist etwas schiefgelaufen');
    await pressAll('Zurück', 'Weiter');
    await enterCode(ADA);
  }
  expect([app.gState.userEmail, getPoints()]).toEqual([ADA, 50]);
});

test('while a slow line still brings the records after a log-in, no page says that there are none', async () => {
  await createDeviceOfAda();
  app = await openApp();
  await pass(3000);
  learn(5);
  // Only the points are slow. Everything else about the log-in is answered at once, so the tabs
  // can be opened while the points are still on their way.
  network.getFate = (_, path) => (path.endsWith('getStatsObject') ? { delayMs: 15_000 } : {});
  await logIn(ADA);
  await pass(3000);
  for (const tab of ['Start', 'Üben', 'Profil']) {
    await pressAll(tab);
    // The tab's name is part of the comparison so that a failure tells which page it was.
    expect([tab, app.isLoading()]).toEqual([tab, true]);
  }
  await pressAll('Üben');
  await pass(20_000);
  // The 5 points learned as a guest are added to the account's 50.
  expect([app.gState.activePage, app.isLoading(), getPoints()]).toEqual([
    'YouHaventLearnedEnoughToRepeatPage',
    false,
    55,
  ]);
});

test('who logs out, in and out again is logged out, however long a start takes', async () => {
  app = await openApp(await createDeviceOfAda());
  await pass(3000);
  await pressAll('Vielleicht später', 'Profil');
  // The guest's start after the log-out asks for the content data, too. Leaving that unanswered
  // lets an old start overlap with the log-in that follows.
  network.getFate = (_, path) => (path === '/api/getContentData' ? never : {});
  await pressAll('Abmelden', 'Abmelden');
  await logIn(ADA);
  expect(getPoints()).toBe(50);
  await pressAll('Profil', 'Abmelden');
  expect([app.gState.activePage, app.gState.authToken]).toEqual(['WelcomePage', null]);
  // Time for whatever the earlier starts still have under way. None of it may bring the token
  // back, and the restart below checks the same for the store.
  await pass(60_000);
  await openAgain();
  await pass(6000);
  expect([app.gState.activePage, app.gState.authToken]).toEqual(['WelcomePage', null]);
});

test('who begins as a guest because the device’s store fails is logged in once it answers, with all that was learned', async () => {
  const store = await createDeviceOfAda();
  // Reading and writing both fail, so neither the token nor the stored points can reach the app.
  const failures = [vi.spyOn(store, 'get'), vi.spyOn(store, 'set')];
  for (const failure of failures) failure.mockRejectedValue(new Error('No answer'));
  app = await openApp(store);
  await pass(10_000);
  expect([app.gState.authToken, getPoints()]).toEqual([null, 0]);
  learn(10);
  await pass(3000);
  for (const failure of failures) failure.mockRestore();
  // The token is asked for again after pauses of 3, 6 and 12 seconds, so the third time comes at
  // 21 seconds or a little later. The store answers from second 13 on, and the check comes at 23.
  await pass(10_000);
  expectWorkingPage();
  expect([app.gState.userEmail, getPoints()]).toEqual([ADA, 60]);
  // The sum of 50 and 10 must have been stored, not only held in memory.
  await openAgain();
  await pass(3000);
  expect([app.gState.userEmail, getPoints()]).toEqual([ADA, 60]);
});

test.each([
  [
    'the device’s store answers after all',
    async (store: ReturnType<typeof createStore>) => {
      const failure = vi.spyOn(store, 'get').mockRejectedValue(new Error('No answer'));
      app = await openApp(store, 'web');
      await pass(5000);
      failure.mockRestore();
    },
  ],
  [
    'a log-in is answered late',
    async () => {
      app = await openApp(createStore(), 'web');
      await pass(3000);
      // The answer to the code comes 15 seconds late, which leaves time to go back and begin a
      // lesson as a guest.
      network.getFate = (_, path) => (path === '/api/logInWithAuthCode' ? { delayMs: 15_000 } : {});
      await pressAll('Zurück', 'Profil', 'Anmelden');
      await enterAddress(ADA);
      await pressAll('Zurück', 'Zurück', 'Start', 'Starten', 'Später');
    },
  ],
])('a lesson that was begun as a guest goes on when %s', async (_, beginLesson) => {
  const store = await createDeviceOfAda();
  store.texts.set('stateVarsAsyncStorage', JSON.stringify(isDone));
  await beginLesson(store);
  // Kept to be compared by identity further down. A lesson that was built again with equal content
  // would fail the test.
  const { activePage, activeLesson, activeTask } = app.gState;
  expect(activePage).toBe('LessonPage');
  await pass(20_000);
  expect([app.gState.userEmail, getPoints()]).toEqual([ADA, 50]);
  const now = app.gState;
  expect([now.activePage, now.activeLesson === activeLesson, now.activeTask === activeTask]).toEqual([
    'LessonPage',
    true,
    true,
  ]);
});

test('a first fetch of the records that fails keeps nothing loading once a later one succeeds', async () => {
  const store = createStore();
  store.texts.set('authToken', await logInByCode(ADA));
  // Fits paths that end in "Object" or "Objects", such as getStatsObject, so the fetches of the
  // records fail and the others don't.
  network.getFate = (_, path) => (/Objects?$/.test(path) ? { status: 500 } : {});
  app = await openApp(store);
  await pass(3000);
  network.getFate = () => ({});
  // Coming back to the app is what makes it fetch again.
  await app.comeBack();
  await pressAll('Profil', 'Start');
  expect(app.isLoading()).toBe(false);
});

test('once a page goes on without the records, lessons do, too, though the server is there again', async () => {
  const store = createStore();
  store.texts.set('authToken', await logInByCode(ADA)).set('stateVarsAsyncStorage', JSON.stringify(isDone));
  app = await openApp(store);
  await pass(5000);
  app.close();
  const other = createStore();
  // A second device of the same account learns 50 points, so the first one's stored records are
  // older than the server's.
  other.texts.set('authToken', await logInByCode(ADA));
  app = await openApp(other);
  await pass(3000);
  learn(50);
  await pass(3000);
  app.close();

  let isDown = false;
  // getUserObjects is never answered, while getStatsObject fails only as long as `isDown` is true.
  // The flag is read at each request, so the test can switch it while the app runs.
  network.getFate = (_, path) =>
    path.endsWith('getUserObjects') ? never : path.endsWith('getStatsObject') && isDown ? { status: 500 } : {};
  app = await openApp(store);
  await pass(5000);
  app.registry.goPage!('HomePage');
  await pass(1000);
  expect(app.isLoading()).toBe(true);
  isDown = true;
  app.registry.refetchMaybe!();
  await pass(1000);
  isDown = false;
  // The server answers again by now. The lesson must still open without waiting, because the page
  // has already gone on without the records.
  app.registry.refetchMaybe!();
  await pass(1000);
  await pressAll('Starten');
  expect([app.gState.activePage, app.isLoading()]).toEqual(['LessonPage', false]);
});

test('a device whose log-in has ended keeps all records, and a code joins them with the account', async () => {
  app = await openApp(await createDeviceOfAda());
  // A log-in with a code elsewhere ends the one that this device got without a code.
  const tokenOfOther = await logInByCode(ADA);
  // Two starts, since putting the question off once mustn't silence it for good. Each round adds
  // 10 points that only the device holds.
  for (let start = 0; start < 2; start++) {
    await openAgain();
    await pass(3000);
    if (!start) await pressAll('Vielleicht später');
    expect(app.read()).toContain('Melde dich bitte noch einmal an');
    await pressAll('Später');
    learn(10);
    await pass(3000);
  }
  await app.comeBack();
  await pass(60_000);
  await app.comeBack();
  await pass(1000);
  await pressAll('Code senden');
  await enterCode(ADA);
  expect(app.gState.activePage).toBe('HomePage');
  await pass(5000);
  app.close();
  const other = createStore();
  other.texts.set('authToken', tokenOfOther);
  app = await openApp(other);
  await pass(3000);
  // The 50 points and twice 10, read on a device that never learned any of them, so they must have
  // come from the server.
  expect(getPoints()).toBe(70);
});

test('a device whose log-in has ended deletes the account after a code', async () => {
  app = await openApp(await createDeviceOfAda());
  await pass(3000);
  await pressAll('Vielleicht später', 'Profil', 'Konto löschen');
  // Ends this device's log-in while the page for the deletion is open, so the next "Ja" leads to a
  // code instead of a deletion.
  const tokenOfOther = await logInByCode(ADA);
  await pressAll('Ja', 'Code senden', 'Zurück');
  // Who gives up isn't asked about it at a later log-in.
  expect(app.gState.pageToGoToWhenInited).toBe('');
  await pressAll('Ja', 'Code senden');
  // Nothing may be deleted before the code has been entered.
  expect(app.alerts).toEqual([]);
  await enterCode(ADA);
  expect(app.gState.activePage).toBe('DeleteUserPage');
  await pressAll('Ja');
  expect(app.alerts).toEqual(['Dein Konto ist gelöscht']);
  expect(network.store.ids('accounts')).toEqual([]);
  expect([app.gState.activePage, getPoints()]).toEqual(['WelcomePage', 0]);
  app.close();

  const other = createStore();
  other.texts.set('authToken', tokenOfOther);
  app = await openApp(other);
  await pass(3000);
  expect([app.gState.activePage, app.gState.authToken]).toEqual(['WelcomePage', null]);
});

test('who logs in over another account finds only what is theirs', async () => {
  app = await openApp(await createDeviceOfAda());
  // Ada's log-in elsewhere ends the one on this device, and Ben's gives him an account to log in
  // to.
  await logInByCode(ADA);
  await logInByCode(BEN);
  await openAgain();
  await pass(3000);
  app.registry.goPage!('WelcomePage');
  await pass(1000);
  await logIn(BEN);
  await pass(5000);
  expect([app.gState.userEmail, getPoints()]).toEqual([BEN, 0]);
  // Looks through the whole store, so that no key may still hold Ada's name.
  expect(JSON.stringify([...app.store.texts])).not.toContain('Ada');
});

test('who logs out on a device whose log-in has ended, and in again a minute later, has what was learned there', async () => {
  app = await openApp(await createDeviceOfAda());
  await logInByCode(ADA);
  await openAgain();
  await pass(3000);
  await pressAll('Vielleicht später', 'Später');
  learn(10);
  await pass(3000);
  await pressAll('Profil', 'Abmelden');
  expect(app.read()).toContain(ADA);
  await pressAll('Weiter', 'Weiter');
  await enterCode(ADA);
  await pressAll('Abmelden');
  expect(app.gState.authToken).toBeNull();
  await logIn(ADA);
  await pass(5000);
  await app.comeBack();
  await pass(5000);
  expect(getPoints()).toBe(60);
});

async function openAccount(email: string): Promise<void> {
  // Goes straight to the page for the address, also when an account is already open. A second call
  // is thus the correction of an address.
  app.registry.goPage!('WelcomeEmailPage');
  await pass(1000);
  app.type(email);
  await pass(1000);
  await pressAll('Weiter');
  await pass(3000);
}

/** Ada has an account, and goes on elsewhere with another one. */
async function mistypeAddress(): Promise<void> {
  // Leaves 50 points in Ada's account and 30 on the device that opens the account under the wrong
  // address. That app stays open for the test.
  await createDeviceOfAda();
  const guest = createStore();
  guest.texts.set('stateVarsAsyncStorage', JSON.stringify(isDone));
  app = await openApp(guest);
  await pass(3000);
  learn(30);
  await pass(3000);
  await openAccount('adda@example.org');
}

test('a guest who corrects a mistyped address into one that has an account takes along what they learned', async () => {
  await mistypeAddress();
  await openAccount(ADA);
  await pressAll('Weiter');
  await enterCode(ADA);
  await pass(60_000);
  await app.comeBack();
  await pass(5000);
  // Ada's 50 and the 30 from the mistyped account.
  expect(getPoints()).toBe(80);
});

test.each<[string, string, Fate, after?: () => Promise<void>]>([
  [', also after a restart', '', {}, openAgain],
  [', though a slow line still sends collections', '/api/createOrUpdateCollection', { delayMs: 15_000 }],
  [', though the server has never told who it is', '/api/mobile/getUserInfo', { status: 500 }],
  [', and not after a restart either', '/api/mobile/getUserInfo', { status: 500 }, openAgain],
])(
  'an account under a mistyped address is asked about before a log-out, and the right one takes all along%s',
  async (_, troubled, fate, after) => {
    // Set before the wrong account is opened, so the trouble covers that step as well. An empty
    // path fits no request.
    network.getFate = (_, path) => (path === troubled ? fate : {});
    await mistypeAddress();
    const { createCollection } = await import('@/collections/createCollection');
    createCollection('Bei Oma');
    createCollection('Im Zug');
    await pass(1000);
    await after?.();
    await pass(1000);
    app.registry.goPage!('HomePage');
    await pressAll('Profil', 'Abmelden');
    expect(app.read()).toContain('adda@example.org');
    await pressAll('Weiter');
    await enterAddress(ADA);
    network.getFate = () => ({});
    await pass(20_000);
    await pressAll('Abmelden');
    await logIn(ADA);
    await pass(3000);
    expect([app.gState.userEmail, getPoints(), getTitles().sort()]).toEqual([ADA, 80, ['Bei Oma', 'Im Zug']]);
  },
);

test('who logs out without network, before the address is proven, hears first what would be lost', async () => {
  app = await openApp(await createDeviceOfAda());
  await pass(3000);
  await pressAll('Vielleicht später');
  // Requests are lost after two seconds. One second after the press the page must still be
  // loading; three seconds later it must say what is at stake.
  network.getFate = () => ({ delayMs: 2000, isLost: true });
  learn(30);
  await pass(3000);
  await pressAll('Profil', 'Abmelden');
  expect(app.read()).toContain(ADA);
  await pressAll('Abmelden');
  expect(app.read()).toContain('Lädt …');
  await pass(3000);
  expect(app.read()).toContain('Noch nicht alles ist gespeichert');
  await pressAll('Später');
  expect([app.gState.activePage, getPoints()]).toEqual(['ProfilePage', 80]);
  network.getFate = () => ({});
  // Lets the app send the 30 points by itself now that the network is back, so that the log-out
  // loses nothing.
  await pass(60_000);
  await pressAll('Abmelden', 'Abmelden');
  await logIn(ADA);
  await pass(3000);
  expect(getPoints()).toBe(80);
});

test('who has only made a collection is asked for the code before a log-out, too', async () => {
  app = await openApp();
  await pass(3000);
  await openAccount(ADA);
  const { createCollection } = await import('@/collections/createCollection');
  createCollection('Bei Oma');
  app.registry.goPage!('ProfilePage');
  await pass(1000);
  await pressAll('Abmelden');
  expect(app.read()).toContain(ADA);
});

test('a guest whose log-in fails at the last goes on with another address, and keeps what they learned', async () => {
  await createDeviceOfAda();
  await logInByCode(BEN);
  app = await openApp();
  await pass(3000);
  learn(30);
  await pass(3000);
  // Only the first call fails. The second log-in runs the real start, with the points that the
  // guest still has.
  const start = vi.spyOn(app.registry, 'initAuthenticatedUser').mockRejectedValueOnce(new Error('No code'));
  await logIn(BEN);
  expect([start.mock.calls.length, app.gState.authToken]).toEqual([1, null]);
  await pressAll('Zurück');
  await enterAddress(ADA);
  await pass(5000);
  expect([app.gState.userEmail, getPoints()]).toEqual([ADA, 80]);
});

/** The points and collections that an account holds. */
async function readOnNewDevice(email: string) {
  // The running app is closed and replaced by one with an empty store, so what is returned can
  // only come from the server.
  app.close();
  app = await openApp();
  await pass(3000);
  await logIn(email);
  await pass(3000);
  return [getPoints(), getTitles()];
}

/**
 * Reads the server's store itself, not what the app believes. Tests with two accounts sort the
 * result, as they don't rely on the order.
 */
const readAccounts = () => network.store.ids('accounts').map((id) => network.store.get('accounts', id).email);

test('nothing stays under a mistyped address once the right one has it all', async () => {
  app = await openApp();
  await pass(3000);
  learn(30);
  await openAccount('adda@example.org');
  const { createCollection } = await import('@/collections/createCollection');
  createCollection('Bei Oma');
  await pass(3000);
  // As long as the server takes nothing, the account is needed.
  network.getFate = (_, path) => (/updateObjects|OrUpdateCollection/.test(path) ? { status: 500 } : {});
  await openAccount(ADA);
  await pass(10_000);
  // The new account is there, but nothing has been taken over yet, so the old one must still
  // exist.
  expect(readAccounts().sort()).toEqual([ADA, 'adda@example.org']);
  network.getFate = () => ({});
  await app.comeBack();
  await pass(20_000);
  expect(readAccounts()).toEqual([ADA]);
  expect(await readOnNewDevice(ADA)).toEqual([30, ['Bei Oma']]);
});

test('an address that was mistyped, but whose owner has logged in since, keeps its account', async () => {
  await mistypeAddress();
  // A log-in with a code proves that the address belongs to somebody, so the account is no longer
  // the device's to remove.
  await logInByCode('adda@example.org');
  await openAccount(ADA);
  await pressAll('Weiter');
  await enterCode(ADA);
  await pass(60_000);
  expect(readAccounts().sort()).toEqual([ADA, 'adda@example.org']);
});

/** What is to be written there has no room. */
function fill(key: string) {
  // Taken before the spy replaces it; otherwise the mock would call itself for the other keys.
  const { set } = app.store;
  return vi.spyOn(app.store, 'set').mockImplementation(async (name, text) => {
    if (name === key) throw new Error('Full');
    await set(name, text);
  });
}

test.each<[string, () => Promise<void>]>([
  ['the device couldn’t take the new log-in', async () => void fill('authToken')],
  [
    'the device missed that its address was proven',
    async () => {
      // The server learns that the address is proven, but the device can't write it down. After
      // the restart it holds the older variables.
      const failure = fill('stateVarsAsyncStorage');
      await pressAll('Abmelden', 'Weiter', 'Weiter');
      await enterCode(ADA);
      failure.mockRestore();
      await openAgain();
      await pass(3000);
      app.registry.goPage!('ProfilePage');
    },
  ],
  [
    'only the server has its collections',
    async () => {
      const { createCollection } = await import('@/collections/createCollection');
      createCollection('Bei Oma');
      await pass(3000);
      // With the local copy gone and the fetch failing, the device can't know that the account
      // holds a collection.
      app.store.texts.delete('myCollections');
      network.getFate = (_, path) => (path === '/api/fetchCollectionsForUser' ? { status: 500 } : {});
      await openAgain();
      await pass(3000);
      app.registry.goPage!('ProfilePage');
    },
  ],
])('an account that was left for another address stays where %s', async (_, prepare) => {
  await logInByCode(BEN);
  app = await openApp(await createDeviceOfAda());
  await pass(3000);
  app.registry.goPage!('ProfilePage');
  await prepare();
  await pressAll('Abmelden', 'Weiter');
  await enterAddress(BEN);
  await pass(20_000);
  expect(readAccounts().sort()).toEqual([ADA, BEN]);
  await openAgain();
  await pass(3000);
  expect([app.alerts, getPoints()]).toEqual([[], 50]);
});

test('what a backup brought joins the account that the learner then logs in to, but for who they were', async () => {
  await logInByCode(BEN);
  app = await openApp(await createDeviceOfAda());
  await pass(3000);
  const { createCollection } = await import('@/collections/createCollection');
  createCollection('Bei Oma');
  await pass(3000);
  // Only the token goes; the points, the collection and the name stay, as after a backup that
  // doesn't hold the log-in.
  app.store.texts.delete('authToken');
  await openAgain();
  await pass(3000);
  app.registry.goPage!('LogInPage');
  await pass(1000);
  // The server won't say who Ben is, so the name must be empty instead of still being Ada's.
  network.getFate = (_, path) => (path === '/api/mobile/getUserInfo' ? { status: 500 } : {});
  await enterAddress(BEN);
  await pass(5000);
  expect([app.gState.userEmail, app.gState.nameOfUser]).toEqual([BEN, null]);
  expect(await readOnNewDevice(BEN)).toEqual([50, ['Bei Oma']]);
});

test('a tab that still shows a deleted account leaves alone who has logged in in another one', async () => {
  app = await openApp(await createDeviceOfAda(), 'web');
  await pass(3000);
  const { texts } = app.store;
  // Built before the token in the store changes, so the deletion below is done as Ada.
  const headers = { 'x-auth': texts.get('authToken')! };
  const tokenOfBen = await logInByCode(BEN);
  // Written past the app, as another tab that shares the store would do it.
  texts.set('authToken', tokenOfBen);
  await fetch('http://localhost/api/deleteAccount', { method: 'POST', headers });
  await app.comeBack();
  await pass(3000);
  expect([texts.get('authToken'), app.alerts]).toEqual([tokenOfBen, []]);
});

test('who goes back to the first address after all gets in with the code, though its account is gone by then', async () => {
  app = await openApp();
  await pass(3000);
  learn(30);
  await openAccount(BEN);
  // Slow enough that the move to Ada's address is still under way when the learner turns back.
  network.getFate = (_, path) => (path === '/api/mobile/updateObjects' ? { delayMs: 8000 } : {});
  await openAccount(ADA);
  await openAccount(BEN);
  await pressAll('Weiter');
  await pass(20_000);
  // The old account is removed only after the code for it was sent. That code must then open a new
  // one, to which the 30 points move.
  expect(readAccounts()).toEqual([ADA]);
  await enterCode(BEN);
  await pass(20_000);
  expect([readAccounts(), getPoints()]).toEqual([[BEN], 30]);
});

test('after a correction no start goes back to the mistyped address, though the server is slow to say who it is', async () => {
  app = await openApp();
  await pass(3000);
  await openAccount('adda@example.org');
  network.getFate = (_, path) => (path === '/api/mobile/getUserInfo' ? { status: 500 } : {});
  await openAccount(ADA);
  // Ends the device's log-in, so the next start has to name the address it asks a code for. That
  // must be the corrected one.
  await logInByCode(ADA);
  await openAgain();
  await pass(3000);
  app.registry.goPage!('HomePage');
  await pass(1000);
  expect(app.read()).toContain(`mit ${ADA} angemeldet`);
});

test('before a log-out a mistyped address can be corrected twice, and the name isn’t asked for again', async () => {
  app = await openApp();
  await pass(3000);
  learn(30);
  await openAccount('adda@example.org');
  app.type('Ada');
  await pressAll('Weiter');
  app.registry.goPage!('HomePage');
  await pressAll('Profil', 'Abmelden', 'Weiter', 'Weiter');
  // Each round begins on the page for the code and leads back to it, now for another address. Only
  // the last one gets its code.
  for (const email of ['ad@example.org', ADA]) {
    expect(app.gState.activePage).toBe('AuthCodePage');
    await pressAll('Zurück');
    app.type(email);
    await pass(1000);
    await pressAll('Weiter');
  }
  await enterCode(ADA);
  expect([app.gState.activePage, app.gState.userEmail, app.gState.nameOfUser]).toEqual(['ProfilePage', ADA, 'Ada']);
});

const RUNS = Number(process.env.RUNS ?? 5);
/** What decides who one is. */
const waysOfInterest = /Profil|melden|Konto|Los geht|Weiter|Code|später|Später|^Ja$|Nein|Zurück|Start/;

test(`${RUNS} learners who press whatever is there end on a page that works, as who they are`, async () => {
  for (let seed = firstSeed; seed < firstSeed + RUNS; seed++) {
    const steps: string[] = [];
    await pressAtRandom(seed, steps).catch((cause) => {
      // The message gives the seed to repeat just this run and the last steps before the failure,
      // 30 unless STEPS says otherwise.
      throw new Error(
        `With SEED=${seed} RUNS=1: ${cause.message}\n${steps.slice(-Number(process.env.STEPS ?? 30)).join('\n')}`,
        { cause },
      );
    });
    app.close();
  }
}, 3_600_000);

async function pressAtRandom(seed: number, steps: string[]): Promise<void> {
  // One for each, so that none changes what the others get.
  const [random, randomFate] = [randomFrom(seed), randomFrom(seed + 1)];
  // `random(n)` gives a whole number from 0 to n - 1, which is why `!random(3)` below is true once
  // in three times.
  const pick = <T>(list: readonly T[]): T => list[random(list.length)]!;
  // The clock, the server's store and Math.random start the same way for each seed, so a failing
  // run can be repeated alone.
  vi.setSystemTime(Date.UTC(2040, 0, 1));
  vi.spyOn(Math, 'random').mockImplementation(createChance(seed + 2));
  network.store.clear();
  network.getFate = () => ({});
  const store = await pick([createStore, createDeviceOfAda])();
  if (!random(3)) await logInByCode(ADA);
  network.getFate = (_, path) => {
    // One request in three is answered normally, the others get one of the seven fates.
    const fate = randomFate(3) ? fates[randomFate(fates.length)]![1] : {};
    steps.push(`  ${path} ${JSON.stringify(fate)}`);
    return fate;
  };
  app = await openApp(store, pick(['android', 'web']));

  let isLoggedOut = false;
  let msWithoutButton = 0;
  for (let step = 0; step < 40; step++) {
    // 1500 is listed twice to come up twice as often.
    const ms = pick([50, 400, 1500, 1500, 6000]);
    await pass(ms);
    expect(app.read()).not.toContain('Ups!');
    if (isLoggedOut) expect(app.gState.authToken).toBeNull();
    const names = app.getButtonNames();
    // Adds up the time without a button and starts again at 0 once there is one. Two waits of 6000
    // in a row make 12,000, which already fails.
    msWithoutButton = names.length ? 0 : msWithoutButton + ms;
    expect(msWithoutButton).toBeLessThan(12_000);

    const field = app.getFieldName();
    if (!random(25)) {
      steps.push('restart');
      // Up to two failures of the store meet the restart.
      store.failuresToCome = random(3);
      msWithoutButton = 0;
      await openAgain();
    } else if (field && random(2)) {
      const code = lastCodeFor(app.gState.emailGivenInAuthFlow ?? '') ?? '0000';
      const text = field === 'Code' ? code : field === 'Name' ? 'Cem' : pick([ADA, BEN]);
      steps.push(`type ${text}`);
      app.type(text);
      isLoggedOut = false;
    } else if (names.length) {
      const ways = names.filter((name) => waysOfInterest.test(name));
      // Three times in four a button that bears on who one is gets pressed, if there is one;
      // otherwise any button may be chosen.
      const name = pick(ways.length && random(4) ? ways : names);
      steps.push(`press ${name} on ${app.gState.activePage}`);
      app.press(name);
      // Set once a press on "Abmelden" leaves no token. Other buttons keep it, but "Weiter" and
      // typing clear it, as they may lead to a new log-in.
      isLoggedOut = (name === 'Abmelden' && !app.gState.authToken) || (isLoggedOut && name !== 'Weiter');
    }
  }
  network.getFate = () => ({});
  // Longer than the slowest answer and the longest pause of a minute between tries, so whatever
  // can still finish has done so.
  await pass(100_000);
  expectWorkingPage();
  expect(app.isLoading()).toBe(false);
  const { authToken } = app.gState;
  // What the app showed at the end must agree with the store: the restart has to give the same
  // token, or none again.
  await openAgain();
  await pass(10_000);
  expectWorkingPage();
  // A deletion whose answer was lost is told now.
  if (!app.alerts.includes('Dein Konto ist gelöscht')) expect(app.gState.authToken).toBe(authToken);
}
