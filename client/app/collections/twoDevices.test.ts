/*
 * Plays random changes, restarts and log-outs on two devices of one user, over a network that
 * delays, loses or fails requests, and compares both with a plain set of what must be left. One
 * generator draws the steps as well as the fates of the requests, so a failure names its seed for
 * a replay. Timers are faked and move on only while pass runs, so each step ends with it.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { createStore, openDevice } from '@/records/testing/device';
import { type Fate, openNetwork } from '@/records/testing/network';
import { openSession } from '../../../server/sessions.mjs';

const ID = 'Abc123xyz';
const RUNS = Number(process.env.RUNS ?? 25);
/** Each is added once and perhaps taken out again: so there is no doubt what must be left. */
const SIGNS = ['Hello', 'Bye', 'I', 'You', 'Yes', 'No', 'House', 'Book', 'Ball', 'Tree', 'Happy', 'A', '1'];

let network: Awaited<ReturnType<typeof openNetwork>>;

async function open(store?: ReturnType<typeof createStore>) {
  const device = await openDevice(store);
  return {
    ...device,
    ...(await import('./fetchCollectionsForUser')),
    ...(await import('./persistUserCollection')),
    token: '',
  };
}
type Device = Awaited<ReturnType<typeof open>>;

beforeAll(async () => {
  network = await openNetwork();
  // performance isn't in this list, so the seeds taken from it below still differ from one test
  // run to the next.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const signsOn = ({ gState }: Device): string[] => gState.myCollections[ID]?.getIdArr() ?? [];

/** Starts the app with what the device has stored. */
async function start(device: Device): Promise<void> {
  // Copied first and put back below, so the new start finds the stored texts whatever endSession
  // does to them.
  const kept = [...device.store.texts];
  // Unlike a log-out, a crash tells the server nothing.
  device.gState.authToken = null;
  device.endSession();
  for (const [key, text] of kept) device.store.texts.set(key, text);
  device.holdContent();
  device.gState.authToken = device.token;
  device.fetchCollectionsForUser();
  await pass(1);
}

/** What the server lacks must get there now; the tabs of one browser go together. */
async function logOutAndIn(device: Device, devices: Device[]): Promise<void> {
  const { getFate } = network;
  // Put back right after the loop without waiting, so the good line counts only for requests whose
  // fate is asked for while endSession runs.
  network.getFate = () => ({});
  const tabs = devices.filter(({ store }) => store === device.store);
  for (const { endSession } of tabs) endSession();
  network.getFate = getFate;
  device.store.texts.clear();
  for (const tab of tabs) await start(tab);
}

function change(device: Device, sign: string): void {
  const collection = device.gState.myCollections[ID]!;
  if (signsOn(device).includes(sign)) collection.removeThing(sign);
  else collection.addThing(sign);
  device.persistUserCollection(collection);
}

test.each([
  ['devices', () => undefined],
  ['tabs of one browser', createStore],
])(
  'two %s fill one collection: all is there at last, and what was removed stays away',
  async (_, makeStore) => {
    // Tabs share this one store; for devices it is undefined, and openDevice is left to provide
    // one.
    const store = makeStore();
    const devices = [await open(store), await open(store)];
    for (let run = 0; run < RUNS; run++) {
      // With SEED set, every run repeats that one seed, so RUNS=1 is enough for a replay.
      const seed = Number(process.env.SEED) || 1 + Math.floor(performance.now() * 1000) + run;
      await randomRun(devices, seed).catch((cause) => {
        throw new Error(`With SEED=${seed}: ${cause.message}`, { cause });
      });
    }
  },
  600_000,
);

async function randomRun(devices: Device[], seed: number): Promise<void> {
  let state = seed;
  const random = (below: number) => {
    // For a seed below the modulus the product stays under 2^53 and is exact. Seed 1 gives 48271,
    // so random(6) returns 1.
    state = (state * 48271) % 2147483647;
    return state % below;
  };
  const steps: string[] = [];
  network.store.clear();
  network.store.set('collectionOwners', ID, { userId: 'ada' });
  network.store.set('records/ada', `COLLECTION_${ID}`, { id: ID, slug: ID, title: 'Bei Oma', idArr: [] });
  network.getFate = (): Fate => {
    // Two of the six fates are undisturbed. The draw uses the run's generator, so one request more
    // or less changes the steps that follow.
    const fate = [{}, {}, { delayMs: 3000 }, { isLost: true }, { replyIsLost: true }, { status: 500 }][random(6)]!;
    steps.push(`   ${JSON.stringify(fate)}`);
    return fate;
  };
  for (const device of devices) {
    device.store.texts.clear();
    device.token = openSession(network.store, 'ada');
    await start(device);
  }
  const unused = [...SIGNS];
  const expected = new Set<string>();
  for (let step = 0; step < 25; step++) {
    const number = random(2);
    const device = devices[number]!;
    const held = signsOn(device).filter((sign) => expected.has(sign));
    const action = random(8);
    // Of eight actions, 0 and 1 remove, 2 to 5 add, 6 restarts and 7 logs out. With nothing held,
    // random(1) gives index 0 of an empty list: no sign, and the step only lets time pass.
    const sign = action < 2 ? held[random(held.length || 1)] : action < 6 && unused.pop();
    if (sign && device.gState.myCollections[ID]) {
      steps.push(`${number} ${expected.has(sign) ? 'removes' : 'adds'} ${sign}`);
      // delete returns false for a sign that wasn't expected, which makes this an addition. A
      // removed sign doesn't return to unused, so none is added twice.
      if (!expected.delete(sign)) expected.add(sign);
      // The second one's clock is an hour ahead.
      const now = Date.now();
      vi.setSystemTime(now + number * 3_600_000);
      change(device, sign);
      // The collection isn't on this device yet, so the sign stays available for a later step.
      vi.setSystemTime(now);
    } else if (sign) unused.push(sign);
    else if (action === 6) {
      steps.push(`${number} starts anew`);
      await start(device);
    } else if (action === 7) {
      steps.push(`${number} logs out and in again`);
      await logOutAndIn(device, devices);
    }
    // 5000 outlasts the delay of 3000 ms; 0 and 10 let the next step overtake a request under way.
    await pass([0, 10, 5000][random(3)]!);
  }
  // In the end the line is good, and each is opened until all have heard of all.
  await pass(60_000);
  network.getFate = () => ({});
  // Two rounds, because the first device's first start can't fetch what the second one sends only
  // at its own.
  for (const device of [...devices, ...devices]) {
    await start(device);
    await pass(1000);
  }
  for (const device of devices) expect(signsOn(device).toSorted(), steps.join('\n')).toEqual([...expected].toSorted());
}
