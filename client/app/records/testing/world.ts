import { vi } from 'vitest';
import { randomFrom } from '@/core/testing/random';
import { lastCodeFor } from '../../../../server/mailbox.mjs';
import { signedInUserId } from '../../../../server/sessions.mjs';
import { Deeds, type StoredRecord, type StoredRecords } from './Deeds';
import { createStore, openDevice } from './device';
import { type Fate, openNetwork } from './network';

const ADA = 'ada@example.org';
const MISTYPED = 'adda@example.org';
/** What is sent after a log-out gets through in the end. */
const MOST_FAILURES_AFTER_LOG_OUT = 4;
/** As long as it may take until then. */
const LONGEST_FAREWELL_MS = 120_000;
const onboardingIsDone = { hasFinishedWelcomePage: 1, onboardingStatus: 'Completed' };

/** A phone, or a computer whose browser has the app open in several tabs. */
const createDevice = () => ({ store: createStore(), isOffline: false });

/** One running app: a phone's, or a tab of a browser. */
export type App = Awaited<ReturnType<typeof openApp>>;

async function openApp(name: string, device: ReturnType<typeof createDevice>) {
  const logic = await openDevice(device.store);
  // It would count every night through.
  vi.doMock('@/analytics/initTimeTrackingMaybe', () => ({ initTimeTrackingMaybe: () => {} }));
  const app = {
    ...logic,
    ...(await import('@/start/initAuthenticatedUser')),
    ...(await import('@/start/initNonAuthenticatedUser')),
    ...(await import('@/start/listenRefetchOnActive')),
    ...(await import('@/account/sendAuthCode')),
    ...(await import('@/account/tryAuthCodeFreeLogin')),
    ...(await import('@/account/tryAuthCodeSubmit')),
    ...(await import('@/account/tryLogOut')),
    ...(await import('@/collections/createCollection')),
    ...(await import('@/collections/getCollectionBySlug')),
    ...(await import('@/collections/getFavouriteCollections')),
    ...(await import('@/collections/persistUserCollection')),
    ...(await import('@/collections/setOrRemoveAsFavourite')),
    ...(await import('@/core/registry')),
    ...(await import('@/fields/InputFieldObj')),
    name,
    device,
  };
  const { initAuthenticatedUser, initNonAuthenticatedUser } = app;
  Object.assign(app.registry, { initAuthenticatedUser, initNonAuthenticatedUser });
  return app;
}

export const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** Time goes on until something is done. */
async function passUntil(done: Promise<unknown>): Promise<void> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  done.then(end, end);
  while (!isDone) await pass(50);
}

/** A learner's devices, the server, and the account of all that was earned. */
export type World = Awaited<ReturnType<typeof openWorld>>;

