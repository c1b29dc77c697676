/*
 * Runs the saving, loading and syncing of one or more test devices against a test store and a test
 * network, on a clock that moves only when told. Answers go in through saveUserObjectsInABit, and
 * pass lets the waits of 350 ms, 750 ms and more run out. The outcome is read from the stored
 * texts, from the server's records or from the state after another reload. Device and network are
 * shared by the tests, so each test begins by emptying them.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openSession } from '../../../server/sessions.mjs';
import { openDevice } from './testing/device';
import { type Fate, openNetwork } from './testing/network';

let network: Awaited<ReturnType<typeof openNetwork>>;
let device: Awaited<ReturnType<typeof openDevice>>;

beforeAll(async () => {
  network = await openNetwork();
  device = await openDevice();
});
beforeEach(() => {
  // Only timers and dates are faked. Promises settle as usual, so code that awaits the store or
  // the network goes on without a tick of the clock.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: Date.UTC(2025, 0, 1) });
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  network.store.clear();
  network.getFate = (): Fate => ({});
  device.store.texts.clear();
  device.store.failuresToCome = 0;
});
afterEach(() => {
  // The session ends while the timers are still fake: a real clearTimeout would not find the fake
  // ones.
  device.endSession();
  vi.useRealTimers();
});

/**
 * The async variant lets promise callbacks run between the timers. A save awaits the store and may
 * then set a further timer, which a synchronous advance would miss.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** Closes the app at once and opens it for a guest. */
async function reload(content?: Parameters<typeof device.holdContent>[0]): Promise<void> {
  device.endSession();
  device.holdContent(content);
  // Not awaited before the clock has moved: a wait inside the loading runs on fake time and would
  // otherwise never end.
  const loading = device.fetchUserObjectsFromAsyncStorage();
  await pass(1000);
  const stored = await loading;
  if (stored) device.addUserObjectsToState(stored);
  device.initStatsObjIfNotAlreadyInited();
}

/**
 * Gives one right answer worth 10 points, stamped with the fake time. A sign without a history
 * gets one, which enters the state before the response is added, so that the next answer finds it
 * there.
 */
function answer(sign: string, tab = device): void {
  const { gState } = tab;
  const history = tab.getLUH(sign) ?? new tab.LanguageUnitHistory({ languageUnit: tab.getLU(sign)! });
  tab.dealWithObject(history);
  const record = { when: new Date(), taskType: 'SPELL_FROM_VIDEO', answerWasCorrect: true };
  history.userRespondedToTask(new tab.TaskResponse(record));
  gState.statsObject!.addPoints(10);
  // Each call passes a new array, so the waiting set holds one entry for each answer. The arrays
  // share the same records, which are saved as they are when a timer fires.
  tab.saveUserObjectsInABit([gState.statsObject!, history]);
}

/**
 * Reads the state, not the store: it tells what was kept only after a reload.
 */
const whatIsKnown = () => ({
  points: device.gState.statsObject!.numberOfPoints,
  signs: device.gState.languageUnitHistoryObjects.map(({ languageUnitId, ...history }) => [
    languageUnitId,
    history.taskResponsesAndFlashCardResponses.length,
  ]),
});

// A start that can't read the store may begin without the first answer, and the second then goes
// into a new history. The write has to take in what is stored first, which makes 1 + 1 = 2 for
// Hello. The ten seconds leave room for a failed write to be tried again after 5 s.
test.each([
  ['nothing fails', () => {}],
  ['the store fails once at the next start', () => void (device.store.failuresToCome = 1)],
  ['the store fails for the whole next start', () => void (device.store.failuresToCome = 6)],
])('a guest finds everything again when %s', async (_, harm) => {
  await reload();
  answer('Hello');
  await pass(2000);
  harm();
  await reload();
  answer('Hello');
  answer('Bye');
  await pass(10_000);
  await reload();
  const { signs } = whatIsKnown();
  expect(signs.toSorted()).toEqual([
    ['Bye', 1],
    ['Hello', 2],
  ]);
});

