/*
 * Plays random days of one learner on three apps against a server in memory, and expects that
 * nothing earned is missing in the end. `plan` turns a seed into steps, `play` carries them out
 * and asks the world for a loss, and `shorten` cuts a losing run down before it is reported. The
 * events enter what they do in the world's `Deeds`, against which the end is measured. Further
 * tests play single cases step by step. All share one `world`, so each must `begin` it anew.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { firstSeed, randomFrom } from '@/core/testing/random';
import {
  answer,
  COLLECTIONS,
  finishLesson,
  finishPractice,
  isFavourite,
  isInCollection,
  LESSONS,
  SIGNS,
  toggleFavourite,
  toggleSign,
} from './testing/learner';
import { type App, openWorld, pass, type World } from './testing/world';

/**
 * A learner with a phone, and a computer with two tabs, on the worst of days. Whatever was earned must be on every device
 * in the end. `RUNS=5000` tries more orders of events; `SEED=…` repeats one.
 */
const RUNS = Number(process.env.RUNS ?? 25);
/** What happened last is the most at risk, so most runs are short. */
const MOST_STEPS = 60;

/**
 * What an event has to work with. `pick` draws from the step's own seed, so choices made through
 * it are the same when the step is played again.
 */
interface Happening {
  world: World;
  app: App;
  pick: <T>(list: readonly T[]) => T;
}

/** What can happen, and how often beside the others. */
const events: Record<string, [weight: number, happen: (happening: Happening) => unknown]> = {
  'answers a task': [
    16,
    ({ world, app, pick }) => {
      // The faked clock stands still until something waits, so this is the very time that `answer`
      // writes into its response. An await in between would make the deed impossible to find.
      const [sign, lessonId, when] = [pick(SIGNS), pick(LESSONS), new Date().toISOString()];
      const mistakenFor = pick([true, false, false, false]) ? pick(SIGNS) : undefined;
      // The same condition under which `answer` notes a mistake: a sign without a history has no
      // record that could hold it.
      const isMistaken = mistakenFor && mistakenFor !== sign && app.getLUH(mistakenFor);
      const points = answer(app, sign, lessonId, pick([true, true, false]), mistakenFor);
      const isWhen = (step: { when: string }) => step.when === when;
      world
        .getDeeds()
        .add(app, sign, `LUH_${sign}`, (record) => record.taskResponsesAndFlashCardResponses.some(isWhen), points);
      // The same answer as the lesson's record holds it. Its points were entered with the deed
      // above and must not be added again.
      world
        .getDeeds()
        .add(app, `${sign} in ${lessonId}`, `LH_${lessonId}`, (record) =>
          record.taskResponsesAndInstructionCompletions.some(isWhen),
        );
      if (isMistaken)
        world
          .getDeeds()
          .add(app, `the mistake with ${mistakenFor}`, `LUH_${mistakenFor}`, (record) =>
            record.timesGivenWronglyAsAnswer.includes(when),
          );
    },
  ],
  'finishes a lesson': [
    2,
    ({ world, app, pick }) => {
      const [lessonId, when] = [pick(LESSONS), new Date().toISOString()];
      finishLesson(app, lessonId);
      world
        .getDeeds()
        .add(app, lessonId, 'StatsObj', ({ lessonCompletionHistoriesById }) =>
          lessonCompletionHistoriesById[lessonId]?.completions.some((one: { when: string }) => one.when === when),
        );
    },
  ],
  'finishes a practice session': [
    2,
    ({ world, app }) => {
      const when = new Date().toISOString();
      finishPractice(app);
      world
        .getDeeds()
        .add(app, 'a practice session', 'StatsObj', ({ repSessionCompletions }) =>
          repSessionCompletions.some((one: { whenCompleted: string }) => one.whenCompleted === when),
        );
    },
  ],
  'marks a collection or takes the mark back': [
    2,
    ({ world, app, pick }) => {
      // The mark is looked for by the time of its change, so that taking it back can be found in
      // the records as well as setting it.
      const [id, ms] = [pick(COLLECTIONS), Date.now()];
      toggleFavourite(app, id);
      world.getDeeds().noteMark(
        app,
        `the favourite ${id}`,
        (one) => isFavourite(one, id),
        (records) => Object.values(records.get('StatsObj')?.collectionFaves ?? {}).includes(ms),
      );
    },
  ],
  'puts a sign into a collection or takes it out': [
    4,
    ({ world, app, pick }) => {
      const [sign, ms] = [pick(SIGNS), Date.now()];
      const { id, title } = toggleSign(app, sign);
      // A later change of the same sign will do too. If the records lack the collection or the
      // sign, undefined is compared, which gives false.
      world.getDeeds().noteMark(
        app,
        `${sign} in the collection ${title}`,
        (one) => isInCollection(one, title!, sign),
        (records) => records.get(`TIMES_OF_COLLECTION_${id}`)?.[sign] >= ms,
      );
    },
  ],
  'leaves the app': [2, ({ app }) => app.saveStatsObj(true)],
  'comes back to the app': [4, ({ app }) => app.refetchIfSignedIn()],
  'loses or finds the network': [
    2,
    ({ app: { device } }) => {
      device.isOffline = !device.isOffline;
    },
  ],
  'has a store that fails': [
    1,
    ({ app, pick }) => {
      app.store.failuresToCome = pick([1, 1, 2, 5, 12]);
    },
  ],
  'crashes and opens again': [2, ({ world, app }) => world.crash(app)],
  'logs out': [1, ({ world, app }) => world.logOut(app)],
  'logs in': [3, ({ world, app }) => world.logIn(app)],
  'sleeps a night': [1, () => pass(9 * 3_600_000)],
};
/**
 * Each name stands here as often as its weight, so an even draw respects the weights: 16 of the 42
 * entries are answers.
 */