export async function openWorld() {
  const network = await openNetwork();
  const laptop = createDevice();
  const apps = [
    await openApp('phone', createDevice()),
    await openApp('tab 1', laptop),
    await openApp('tab 2', laptop),
  ] as const;
  const newcomer = await openApp('new device', createDevice());
  let deeds = new Deeds();
  let lastLogOut = { ms: 0, app: newcomer, failures: 0 };
  /** Of log-outs without network: nothing can be sent after them. */
  let lostTokens = new Set<string>();

  /** Every device is new, and used by a guest. */
  async function begin(seed: number): Promise<void> {
    const random = randomFrom(seed);
    vi.setSystemTime(Date.UTC(2025, 0, 1, 8));
    vi.spyOn(Math, 'random').mockImplementation(() => random(1_000_000) / 1_000_000);
    network.store.clear();
    network.getFate = () => ({});
    deeds = new Deeds();
    lastLogOut.ms = 0;
    lostTokens = new Set();
    for (const app of [...apps, newcomer]) {
      app.crash();
      app.store.texts.clear();
      app.store.texts.set('stateVarsAsyncStorage', JSON.stringify(onboardingIsDone));
      app.store.failuresToCome = 0;
      app.device.isOffline = false;
    }
    for (const app of apps) await start(app);
    network.getFate = chooseFates(random);
  }

  /** Its last records may still be on their way, and without network they would be lost. */
  const isAfterLogOut = () => Date.now() < lastLogOut.ms + LONGEST_FAREWELL_MS;

  function chooseFates(random: (below: number) => number): (token: string) => Fate {
    return (token) => {
      if (lostTokens.has(token)) return { isLost: true };
      const device = apps.find(({ gState }) => gState.authToken === token)?.device;
      if (device?.isOffline && !isAfterLogOut()) return { isLost: true };
      const delayMs = random(4) ? random(300) : random(8000);
      const failure = [null, null, null, { isLost: true }, { replyIsLost: true }, { status: 500 }][random(6)];
      if (failure && isAfterLogOut()) lastLogOut.failures += 1;
      return { delayMs, ...((!isAfterLogOut() || lastLogOut.failures <= MOST_FAILURES_AFTER_LOG_OUT) && failure) };
    };
  }

  /** Opens the app: for who is logged in, else for a guest. */
  async function start(app: App): Promise<void> {
    const { gState, store } = app;
    gState.contentDataQueryIsDone = true;
    Object.assign(gState, JSON.parse(store.texts.get('stateVarsAsyncStorage') ?? '{}'));
    const token = store.texts.get('authToken');
    await passUntil(token ? app.initAuthenticatedUser(token) : app.initNonAuthenticatedUser());
    noteVisit(app);
  }

  function noteVisit(app: App): void {
    if (app === newcomer) return;
    const day = new Date().toISOString().slice(0, 10);
    deeds.add(app, 'a visit', 'StatsObj', ({ daysUserVisitedApp }) =>
      daysUserVisitedApp.some((date: string) => date.startsWith(day)),
    );
  }

  const otherTabsOf = (app: App) => apps.filter((other) => other !== app && other.device === app.device);

  /** A log-in that began without a code ends as soon as the learner uses one elsewhere. */
  function isLoggedIn({ gState }: App): boolean {
    try {
      return !!signedInUserId({ headers: { 'x-auth': gState.authToken }, store: network.store } as never);
    } catch {
      return false;
    }
  }

  async function enterCode(app: App): Promise<void> {
    app.registry.setStateVar!('emailGivenInAuthFlow', ADA);
    await passUntil(app.sendAuthCode());
    const code = new app.InputFieldObj({ id: 'auth-code', value: lastCodeFor(ADA) ?? '0000' });
    app.gState.activeInputFields = [code];
    await passUntil(app.tryAuthCodeSubmit());
  }

  const findAccount = (email: string): string | undefined =>
    network.store.ids('accounts').find((id) => network.store.get('accounts', id).email === email);
  const hasMistyped = (app: App): boolean => isLoggedIn(app) && app.gState.userEmail === MISTYPED;

  /**
   * The first time without a code, then with one. What the learner did as a guest comes along, and so does what they did under
   * a mistyped address. The other tabs load anew.
   */
  async function logIn(app: App): Promise<void> {
    if ((isLoggedIn(app) && !hasMistyped(app)) || app.device.isOffline) return;
    if (findAccount(ADA)) {
      if (hasMistyped(app)) app.gState.pageToGoToWhenInited = 'ProfilePage';
      // A first code ends the log-in with which another app still sends its last records.
      if (lastLogOut.app !== app) await pass(Math.max(0, lastLogOut.ms + LONGEST_FAREWELL_MS - Date.now()));
      await enterCode(app);
    } else {
      // A store that fails just then doesn't keep that nobody has proven the address: its correction would count as another learner's.
      const mayMistype = !network.store.ids('accounts').length && !app.store.failuresToCome;
      app.registry.setStateVar!('emailGivenInAuthFlow', mayMistype && Math.random() < 0.5 ? MISTYPED : ADA);
      const { farewells } = app.store;
      app.tryAuthCodeFreeLogin();
      // The other tabs load anew as soon as they are told.
      for (let ms = 0; ms < 30_000 && farewells === app.store.farewells; ms += 50) await pass(50);
    }
    if (!isLoggedIn(app)) return;
    noteVisit(app);
    for (const tab of otherTabsOf(app)) await crash(tab);
  }

  /**
   * Whoever is asked for a code enters it and tries again; without network they stay. A server that replaces records would
   * lose them to a device that learns on without having heard of them.
   */
  async function logOut(app: App): Promise<void> {
    const { gState, device } = app;
    const { authToken } = gState;
    if (!authToken || hasMistyped(app)) return;
    if (network.replacesRecords) await pass(15_000);
    // By the time that the learner has found the button, what they did is noted.
    else if (device.isOffline) await pass(3000);
    for (const tab of otherTabsOf(app)) end(tab);
    app.store.failuresToCome = 0;
    if (device.isOffline) lostTokens.add(authToken);
    else lastLogOut = { ms: Date.now(), app, failures: isAfterLogOut() ? lastLogOut.failures : 0 };
    await passUntil(app.tryLogOut());
    if (gState.authToken && !device.isOffline) {
      await enterCode(app);
      await passUntil(app.tryLogOut());
    } else if (gState.authToken && JSON.stringify(gState.popupBoxObj?.getText()).includes('@')) {
      // Without network no code comes to the address. Whoever leaves all the same is told of what would be lost, and stays.
      gState.popupBoxObj!.getButton1OnPress()!();
      await pass(5000);
    }
    if (gState.authToken) lostTokens.delete(gState.authToken);
    else noteVisit(app);
    for (const tab of otherTabsOf(app)) await start(tab);
    if (network.replacesRecords) await pass(310_000);
  }

  /** The app is closed from one moment to the next, and opened again. */
  async function crash(app: App): Promise<void> {
    end(app);
    await start(app);
  }

  function end(app: App): void {
    deeds.forgiveCrash(app, readStored(app), network.replacesRecords ? new Map() : readServer());
    app.crash();
  }

  function readServer(): StoredRecords {
    const userId = findAccount(ADA) ?? findAccount(MISTYPED);
    const collection = `records/${userId}`;
    return new Map(network.store.ids(collection).map((id) => [id, network.store.get(collection, id)]));
  }

  /** In the end every device holds everything, also one that is new. Gives what is lacking. */
  async function findLoss(): Promise<string | null> {
    network.getFate = () => ({});
    for (const { device, store } of apps) {
      device.isOffline = false;
      store.failuresToCome = 0;
    }
    await pass(70_000);
    // The first code ends the log-in of the device that has begun without one.
    for (const app of [...apps, ...apps]) await logIn(app);
    for (const app of [...apps, ...apps, ...apps]) {
      app.refetchIfSignedIn();
      await pass(20_000);
    }
    // Collections are fetched when the app is opened. A store that failed at the log-in has lost the token.
    for (const app of [...apps, ...apps]) {
      app.crash();
      await start(app);
      await logIn(app);
      await pass(5000);
    }
    await start(newcomer);
    await logIn(newcomer);
    await pass(5000);
    for (const app of [...apps, newcomer]) {
      const loss = deeds.findLoss(app, readMemory(app));
      if (loss) return `The ${app.name} lacks ${loss}`;
    }
    return null;
  }

  return { network, apps, begin, logIn, logOut, crash, findLoss, getDeeds: () => deeds };
}