test('a write that the store refuses is tried again', async () => {
  await reload();
  // Lets the writes of the start itself finish, so that the failures hit the write that carries
  // the answer.
  await pass(2000);
  answer('Hello');
  device.store.failuresToCome = 3;
  // The first write comes after about 350 + 750 = 1100 ms. Even if each try used up just one
  // failure, the tries at 1.1, 6.1 and 11.1 s would fail and the one at 16.1 s would succeed.
  await pass(20_000);
  await reload();
  expect(whatIsKnown()).toEqual({ points: 10, signs: [['Hello', 1]] });
});

test('an unreadable text is set aside before anything is written', async () => {
  // Cut off in the middle of a key, so it can't be parsed.
  device.store.texts.set('userObjects', '{"languageUnitHistoryObjects":[{"langu');
  await reload();
  answer('Hello');
  await pass(2000);
  const keys = [...device.store.texts.keys()].filter((key) => key.startsWith('userObjects'));
  expect(keys.map((key) => device.store.texts.get(key)!.slice(0, 20))).toContain('{"languageUnitHistor');
  // The broken text and the new one stand side by side under two keys. Had the first been
  // overwritten, there would be one.
  expect(keys).toHaveLength(2);
  await reload();
  expect(whatIsKnown().signs).toEqual([['Hello', 1]]);
});

test('the record of a sign that leaves the curriculum waits for its return', async () => {
  const { Hello, ...others } = device.sampleContent.LUs;
  await reload();
  answer('Hello');
  await pass(2000);
  // Without Hello in the content its history has no place in the state, yet the write that follows
  // for Bye must leave it in the store. So this session knows one sign and the next one two.
  await reload({ ...device.sampleContent, LUs: others, lessons: {}, modules: {} });
  answer('Bye');
  await pass(2000);
  expect(whatIsKnown().signs).toEqual([['Bye', 1]]);
  await reload();
  expect(whatIsKnown().signs).toHaveLength(2);
});

test('after years of learning an answer writes what changed, and the next start joins it with the rest', async () => {
  const LUs = Object.fromEntries(Array.from({ length: 600 }, (_, i) => [`Sign ${i}`, { videoIds: [`v${i}[1s]`] }]));
  const content = { ...device.sampleContent, LUs: { ...device.sampleContent.LUs, ...LUs } };
  // The twelve copies for each sign share one time, so the counts of 12 below also show that
  // joining doesn't fold equal responses of one stored list into one.
  const response = {
    objectType: 'TaskResponse',
    when: '2024-01-01T08:00:00.000Z',
    taskType: 'T',
    answerWasCorrect: true,
  };
  const languageUnitHistoryObjects = Object.keys(LUs).map((languageUnitId) => ({
    objectType: 'LanguageUnitHistory',
    languageUnitId,
    taskResponsesAndFlashCardResponses: Array(12).fill(response),
  }));
  device.store.texts.set('userObjects', JSON.stringify({ languageUnitHistoryObjects, lessonHistoryObjects: [] }));
  const whole = device.store.texts.get('userObjects');
  await reload(content);
  // Three short sessions, each closed and reopened, so that every start has to join the large text
  // with the small one and every write adds to what changed before.
  for (const signs of [['Sign 7'], ['Sign 7', 'Hello'], ['Sign 9']]) {
    for (const sign of signs) answer(sign);
    await pass(2000);
    await reload(content);
  }
  // The large text is the same to the letter: the answers went into the small one alone.
  expect(device.store.texts.get('userObjects')).toBe(whole);
  expect(device.store.texts.get('userObjects-changes')!.length).toBeLessThan(20_000);
  const count = (sign: string) => device.getLUH(sign)!.taskResponsesAndFlashCardResponses.length;
  // Sign 7 was answered in two sessions, 12 + 2 = 14, Sign 9 in one, 12 + 1 = 13, and Sign 8 in
  // none. Hello had no stored history and has its single answer.
  expect(['Sign 7', 'Sign 8', 'Sign 9', 'Hello'].map(count)).toEqual([14, 12, 13, 1]);

  // Much has changed, and the learner leaves.
  for (let i = 0; i < 600; i++) answer(`Sign ${i}`);
  await pass(2000);
  device.saveStatsObj(true);
  await pass(100);
  // With 600 histories changed, everything is written anew and the text of changes goes away. Left
  // in place, it would be joined again at the next start.
  expect(device.store.texts.has('userObjects-changes')).toBe(false);
  await reload(content);
  expect(['Sign 7', 'Sign 8', 'Sign 9', 'Hello'].map(count)).toEqual([15, 13, 14, 1]);
});