const names = Object.entries(events).flatMap(([name, [weight]]) => Array<string>(weight).fill(name));

/** Each step has its chances to itself, so that it stays the same when others are left out. */
interface Step {
  name: string;
  who: number;
  seed: number;
  pauseMs: number;
}

function plan(seed: number): Step[] {
  const random = randomFrom(seed);
  // The limit is drawn first, then the length below it: if the inner draw gives 39, there are 1 to
  // 40 steps. That favours short runs, with 60 steps at most. The order of the draws is part of
  // what a seed means; one more in between changes every plan.
  return Array.from({ length: 1 + random(1 + random(MOST_STEPS)) }, () => ({
    name: names[random(names.length)]!,
    who: random(3),
    seed: random(1_000_000),
    pauseMs: 1 + random([200, 1500, 10_000][random(3)]!),
  }));
}

/** Gives what was lost. */
async function play(seed: number, steps: readonly Step[]): Promise<string | null> {
  await world.begin(seed);
  for (const { name, who, seed, pauseMs } of steps) {
    // This `seed` is the step's, not the run's.
    const random = randomFrom(seed);
    await events[name]![1]({ world, app: world.apps[who]!, pick: (list) => list[random(list.length)]! });
    await pass(pauseMs);
  }
  return world.findLoss();
}

/** Leaves out what isn't needed to lose something. */
async function shorten(seed: number, steps: Step[]): Promise<Step[]> {
  let shortest = steps;
  // The pieces left out get smaller: 30, 15, 7, 3 and 1 steps. After a cut that still loses
  // something, `i` stays, because the following steps have moved up to it; otherwise the piece is
  // needed and is skipped.
  for (let size = MOST_STEPS / 2; size >= 1; size = Math.floor(size / 2)) {
    for (let i = 0; i < shortest.length; ) {
      const fewer = shortest.toSpliced(i, size);
      // Any loss counts, not just the one first found.
      if (await play(seed, fewer)) shortest = fewer;
      else i += size;
    }
  }
  return shortest;
}

let world: World;
beforeAll(async () => {
  // The world is opened in real time. Once the timers are faked, time goes on only through `pass`.
  world = await openWorld();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  // Some things happen only the first time that a copy of the app runs.
  await play(1, plan(1));
}, 60_000);

