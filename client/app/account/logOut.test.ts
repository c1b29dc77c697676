/*
 * Plays log-ins, log-outs and a deleted account on a simulated device and network, with the
 * server's own session functions, and looks for what a user leaves behind. signInAndLearn spreads
 * traces of one learner over memory, device and server; each test then ends or changes the session
 * and checks what remains or was uploaded. Device and network are opened once, so each test starts
 * from what the one before it left.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { openDevice } from '@/records/testing/device';
import { openNetwork } from '@/records/testing/network';
import { closeSessionsOfDeleted, openSession } from '../../../server/sessions.mjs';

let network: Awaited<ReturnType<typeof openNetwork>>;
let device: Awaited<ReturnType<typeof openDevice>>;
let account: typeof import('./logOut') & typeof import('./saveAuthToken') & typeof import('./fetchAndSaveUserInfo');

beforeAll(async () => {
  network = await openNetwork();
  device = await openDevice();
  account = {
    ...(await import('./logOut')),
    ...(await import('./saveAuthToken')),
    ...(await import('./fetchAndSaveUserInfo')),
  };
  const { registry } = await import('@/core/registry');
  // Takes the place of the guest's start, which logOut calls at its end. It loads whatever is
  // still stored, so a record left on the device would turn up in memory, too.
  registry.initNonAuthenticatedUser = async () => {
    const stored = await device.fetchUserObjectsFromAsyncStorage();
    if (stored) device.addUserObjectsToState(stored);
    device.initStatsObjIfNotAlreadyInited();
    return null;
  };
  // Promises are not faked and go on by themselves; what waits for a timeout moves only when a
  // test lets time pass.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: Date.UTC(2040, 0, 1) });
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
}, 60_000);
afterAll(() => {
  vi.useRealTimers();
});

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** A learner named Ada, whose every trace on the device holds her name or that of her sign. */
async function signInAndLearn(): Promise<void> {
  const { gState, store } = device;
  device.holdContent();
  gState.contentDataQueryIsDone = true;
  network.store.set('accounts', 'ada', { firstName: 'Ada', email: 'ada@example.org' });
  await account.saveAuthToken(openSession(network.store, 'ada'));
  await account.fetchAndSaveUserInfo();
  device.initStatsObjIfNotAlreadyInited();
  await device.refetchMaybe();
  const history = new device.LanguageUnitHistory({ languageUnit: device.getLU('Hello')! });
  history.wasShownInTask();
  device.saveUserObjectsInABit([gState.statsObject!, history]);
  device.secondaryStorage.addVal('DONE_LESSONS', 'NORMAL_Things');
  await pass(3000);
  // Makes sure there is something to remove: on an empty device the search for traces would prove
  // nothing.
  expect([...store.texts.keys()]).toEqual(
    expect.arrayContaining(['authToken', 'userInfoObjectStr', 'userObjects', 'secondaryArrStorage']),
  );
  // The first key has to go with a log-out. The other two have to stay, and the last one shows
  // that LUH_ counts only at the start of a key.
  store.texts.set('LUH_Hello', 'from an older build').set('deviceId', 'phone').set('my LUH_notes', 'others’');
}

/**
 * Gives null when nothing is found, otherwise the list of the words that were.
 */
const tracesOfAda = () =>
  JSON.stringify([...device.store.texts, device.gState.userId, device.gState.languageUnitHistoryObjects]).match(
    /Ada|ada|Hello|NORMAL_Things/g,
  );

test.each([
  ['at rest', () => {}],
  ['with saves that wait', () => device.saveUserObjectsInABit(device.getLUH('Hello')!)],
  ['with a write under way', () => device.saveStatsObj(true)],
  ['with a reply that comes late', () => void device.refetchMaybe()],
  ['when the store fails', () => void (device.store.failuresToCome = 2)],
])('a log-out %s leaves nothing of the user', async (_, keepBusy) => {
  await signInAndLearn();
  // With replies this slow, what keepBusy sends is still on its way when the log-out begins.
  network.getFate = () => ({ delayMs: 5000 });
  keepBusy();
  const uploads = network.log.length;
  const loggingOut = account.logOut();
  // Outlasts the pauses between the tries to remove the data, 4200 ms together, as well as a
  // delayed reply.
  await pass(20_000);
  await loggingOut;
  network.getFate = () => ({});
  expect(tracesOfAda()).toBeNull();
  expect(device.gState).toMatchObject({ authToken: null, userEmail: null, activePage: 'WelcomePage' });
  expect(device.secondaryStorage.getArr('DONE_LESSONS')).toEqual([]);
  expect(device.store.texts.get('deviceId')).toBe('phone');
  expect(device.store.texts.has('my LUH_notes')).toBe(true);
  // One further request is let through: with 7 logged before the log-out, index 7 may be filled,
  // but nothing from index 8 on.
  expect(network.log.slice(uploads + 1)).toEqual([]);
});

test('all that was learned reaches the account of a corrected address, also while that is still being opened', async () => {
  await signInAndLearn();
  device.gState.authenticatedUserWasInited = true;
  await account.saveAuthToken(openSession(network.store, 'adam'));
  device.saveUserObjectsInABit(new device.LanguageUnitHistory({ languageUnit: device.getLU('Bye')! }));
  await pass(3000);
  // LUH_Hello was learned before the change of account and LUH_Bye after it.
  expect(network.store.ids('records/adam')).toEqual(['LUH_Bye', 'LUH_Hello', 'StatsObj']);
});

test('an account that was deleted on another device is forgotten here, too, and none of it comes back', async () => {
  await signInAndLearn();
  closeSessionsOfDeleted(network.store, 'ada');
  // With getUserObjects lost, the news of the deletion has to come from the request for the user
  // info.
  network.getFate = (_, path) => ({ isLost: path.endsWith('getUserObjects') });
  // The expectation is attached before time passes, so the rejection finds a handler when it
  // comes.
  const asking = expect(account.fetchAndSaveUserInfo()).rejects.toThrow('410');
  await pass(500);
  await asking;
  expect(tracesOfAda()).toBeNull();

  // At once there is a new account for the same address.
  network.getFate = () => ({});
  device.gState.userEmail = 'ada@example.org';
  await account.saveAuthToken(openSession(network.store, 'new'));
  // A minute in which anything of the old account that still waited would be uploaded to the new
  // one.
  await pass(60_000);
  expect(network.store.ids('records/new')).toEqual([]);
});