test('a signed-in learner’s answers of half a second go up in one request, after the first sync', async () => {
  const { gState } = device;
  const uploads = () => network.log.filter((path) => path.endsWith('updateObjects')).length;
  await reload();
  gState.authToken = openSession(network.store, 'ada');
  network.log = [];
  answer('Hello');
  await pass(1000);
  // Before the first sync the records are only queued under their ids: the device can't know yet
  // what the server has.
  expect([uploads(), Object.keys(gState.objectsToBePushedToServer).sort()]).toEqual([0, ['LUH_Hello', 'StatsObj']]);

  await device.refetchMaybe();
  for (let i = 0; i < 3; i++) answer('Hello');
  await pass(1000);
  expect([uploads(), gState.objectsToBePushedToServer]).toEqual([1, {}]);
  const stored = network.store.get('records/ada', 'LUH_Hello');
  // The single request also brings the answer from before the sync: 1 + 3 = 4.
  expect(stored.taskResponsesAndFlashCardResponses).toHaveLength(4);

  network.getFate = () => ({ isLost: true });
  answer('Bye');
  await pass(1000);
  // A lost request leaves its records in the queue, the statistics included, for a later try.
  expect(Object.keys(gState.objectsToBePushedToServer).sort()).toEqual(['LUH_Bye', 'StatsObj']);
});

test.each([
  ['the line', { isLost: true }],
  ['the server', { status: 500 }],
])('what was learned while %s was down is sent once it is back, without a hand of the learner', async (_, fate) => {
  await reload();
  device.gState.authToken = openSession(network.store, 'ada');
  device.gState.authenticatedUserWasInited = true;
  await device.refetchMaybe();
  network.getFate = () => fate;
  answer('Hello');
  // Ten minutes of failure must not stretch the wait between two tries beyond the 35 s that
  // follow.
  await pass(600_000);
  expect(network.store.ids('records/ada')).not.toContain('LUH_Hello');
  network.getFate = () => ({});
  await pass(35_000);
  expect(network.store.get('records/ada', 'LUH_Hello').taskResponsesAndFlashCardResponses).toHaveLength(1);
  expect(network.store.get('records/ada', 'StatsObj').numberOfPoints).toBe(10);
  network.log = [];
  await pass(600_000);
  // Once the queue is empty, ten more minutes pass without a single request.
  expect(network.log).toEqual([]);
});

test('the points of an answer that falls into a sync reach the server at once', async () => {
  await reload();
  device.gState.authToken = openSession(network.store, 'ada');
  device.gState.authenticatedUserWasInited = true;
  await device.refetchMaybe();
  answer('Hello');
  await pass(2000);
  answer('Hello');
  await pass(400);
  // Not awaited, and started 50 ms after the answer was saved at 350 ms, so that the sync and the
  // upload of that answer overlap. The server must end with 2 × 10 = 20 points and the queue
  // empty.
  device.refetchMaybe();
  await pass(2000);
  expect(network.store.get('records/ada', 'StatsObj').numberOfPoints).toBe(20);
  expect(device.gState.objectsToBePushedToServer).toEqual({});
});

test('a record that the server refuses doesn’t hold back the others', async () => {
  const name = 'x'.repeat(300);
  const { LUs } = device.sampleContent;
  await reload({ ...device.sampleContent, LUs: { ...LUs, [name]: LUs.Hello! } });
  device.gState.authToken = openSession(network.store, 'ada');
  await device.refetchMaybe();
  // The long name stands between two ordinary ones, so a stop at the first refusal would lose Bye.
  // The refused record leaves the queue too, or it would be sent again in vain.
  for (const sign of ['Hello', name, 'Bye']) answer(sign);
  await pass(2000);
  expect(network.store.ids('records/ada')).toEqual(['LUH_Bye', 'LUH_Hello', 'StatsObj']);
  expect(device.gState.objectsToBePushedToServer).toEqual({});
});