function byId({
  languageUnitHistoryObjects = [],
  lessonHistoryObjects = [],
  statsObject,
}: StoredRecord): StoredRecords {
  return new Map([
    ...languageUnitHistoryObjects.map((record: StoredRecord) => [`LUH_${record.languageUnitId}`, record]),
    ...lessonHistoryObjects.map((record: StoredRecord) => [`LH_${record.lessonId}`, record]),
    ...(statsObject ? [['StatsObj', statsObject]] : []),
  ]);
}

function readMemory({ gState }: App): StoredRecords {
  const { languageUnitHistoryObjects, lessonHistoriesByLessonId, statsObject } = gState;
  const lessonHistoryObjects = Object.values(lessonHistoriesByLessonId);
  return byId(JSON.parse(JSON.stringify({ languageUnitHistoryObjects, lessonHistoryObjects, statsObject })));
}

/** With the times of changes to the learner's own collections, under the same names as on the server. */
function readStored({ store }: App): StoredRecords {
  const read = (key: string) => JSON.parse(store.texts.get(key) ?? '{}');
  const collections: [string, StoredRecord][] = Object.entries(read('myCollections'));
  const times = collections.map(([id, { changedAt = {} }]) => [`TIMES_OF_COLLECTION_${id}`, changedAt] as const);
  return new Map([...byId(read('userObjects')), ...byId(read('userObjects-changes')), ...times]);
}