test.each([
  ['a server that joins records', false],
  ['one that replaces them', true],
])(
  `nothing earned is lost in ${RUNS} random orders of events with %s`,
  async (_, replacesRecords) => {
    // `begin` leaves this as it is, so setting it once holds for all runs of the case.
    world.network.replacesRecords = replacesRecords;
    for (let seed = firstSeed; seed < firstSeed + RUNS; seed++) {
      if (!(await play(seed, plan(seed)))) continue;
      const steps = await shorten(seed, plan(seed));
      // Played once more because the shortened steps may lose something else than the full plan
      // did.
      const loss = await play(seed, steps);
      const story = steps.map(({ name, who, pauseMs }) => `${world.apps[who]!.name} ${name}, ${pauseMs} ms`);
      expect.fail(`SEED=${seed} RUNS=1: ${loss}\n${story.join('\n')}`);
    }
  },
  36_000_000,
);

test.each([
  ['is full', ['set'], false],
  ['becomes full', ['set'], true],
  ["can't be opened", ['get', 'set', 'remove', 'keys'], false],
] as const)(
  'what is learned on a device whose store %s reaches the server, and counts once',
  async (_, calls, isLater) => {
    await world.begin(1);
    world.network.getFate = () => ({});
    const [phone] = world.apps;
    let points = 0;
    const learn = async () => {
      points += answer(phone, 'Hello', 'NORMAL_Things', true);
      await pass(20_000);
    };
    // `begin` has started the phone with a working store. For a store that fails from the outset,
    // what it holds must go.
    if (isLater) await learn();
    else phone.store.texts.clear();
    // These calls fail until they are restored, unlike `failuresToCome`, which runs out.
    const failures = calls.map((call) => vi.spyOn(phone.store, call).mockRejectedValue(new Error('No room')));
    // Opening the app again makes its start meet the failing store too. In the other case the app
    // runs on with its memory.
    if (!isLater) await world.crash(phone);
    await world.logIn(phone);
    for (let i = 0; i < 3; i++) {
      await learn();
      phone.refetchIfSignedIn();
      await pass(20_000);
    }
    for (const failure of failures) failure.mockRestore();
    // The log-in may have picked the mistyped address, so the account is found as the only one
    // there is.
    const [userId] = world.network.store.ids('accounts');
    const read = (id: string) => world.network.store.get(`records/${userId}`, id);
    expect(read('StatsObj').numberOfPoints).toBe(points);
    // A right answer gives 20 points here: three make 60 and must leave three responses, or four
    // with 80 if one came before the store was full.
    expect(read('LUH_Hello').taskResponsesAndFlashCardResponses).toHaveLength(points / 20);
  },
);

test('who logs out without network hears that a collection made in another tab would be lost', async () => {
  await world.begin(1);
  world.network.getFate = () => ({});
  const [, tab, otherTab] = world.apps;
  await world.logIn(tab);
  await pass(20_000);
  tab.device.isOffline = true;
  // With `getFate` replaced, `isOffline` alone loses no request, but `logOut` still goes by it.
  world.network.getFate = () => ({ isLost: true });
  toggleSign(tab, 'Hello');
  await pass(20_000);
  // This closes the first tab before logging out, so the collection has to be found through the
  // store they share.
  await world.logOut(otherTab);
  // A token that is still there means that the learner was warned and stayed.
  expect(otherTab.gState.authToken).not.toBeNull();
});

test.each([
  ['made', false],
  ['changed', true],
])('a corrected address takes along the collection that another tab has %s', async (_, isKnown) => {
  await world.begin(1);
  world.network.getFate = () => ({});
  const [, tab, otherTab] = world.apps;
  // Done by hand because `logIn` picks the address by chance, while here the mistyped one must
  // come first.
  const openAccount = async (email: string) => {
    tab.registry.setStateVar!('emailGivenInAuthFlow', email);
    tab.tryAuthCodeFreeLogin();
    await pass(20_000);
    await world.crash(otherTab);
  };
  // With this collection there before the log-in, the other tab's `toggleSign` below changes it
  // instead of making one.
  if (isKnown) toggleSign(tab, 'House');
  await openAccount('adda@example.org');
  const { title } = toggleSign(otherTab, 'Hello');
  await pass(20_000);
  await openAccount('ada@example.org');
  // The name is compared along with the result so that a failure tells which tab lacks the sign.
  for (const app of [tab, otherTab]) expect([app.name, isInCollection(app, title!, 'Hello')]).toEqual([app.name, true]);
});