test('a slow upload takes nothing back that came after it', async () => {
  network.replacesRecords = true;
  await reload();
  device.gState.authToken = openSession(network.store, 'ada');
  await device.refetchMaybe();
  // The first upload takes 6 s and holds one response. The second answer comes after 2 s and its
  // upload has no delay, so it could overtake the first, which would then put the older history in
  // its place.
  network.getFate = (_, path) => ({ delayMs: path.endsWith('updateObjects') ? 6000 : 0 });
  answer('Hello');
  await pass(2000);
  network.getFate = () => ({});
  answer('Hello');
  await pass(10_000);
  device.saveStatsObj();
  await pass(2000);
  const stored = network.store.get('records/ada', 'LUH_Hello');
  expect(stored.taskResponsesAndFlashCardResponses).toHaveLength(2);
  // The network is shared and beforeEach doesn't reset this flag.
  network.replacesRecords = false;
});

test('the server may change settings, state and units, but no code, no method and nobody’s log-in', async () => {
  // Written as text, because an object literal would take __proto__ as its prototype and
  // JSON.stringify would leave it out. JSON.parse makes it a key of its own, as a real reply
  // would.
  const reply = `{"settingsOverwrite": {"timeToFadeIn": 5, "serverRoot": "https://evil.example", "__proto__": {"polluted": 1}},
    "gStateOverwrite": {"browsePageTab": "x", "authToken": "stolen"},
    "luOverwrites": {"Hello": {"isWord": true, "getId": "x"}, "Unknown": {"isWord": true}},
    "flashMessage": "Hallo"}`;
  await reload();
  network.getFate = () => ({ status: 200, body: reply });
  await device.fetchStatsObjectFromServer();
  await pass(1);
  expect(device.settings).toMatchObject({ timeToFadeIn: 5, serverRoot: expect.not.stringContaining('evil') });
  expect(device.gState).toMatchObject({ browsePageTab: 'x', authToken: null, flashMessage: 'Hallo' });
  expect(device.getLU('Hello')).toMatchObject({ isWord: true, getId: expect.any(Function) });
  // A fresh object would show the key if the reply had reached the prototype that all plain
  // objects share.
  expect({}).not.toHaveProperty('polluted');
});

test('who logs in keeps what was learned in another tab before', async () => {
  // Both tabs use one store. The second writes its answer after the first has loaded, so the first
  // logs in with a state that lacks it and must join it before writing over it.
  const other = await openDevice(device.store);
  await reload();
  await pass(2000);
  other.holdContent();
  other.initStatsObjIfNotAlreadyInited();
  other.gState.statsObject!.setAnswer('why-here', 'For fun!');
  other.saveStatsObj();
  await pass(2000);
  Object.assign(device.gState, { authToken: openSession(network.store, 'ada'), contentDataQueryIsDone: true });
  device.fetchAndSaveUserObjects();
  await pass(2000);
  device.saveStatsObj();
  await pass(2000);
  await reload();
  expect(device.gState.statsObject!.getAnswerObj()).toEqual({ 'why-here': 'For fun!' });
});

test('whoever leaves right after an answer keeps it, also when another tab wrote before', async () => {
  const other = await openDevice(device.store);
  other.holdContent();
  other.initStatsObjIfNotAlreadyInited();
  await reload();
  answer('Bye', other);
  // The other tab writes after about 1100 ms. This one, told of it, reads the store 750 ms later,
  // at about 1850 ms, and so can write at once when the learner leaves.
  await pass(2000);
  answer('Hello');
  device.saveStatsObj(true);
  await reload();
  const { signs } = whatIsKnown();
  expect(signs.toSorted()).toEqual([
    ['Bye', 1],
    ['Hello', 1],
  ]);
});

