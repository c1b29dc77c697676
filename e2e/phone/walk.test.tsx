/*
 * Plays a learner who acts at random, yet the same way for the same day, and checks after each
 * step that the app still works and has lost nothing learned. `walk` holds all the state: the
 * running app, the counters at the last check, and what the server should know of each account.
 * One step is a deed, a wait until the page shows something and can be pressed, then `check`. The
 * deeds read `app` when they run, as a restart puts another one in its place. A failure names the
 * day and the last twenty deeds.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { expect, jest, test } from '@jest/globals';
import { createChance } from '@/core/testing/random';
import { isIos, phone } from './native/phone';
import { askServer } from './native/requests';
import { leaveApp, openLink, pressBack, returnToApp } from './native/system';
import { type App, openApp, reopenApp } from './openApp';

/** A day is the seed of its walk: of the clock, of what the learner does, and of all chance in the app. */
const { WALK_DAYS } = process.env;
const days = WALK_DAYS?.split(',') ?? ['2027-01-16'];
const STEPS = WALK_DAYS ? 250 : 150;

const HOUR_MS = 3_600_000;
/** By a real clock. */
const LONGEST_STEP_MS = 60_000;
/**
 * Some of these lead nowhere on purpose: the names with `Nothing`, and the last one, whose percent
 * escape is cut short so that `decodeURIComponent` throws on it.
 */
const links = [
  ...['HomePage', 'ProfilePage', 'WelcomePage', 'DeleteUserPage', 'DictionaryPage'].map((page) => `page/${page}`),
  ...['browse/Ball', 'collection/Food', 'collection/Nothing', 'lesson/CHAT_Fingerspelling_Tips', 'lesson/Nothing'],
  ...['log-in', 'collections', '%E0%A4%A'],
];
const texts = ['Ball', 'a', 'Ada', '😀', ' ', '1234', 'ha'.repeat(200), '%', 'Ada [name]'];
/**
 * The first group must be the whole name, the second only its end: "Lektion starten" matches by "
 * starten", while "Nächste Lektion" does not match.
 */
const leadsOn =
  /^(Los geht’s|Starten|Später|Vielleicht später|Antwort|Gut|OK)$|(Weiter|Nächstes|Prüfen| starten|lernen)$/;

