import { vi } from 'vitest';
import { openSession } from '../../../../server/sessions.mjs';
import { Deeds, type StoredRecord, type StoredRecords } from './Deeds';
import { createStore, openDevice } from './device';
import { type Fate, openNetwork } from './network';
import { randomFrom } from './random';

const RECORDS = 'records/ada';
/** What is sent after a log-out gets through in the end. */
const MOST_FAILURES_AFTER_LOG_OUT = 4;

/** A phone, or a computer whose browser has the app open in several tabs. */
const createDevice = () => ({ store: createStore(), token: null as string | null, isOffline: false });

/** One running app: a phone's, or a tab of a browser. */
export type App = Awaited<ReturnType<typeof openApp>>;
const openApp = async (name: string, device: ReturnType<typeof createDevice>) => ({
  ...(await openDevice(device.store)),
  name,
  device,
});

export const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** Time goes on until something is done. Tells whether it succeeded. */
async function passUntil(done: Promise<unknown>): Promise<boolean> {
  let hasSucceeded: boolean | undefined;
  done.then(
    () => (hasSucceeded = true),
    () => (hasSucceeded = false),
  );
  while (hasSucceeded === undefined) await pass(50);
  return hasSucceeded;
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

  /** Every device is new, and used by a guest. */
  async function begin(seed: number): Promise<void> {
    const random = randomFrom(seed);
    vi.setSystemTime(Date.UTC(2025, 0, 1, 8));
    vi.spyOn(Math, 'random').mockImplementation(() => random(1_000_000) / 1_000_000);
    network.store.clear();
    network.getFate = () => ({});
    deeds = new Deeds();
    for (const app of [...apps, newcomer]) {
      app.crash();
      app.store.texts.clear();
      app.store.failuresToCome = 0;
      Object.assign(app.device, { token: null, isOffline: false });
    }
    for (const app of apps) await start(app);
    network.getFate = chooseFates(random);
  }

  function chooseFates(random: (below: number) => number): (token: string) => Fate {
    const failures = new Map<string, number>();
    return (token) => {
      const device = apps.find((app) => app.device.token === token)?.device;
      if (device?.isOffline) return { isLost: true };
      const delayMs = random(4) ? random(300) : random(8000);
      const failure = [null, null, null, { isLost: true }, { replyIsLost: true }, { status: 500 }][random(6)];
      if (failure && !device) failures.set(token, (failures.get(token) ?? 0) + 1);
      const getsThrough = (failures.get(token) ?? 0) > MOST_FAILURES_AFTER_LOG_OUT;
      return { delayMs, ...(!getsThrough && failure) };
    };
  }

  /** Opens the app: for who is logged in, else for a guest. */
  async function start(app: App): Promise<void> {
    const { gState, store } = app;
    gState.contentDataQueryIsDone = true;
    const stateVars = JSON.parse(store.texts.get('stateVarsAsyncStorage') ?? '{}');
    gState.objectsToBePushedToServer = stateVars.objectsToBePushedToServer ?? {};
    await reachFirstPage(app);
  }

  async function reachFirstPage(app: App): Promise<void> {
    const { gState, device } = app;
    gState.authToken = device.token;
    app.secondaryStorage.init();
    const hasLoaded = await passUntil(device.token ? app.fetchAndSaveUserObjects() : loadForGuest(app));
    app.initStatsObjIfNotAlreadyInited();
    app.registerUserAsVisitingTodayIfNotAlreadyDone();
    if (app !== newcomer) noteVisit(app);
    if (device.token && hasLoaded) app.dealWithObjectsToBePushedToServerLater();
    gState.authenticatedUserWasInited = !!device.token;
    app.saveUserObjectsInABit(gState.statsObject!);
  }

  async function loadForGuest(app: App): Promise<void> {
    const stored = await app.fetchUserObjectsFromAsyncStorage();
    if (stored) app.addUserObjectsToState(stored);
  }

  function noteVisit(app: App): void {
    const day = new Date().toISOString().slice(0, 10);
    deeds.add(app, 'a visit', 'StatsObj', ({ daysUserVisitedApp }) =>
      daysUserVisitedApp.some((date: string) => date.startsWith(day)),
    );
  }

  const otherTabsOf = (app: App) => apps.filter((other) => other !== app && other.device === app.device);

  /** What the learner did as a guest comes along. The other tabs load anew. */
  async function logIn(app: App): Promise<void> {
    if (app.device.token) return;
    app.device.token = openSession(network.store, 'ada');
    await reachFirstPage(app);
    for (const tab of otherTabsOf(app)) await crash(tab);
  }

  /**
   * As the app does it. Not without network: then what only this device has is lost, and nobody can help it. And a server
   * that replaces records would lose them to a device that learns on without having heard of them.
   */
  async function logOut(app: App): Promise<void> {
    const { device, store } = app;
    if (!device.token || device.isOffline) return;
    if (network.replacesRecords) await pass(15_000);
    for (const tab of otherTabsOf(app)) end(tab);
    store.failuresToCome = 0;
    device.token = null;
    app.endSession();
    Object.assign(app.gState, app.freshCopy({ ...app.resetOnLogout }));
    app.secondaryStorage.reset();
    await passUntil(app.settleRecordWrites());
    await store.remove(await store.keys());
    for (const tab of [app, ...otherTabsOf(app)]) await start(tab);
    if (network.replacesRecords) await pass(310_000);
  }

  /** The app is closed from one moment to the next, and opened again. */
  async function crash(app: App): Promise<void> {
    end(app);
    await start(app);
  }

  function end(app: App): void {
    const onServer = new Map(network.store.ids(RECORDS).map((id) => [id, network.store.get(RECORDS, id)]));
    deeds.forgiveCrash(app, readStored(app), network.replacesRecords ? new Map() : onServer);
    app.crash();
  }

  /** In the end every device holds everything, also one that is new. Gives what is lacking. */
  async function findLoss(): Promise<string | null> {
    network.getFate = () => ({});
    for (const { device, store } of apps) {
      device.isOffline = false;
      store.failuresToCome = 0;
    }
    await pass(70_000);
    for (const app of apps) await logIn(app);
    for (const app of [...apps, ...apps, ...apps]) {
      app.refetchMaybe();
      await pass(20_000);
    }
    newcomer.device.token = openSession(network.store, 'ada');
    await start(newcomer);
    for (const app of [...apps, newcomer]) {
      const loss = deeds.findLoss(app, readMemory(app));
      if (loss) return `The ${app.name} lacks ${loss}`;
    }
    await pass(10_000);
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

function readStored({ store }: App): StoredRecords {
  const read = (key: string) => byId(JSON.parse(store.texts.get(key) ?? '{}'));
  return new Map([...read('userObjects'), ...read('userObjects-changes')]);
}