test('the answer of the second in which another tab logs in or out stays with who gave it', async () => {
  const { store, otherTabs } = await openDevice();
  const tab = await openDevice(store);
  // Nothing of it is called here: loading it is what counts, for what it sets up on the way.
  await import('@/account/logOut');
  tab.holdContent();
  const answerBefore = async (news: 'logged in' | 'logged out') => {
    tab.initStatsObjIfNotAlreadyInited();
    answer('Hello', tab);
    otherTabs.tell(news);
    // One millisecond is far less than the 350 ms that the answer would wait, so only the news
    // from the other tab can have saved it.
    await pass(1);
    await store.farewells;
    // It loads anew.
    tab.crash();
  };
  await answerBefore('logged in');
  const stored = JSON.parse(store.texts.get('userObjects')!);
  // At a log-in the answer stays on the device, as the guest's who gave it.
  expect(stored.statsObject.numberOfPoints).toBe(10);
  expect(stored.languageUnitHistoryObjects).toHaveLength(1);

  store.texts.clear();
  tab.gState.authToken = openSession(network.store, 'ada');
  await answerBefore('logged out');
  // At a log-out it goes to the server under the account, and no response stays on the device. The
  // points are 10, not 20: the tab that crashed began anew.
  expect(network.store.get('records/ada', 'StatsObj').numberOfPoints).toBe(10);
  expect(network.store.ids('records/ada')).toContain('LUH_Hello');
  expect(store.texts.get('userObjects') ?? '').not.toContain('TaskResponse');
});

test('a tab that loads anew after a log-in in another one leaves what that one has stored of it', async () => {
  const { store, otherTabs } = await openDevice();
  const tab = await openDevice(store);
  tab.initStatsObjIfNotAlreadyInited();
  const leave = async () => {
    tab.saveStatsObj(true);
    await pass(1000);
    return JSON.parse(store.texts.get('stateVarsAsyncStorage')!);
  };
  await leave();
  // Stands for what the other tab stores at its log-in. This tab, told of it, must not put its own
  // older state over that when it leaves.
  store.texts.set('stateVarsAsyncStorage', JSON.stringify({ loggedInWithoutCode: true }));
  otherTabs.tell('logged in');
  expect(await leave()).toMatchObject({ loggedInWithoutCode: true });
});

test('what was answered in two tabs at the same time reaches the server together', async () => {
  const tabs = [device, await openDevice(device.store)];
  const token = openSession(network.store, 'ada');
  for (const tab of tabs) {
    tab.holdContent();
    Object.assign(tab.gState, { authToken: token, contentDataQueryIsDone: true });
    tab.fetchAndSaveUserObjects();
    await pass(5000);
  }
  for (const tab of tabs) {
    answer('Hello', tab);
    // Both answers are on their way at once, saved at 350 and 400 ms. The gap also gives them
    // different times, by which joining can tell them apart.
    await pass(50);
  }
  await pass(5000);
  const stored = network.store.get('records/ada', 'LUH_Hello');
  expect(stored.taskResponsesAndFlashCardResponses).toHaveLength(2);
});

test('what a player does in the learner’s name is neither stored nor sent, and what was learned before is', async () => {
  const { gState } = device;
  const knownSigns = (record?: { taskResponsesAndFlashCardResponses: unknown[] }) =>
    record?.taskResponsesAndFlashCardResponses.length;
  const stored = () => JSON.parse(device.store.texts.get('userObjects')!);
  await reload();
  gState.authToken = openSession(network.store, 'ada');
  await device.refetchMaybe();
  answer('Hello');
  // The first answer was saved at 350 ms, before the player takes over. The second one counts in
  // the state, but must get no further.
  await pass(400);
  await device.stopKeepingRecords();
  answer('Hello');
  await pass(2000);
  const afterPlaying = [knownSigns(stored().languageUnitHistoryObjects[0]), stored().statsObject.numberOfPoints];
  // Another device has learned something: all is joined.
  const other = { objectType: 'Stats', numberOfPoints: 5, progressByDevice: { other: { points: 5, msChange: 1 } } };
  // Progress of a device unknown here makes the histories differ, so refetchMaybe fetches and
  // joins everything. That path asks for a write of its own, which must not let the player's
  // answer slip into the store.
  network.store.set('records/ada', 'StatsObj', other);
  await device.refetchMaybe();
  await pass(10_000);
  const afterSync = knownSigns(stored().languageUnitHistoryObjects[0]);
  // A log-out sends what the server lacks.
  device.endSession();
  await pass(60_000);
  const onServer = knownSigns(network.store.get('records/ada', 'LUH_Hello'));
  expect({ afterPlaying, afterSync, onServer }).toEqual({ afterPlaying: [1, 10], afterSync: 1, onServer: 1 });
});