/** What the app tells its makers though all is well, or only the line is bad. */
const notes =
  /^(Ntv-err-SnSt|LuIllustrationLayer missing|Temporary homepage-hack|A link to .* names nothing|setInputFieldErrorMessage #1)|^Video never started .*- hasReportedFailure.*FALSE:|Network Error/s;

/** Chance that repeats itself. */
const getChance = (day: string) => createChance(Date.parse(day) / 86_400_000);

type View = App['screen']['root'];
const isText = (thing: unknown) => typeof thing === 'string';
/**
 * A label wins, even an empty one, since `??` passes over only null and undefined. Without one,
 * the text of the host elements inside is joined by spaces.
 */
const getName = (view: View): string =>
  view.props.accessibilityLabel ??
  view.props['aria-label'] ??
  view
    .findAll((part: View) => isText(part.type))
    .flatMap((part: View) => part.children.filter(isText))
    .join(' ');

/** How much of what, which can only grow. */
type Learned = Record<string, number>;

/**
 * Flattens points, practice, answers per sign and completions per lesson into one record, so that
 * `findLost` can compare all of them alike. Needs `statsObject` to be set.
 */
function readLearned({ gState }: App): Learned {
  const stats = gState.statsObject!;
  const learned: Learned = { points: stats.getNumberOfPoints(), practice: stats.getRepSessionCompletions().length };
  for (const [id, { completions }] of Object.entries(stats.lessonCompletionHistoriesById))
    learned[id] = completions.length;
  for (const history of gState.languageUnitHistoryObjects)
    learned[history.getId()] = history.taskResponsesAndFlashCardResponses.length;
  return learned;
}

/**
 * A name that is gone counts as lost, as undefined >= 3 is false; a new name is ignored. Points
 * going from 30 to 20 give "points: 30 → 20". Without a `before` there is nothing to lose.
 */
const findLost = (before: Learned = {}, now: Learned): string[] =>
  Object.keys(before).flatMap((name) => (now[name]! >= before[name]! ? [] : `${name}: ${before[name]} → ${now[name]}`));

/** Who deletes an account may open another one with its address. */
const getAccount = ({ gState: { authToken, userEmail, registeredAt } }: App): string | null =>
  authToken && userEmail && registeredAt && `${userEmail} of ${registeredAt.toISOString()}`;

async function getCode(email: string): Promise<string> {
  const reply = await askServer(`${process.env.EXPO_PUBLIC_SERVER_ROOT}/__dev/code?email=${email}`);
  return (await reply.json()).code ?? '0000';
}

/** Else nobody would know where it stood still. */
async function failLater(deed: string): Promise<never> {
  // Nothing cancels this timer when the deed wins the race, so one is left over from each step.
  // With `ref: false` they don't keep the process alive.
  await wait(LONGEST_STEP_MS, undefined, { ref: false });
  throw new Error(`${deed} never ended`);
}

async function walk(day: string): Promise<void> {
  const chance = getChance(day);
  // The app gets a generator of its own with the same seed. If both shared one, each number the
  // app draws would shift what the learner does next.
  Math.random = getChance(day);
  const pick = <Item,>(items: readonly Item[]): Item => items[Math.floor(chance() * items.length)]!;
  // Day and platform are part of the address, so that walks on the same server don't meet in one
  // account.
  const emails = ['ada', 'ben'].map((name) => `${name}.${day}@${isIos ? 'ios' : 'android'}.example.org`);
  let app = openApp(null, Date.parse(`${day}T12:00`));
  let here: Learned = {};
  // By account, the counters that the server must be able to give back after a later log-in.
  const onServer = new Map<string, Learned>();

  const timesPressed = new Map<string, number>();
  const getTimesPressed = (view: View) => timesPressed.get(getName(view)) ?? 0;
  const findAll = (wanted: string) => app.screen.root.findAll((view: View) => view.type === wanted);
  const findPressable = () =>
    app.screen
      .queryAllByRole(/./, { disabled: false })
      .filter(({ props }) => props.onClick && !props.accessibilityState?.disabled);

  // The default is worked out at each call, from the page as it is then; passing undefined asks
  // for it too. Of three draws the least pressed name wins, so counts of 4, 0 and 2 give the
  // second.
  async function press(views = findPressable()): Promise<string> {
    if (!views.length) return 'finds nothing to press';
    // What is new draws the eye.
    const [view] = [pick(views), pick(views), pick(views)].sort((a, b) => getTimesPressed(a) - getTimesPressed(b));
    // Read before the touch, which may change the view or take it off the screen.
    const name = getName(view!);
    timesPressed.set(name, getTimesPressed(view!) + 1);
    await app.touch(view!);
    return `presses "${name}"`;
  }

  async function type(): Promise<string> {
    const { activePage, emailGivenInAuthFlow } = app.gState;
    // This stays only where nothing better is known: the code page gets the real code, so that a
    // log-in can succeed, and pages asking for an address get one in about four of five cases.
    let text = pick(texts);
    if (activePage === 'AuthCodePage') text = await getCode(emailGivenInAuthFlow!);
    else if (/LogIn|Email/.test(activePage) && chance() < 0.8) text = pick(emails);
    await app.type(text);
    return `types "${text}"`;
  }

  async function answer(): Promise<string> {
    const task = app.gState.activeTask!;
    const { answerRight, answerWrong }: typeof import('@/tasks/testing/answerTask') =
      require('@/tasks/testing/answerTask');
    const choose = chance() < 0.7 ? answerRight : answerWrong;
    await app.feel(() => {
      // Something may be chosen already.
      task.reset();
      choose(task);
    });
    // The button may be missing, and then choosing was all there is to do. The name hides the
    // outer `check` in here.
    const check = app.find('Prüfen');
    if (check) await app.touch(check);
    return `answers ${task.taskType}`;
  }

  // Leaves the app in the background; the caller has to bring it back or start it anew.
  async function sleep(): Promise<string> {
    const hours = pick([0, 0.01, 9, 24, 24 * 8]);
    await app.feel(leaveApp);
    // Moves the clock without firing the timers in between: 0.01 h is 36 s, the longest absence
    // eight days.
    jest.setSystemTime(Date.now() + hours * HOUR_MS);
    return `is away for ${hours} h`;
  }

  // Tries what gets furthest first: the open task, then a text field half of the time, then a
  // button that leads on, and only then anything that can be pressed.
  function goOn(): Promise<string> {
    if (app.gState.activeTask && app.find('Prüfen')) return answer();
    if (findAll('TextInput').length && chance() < 0.5) return type();
    const views = findPressable().filter((view) => leadsOn.test(getName(view)));
    return press(views.length ? views : undefined);
  }

  // Weights and deeds. They add up to 57, so `press` comes up in 20 of 57 draws, about 35 %, and
  // `restart` in 2. The functions have names because `failLater` reports them.
  const deeds: [number, () => string | Promise<string>][] = [
    [20, press],
    [20, goOn],
    [
      3,
      async function logInOrOut() {
        // Has to be read first, as it is null once the log-out is done.
        const account = getAccount(app);
        const tab = app.find('Profil', 'tab');
        if (tab) await app.touch(tab);
        // Nobody logs out by a slip.
        await app.pass(2000);
        const button = app.find(/^(Abmelden|Anmelden|Ich habe schon ein Konto)$/);
        const what = await press(button && [button]);
        await app.pass(1000);
        // `here` is still the state of the last check, from before the log-out. With a line that
        // answers at once, all of it should have reached the server.
        if (account && !app.gState.authToken && phone.isOnline && !phone.answerMs) onServer.set(account, here);
        return what;
      },
    ],
    [
      3,
      async function goBack() {
        // There is no back button here, so the step goes to an ordinary press.
        if (isIos) return press();
        await app.feel(pressBack);
        if (phone.isInFront) return 'goes back';
        await app.feel(returnToApp);
        return 'goes back, out of the app';
      },
    ],
    [
      2,
      async function leave() {
        const what = await sleep();
        await app.feel(returnToApp);
        return what;
      },
    ],
    [
      2,
      async function followLink() {
        const what = await sleep();
        const link = `palvido://${pick(links)}`;
        await app.feel(() => openLink(link));
        return `${what}, comes back by ${link}`;
      },
    ],
    [
      2,
      async function restart() {
        const what = await sleep();
        phone.openingLink = chance() < 0.3 ? `palvido://${pick(links)}` : null;
        phone.isInFront = true;
        // The deeds and `check` see the new app from here on, while `here` stays, so whatever the
        // restart forgets shows up as lost.
        app = reopenApp();
        return `${what} and starts it again by ${phone.openingLink ?? 'its icon'}`;
      },
    ],
    [
      2,
      function changeLine() {
        phone.isOnline = chance() < 0.7;
        // With 0 listed twice, two of five draws answer without delay.
        phone.answerMs = pick([0, 0, 300, 4000, 30_000]);
        return phone.isOnline ? `waits ${phone.answerMs} ms for answers` : 'is offline';
      },
    ],
    [
      3,
      async function waitABit() {
        await app.pass(pick([500, 2000, 6000]));
        return 'waits';
      },
    ],
  ];
  const bag = deeds.flatMap(([times, deed]) => Array<typeof deed>(times).fill(deed));

  function check(tokenBefore: string | null): void {
    const { gState, problems } = app;
    const account = getAccount(app);
    const learned = readLearned(app);
    // Only leaving an account excuses smaller counters. A guest has no token before, so what was
    // learned as a guest must survive the log-in.
    const hasLeft = tokenBefore && tokenBefore !== gState.authToken;
    const isInStep = account && gState.serverObjCallSucceeded;
    const reports = (gState.reportLog ?? []).filter((report) => !notes.test(report.join()));
    const lost = [
      ...(hasLeft ? [] : findLost(here, learned)),
      ...(isInStep ? findLost(onServer.get(account), learned) : []),
    ];
    here = learned;
    // Only when nothing waits to be sent does the server surely have these counters. It comes
    // after the comparison, which needs the older ones.
    if (isInStep && !Object.keys(gState.objectsToBePushedToServer).length) onServer.set(account, learned);
    expect({ problems, reports, lost }).toEqual({ problems: [], reports: [], lost: [] });
  }

  const trail: string[] = [];
  try {
    for (let step = 0; step < STEPS; step++) {
      const { authToken } = app.gState;
      // Long enough in one go to finish something.
      const isDiligent = step % 120 >= 60;
      // Steps 60 to 119 and 180 to 239 only go on; the others draw from the bag.
      const deed = isDiligent ? goOn : pick(bag);
      const what = await Promise.race([deed(), failLater(deed.name)]);
      trail.push(`${step} ${what}`);
      await app.until(
        () => app.gState.activePage && app.getTexts().length + findAll('LottieAnimationView').length,
        'A page',
      );
      await app.until(() => findPressable().length, 'A way on');
      check(authToken);
    }
  } catch (error) {
    // Running that day again repeats the same deeds. Setting `WALK_DAYS` only lets the walk go on
    // longer, up to 250 steps.
    throw new Error(`WALK_DAYS=${day} ends after:\n${trail.slice(-20).join('\n')}\n\n${(error as Error).message}`);
  }
}

for (const day of days) test(`whatever a learner does on ${day}, the app goes on and forgets nothing`, () => walk(day));
