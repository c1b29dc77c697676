import { beforeAll, expect, test, vi } from 'vitest';
import { openSession } from '../../../server/sessions.mjs';
import { openDevice } from './testing/device';
import { type Fate, openNetwork } from './testing/network';

const SIGNS = ['Hello', 'Bye', 'House', 'Book', 'Tree'];
const LESSONS = ['NORMAL_Things', 'STATICS_Hello'];
const RECORDS = 'records/ada';
const RUNS = Number(process.env.RUNS ?? 200);

interface Answer {
  when: number;
  sign: string;
}
type Device = Awaited<ReturnType<typeof openDevice>> & {
  token: string;
  isOffline: boolean;
  answers: Answer[];
};
let network: Awaited<ReturnType<typeof openNetwork>>;
let devices: [Device, Device];

beforeAll(async () => {
  network = await openNetwork();
  const open = async (): Promise<Device> => ({ ...(await openDevice()), token: '', isOffline: false, answers: [] });
  devices = [await open(), await open()];
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: Date.UTC(2025, 0, 1) });
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** Starts the app for the signed-in learner with what the device has stored. */
async function start(device: Device): Promise<void> {
  const { gState, store } = device;
  device.endSession();
  device.holdContent();
  gState.contentDataQueryIsDone = true;
  const stateVars = JSON.parse(store.texts.get('stateVarsAsyncStorage') ?? '{}');
  gState.objectsToBePushedToServer = stateVars.objectsToBePushedToServer ?? {};
  gState.authToken = device.token;
  let isLoading = true;
  device.fetchAndSaveUserObjects().finally(() => {
    isLoading = false;
  });
  while (isLoading) await pass(100);
  device.initStatsObjIfNotAlreadyInited();
  device.dealWithObjectsToBePushedToServerLater();
  gState.authenticatedUserWasInited = true;
  device.saveUserObjectsInABit(gState.statsObject!);
}

/** A device that knows nothing yet. */
async function logIn(device: Device): Promise<void> {
  device.store.texts.clear();
  device.store.failuresToCome = 0;
  Object.assign(device, { token: openSession(network.store, 'ada'), isOffline: false, answers: [] });
  await start(device);
}

/** The learner answers a task: what the lesson records and saves. */
function answer(device: Device, sign: string, lessonId: string, isRight: boolean, mistakenFor?: string): void {
  const { gState } = device;
  const lessonHistory = device.getOrCreateLessonHistory(device.getLesson(lessonId)!);
  const history = device.getLUH(sign) ?? new device.LanguageUnitHistory({ languageUnit: device.getLU(sign)! });
  device.dealWithObject(history);
  const response = new device.TaskResponse({
    when: new Date(),
    taskType: 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS',
    answerWasCorrect: isRight,
    mainLuId: sign,
  });
  history.wasShownInTask();
  history.userRespondedToTask(response);
  if (mistakenFor) device.getLUH(mistakenFor)?.userWronglyGaveThisLuAsAnswer();
  lessonHistory.userRespondedToTask(response);
  gState.statsObject!.userRespondedToTask(response);
  gState.statsObject!.addPoints(isRight ? 10 : 0);
  device.saveUserObjectsInABit([gState.statsObject!, history, lessonHistory]);
  device.answers.push({ when: Date.now(), sign });
}

function leave(device: Device): void {
  device.saveStatsObj(true);
}

function comeBack(device: Device): void {
  device.refetchMaybe();
}

const timesOf = (device: Device, sign: string): number[] =>
  device.getLUH(sign)?.taskResponsesAndFlashCardResponses.map(({ when }) => when.getTime()) ?? [];

function whatIsKnown(device: Device) {
  return {
    signs: SIGNS.map((sign) => [sign, timesOf(device, sign), device.getLUH(sign)?.getRecallScore()]),
    lessons: LESSONS.map((id) =>
      device.gState.lessonHistoriesByLessonId[id]?.taskResponsesAndInstructionCompletions?.map(({ when }) => +when),
    ),
    points: device.gState.statsObject!.numberOfPoints,
  };
}

/** Random numbers that come again with their seed. */
function randomFrom(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    state = (state * 48271) % 2147483647;
    return state % below;
  };
}

const answersIn = (text: string): Set<number> =>
  new Set([...text.matchAll(/"when":"([^"]+)"/g)].map(([, when]) => new Date(when!).getTime()));

/** What the device's store has. Only that outlives a crash. */
const storedAnswers = ({ store }: Device): Set<number> =>
  answersIn([...store.texts].flatMap(([key, text]) => (key.startsWith('userObjects') ? text : [])).join());

function answersOnServer(): Set<number> {
  const ids = network.store.ids(RECORDS).filter((id) => id.startsWith('LUH_'));
  return answersIn(JSON.stringify(ids.map((id) => network.store.get(RECORDS, id))));
}

test(`no recorded answer disappears in ${RUNS} random orders of events on two devices`, async () => {
  for (let run = 0; run < RUNS; run++) {
    const seed = Number(process.env.SEED) || 1 + Math.floor(performance.now() * 1000) + run;
    await randomRun(seed).catch((cause) => {
      throw new Error(`With SEED=${seed}: ${cause.message}`, { cause });
    });
  }
}, 600_000);

async function randomRun(seed: number): Promise<void> {
  const random = randomFrom(seed);
  const pick = <T>(list: readonly T[]): T => list[random(list.length)]!;
  vi.setSystemTime(Date.UTC(2025, 0, 1));
  network.store.clear();
  network.getFate = (token): Fate => {
    const device = devices.find((one) => one.token === token);
    if (device?.isOffline) return { isLost: true };
    const delayMs = random(4) ? random(300) : random(8000);
    return pick(
      [{}, {}, {}, { isLost: true }, { replyIsLost: true }, { status: 500 }].map((fate) => ({ ...fate, delayMs })),
    );
  };
  for (const device of devices) await logIn(device);

  /** Answers of devices that are no longer signed in. */
  const leftBehind: Answer[] = [];
  const events: ((device: Device) => unknown)[] = [
    ...Array(8).fill((device: Device) =>
      answer(device, pick(SIGNS), pick(LESSONS), random(3) > 0, random(6) ? undefined : pick(SIGNS)),
    ),
    leave,
    comeBack,
    comeBack,
    (device) => {
      device.isOffline = !device.isOffline;
    },
    (device) => {
      device.store.failuresToCome = random(12);
    },
    async (device) => {
      const stored = storedAnswers(device);
      device.answers = device.answers.filter(({ when }) => stored.has(when));
      await start(device);
    },
    // The learner logs out, the last one to have written to the server. Later another device goes on.
    async (device) => {
      await pass(15_000);
      const onServer = answersOnServer();
      const stats = network.store.get(RECORDS, 'StatsObj');
      if (+new Date(stats?.lastClientUpdate) !== +(device.gState.statsObject!.lastClientUpdate ?? 0)) return;
      if (!device.answers.every(({ when }) => onServer.has(when))) return;
      leftBehind.push(...device.answers);
      await logIn(device);
      await pass(310_000);
    },
  ];
  for (let i = 0; i < 60; i++) {
    await pick(events)(pick(devices));
    await pass(1 + random(random(3) ? 1500 : 10_000));
    for (const device of devices)
      for (const { when, sign } of device.answers)
        if (!timesOf(device, sign).includes(when) && !storedAnswers(device).has(when))
          throw new Error(`${sign} at ${when} is gone from a device`);
  }

  network.getFate = () => ({});
  for (const device of devices) device.store.failuresToCome = 0;
  await pass(20_000);
  for (let round = 0; round < 3; round++)
    for (const device of devices) {
      comeBack(device);
      await pass(20_000);
    }
  const [a, b] = devices.map(whatIsKnown);
  expect(a).toEqual(b);
  for (const { when, sign } of [...leftBehind, ...devices.flatMap(({ answers }) => answers)])
    expect(timesOf(devices[0], sign)).toContain(when);
  for (const sign of SIGNS)
    expect(timesOf(devices[0], sign)).toEqual(timesOf(devices[0], sign).toSorted((x, y) => x - y));
}
