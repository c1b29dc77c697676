/*
 * Lets the player loose on sample content with fake timers, and checks when it starts and stops,
 * what it presses and what it leaves alone. Some tests start the loop with `algoStep`, which then
 * reschedules itself; others call `pickClickable` for one step at a time. In both cases a step
 * goes on only while the test advances the clock. Each test gets a new player and new stats.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import DeleteUserPage from '@/account/DeleteUserPage';
import { deleteAccount } from '@/account/deleteAccount';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { getCourseLessons } from '@/course/getCourseLessons';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent } from '@/course/testing/sampleContent';
import { enterLesson } from '@/engine/enterLesson';
import { holdPages } from '@/engine/testing/holdPages';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { goPage } from '@/navigation/goPage';
import { Stats } from '@/records/Stats';
import { agreeToNextPlaythrough } from './mayPlay';
import { PlaythroughAlgo } from './PlaythroughAlgo';

/**
 * Vitest lifts `vi.mock` above the imports, so a function used in its factory must be hoisted
 * along with it.
 */
const { confirm } = vi.hoisted(() => ({ confirm: vi.fn(async (_question: string) => false) }));
vi.mock('@/account/deleteAccount', () => ({ deleteAccount: vi.fn() }));
vi.mock('@/platform/alert', () => ({ confirm, alert: async () => {} }));
vi.mock('@/platform/deviceStore', async () => ({
  deviceStore: (await import('@/records/testing/device')).createStore(),
}));

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
let player: PlaythroughAlgo;

beforeEach(() => {
  vi.useFakeTimers();
  vi.restoreAllMocks();
  holdContent(everythingContent);
  holdPages();
  gState.statsObject = new Stats();
  settings.skipAuthRequests = true;
  settings.playthroughTurnedOff = false;
  player = new PlaythroughAlgo();
});

test('it starts only when the learner agrees, now or with a full reset', async () => {
  confirm.mockResolvedValue(false);
  await player.algo();
  expect(confirm).toHaveBeenCalledOnce();
  expect(gState.playthroughMode).toBeNull();
  await agreeToNextPlaythrough();
  await player.algo();
  expect(gState.playthroughMode).toBe(true);
  // Longer than the 1000 ms for which `askOnce` drops further questions, so the next start can ask
  // again.
  await pass(2000);
  await player.algo();
  expect(confirm).toHaveBeenCalledTimes(2);
});

test('it takes lessons of every kind to their end, until it is turned off', async () => {
  // One call is enough, as each step schedules the next; the loop below only passes time.
  player.algoStep();
  for (const lesson of getCourseLessons()) {
    if (lesson.getFragmentsByLuId() || lesson.getIfRepLesson()) continue;
    enterLesson(lesson);
    // At most 600 seconds of fake time for a lesson, and fewer once the player is off the lesson
    // page.
    for (let i = 0; i < 600 && gState.activePage === 'LessonPage'; i++) await pass(1000);
    // The id stands on both sides only so that a failure names the lesson.
    expect([lesson.id, gState.statsObject!.getLessonCompletionHistory(lesson)?.completions.length]).toEqual([
      lesson.id,
      1,
    ]);
  }
  settings.playthroughTurnedOff = true;
  // Gives a step that was under way, and the timer already set, time to run out before the spy
  // counts calls.
  await pass(5000);
  const step = vi.spyOn(player, 'pickClickable');
  await pass(5000);
  expect(step).not.toHaveBeenCalled();
});

test('it fills the empty fields of the page and no others', async () => {
  goPage('WelcomeEmailPage');
  // One field gets a value, one stays empty, and one is moved to another page, so only the second
  // should be filled.
  const [name, email, elsewhere] = (['name', 'email', 'name'] as const).map((id) => new InputFieldObj({ id }));
  name!.setValue('Ada');
  elsewhere!.page = 'LogInPage';
  gState.activeInputFields = [name!, email!, elsewhere!];
  // A step does nothing on a page younger than 700 ms, so the page must age first.
  await pass(1000);
  player.pickClickable();
  await pass(30_000);
  expect(name!.value).toBe('Ada');
  expect(email!.value).toMatch(/^rundo\+\w+@example.com$/);
  expect(elsewhere!.value).toBe('');
});

test('it finds the one way on among much else, and presses nothing that leads out of the app', async () => {
  const pressed = new Set<string>();
  const show = (page: string, ways: Record<string, string>) => {
    goPage(page);
    // None of these labels matches the pattern for ways on, so the player has to learn from its
    // presses where each one leads.
    const labels = [...Array.from({ length: 30 }, (_, i) => `toy ${i}`), 'DevUserDropUpButton', ...Object.keys(ways)];
    const press = (label: string) => () => {
      pressed.add(label);
      // A toy leads nowhere, so its page counts as its target. After 9 seconds there a toy weighs
      // 1 / 10³ = 0.001, while a way to a page seen for 1 second weighs 1 / 2³ = 0.125.
      if (ways[label]) pages[ways[label]]!();
    };
    gState.clickables = Object.fromEntries(labels.map((label) => [label, press(label)]));
  };
  const pages: Record<string, () => void> = {
    HomePage: () => show('HomePage', { on: 'ModulePage' }),
    ModulePage: () => show('ModulePage', { back: 'HomePage', on: 'ProfilePage' }),
    ProfilePage: () => show('ProfilePage', { back: 'ModulePage' }),
  };
  pages.HomePage!();
  // A press comes 300 ms into a round, which leaves the new page 700 ms until the next pick, just
  // the age a step asks for.
  for (let i = 0; i < 600; i++) {
    await pass(1000);
    player.pickClickable();
  }
  expect(gState.pageHistory).toContain('ProfilePage');
  expect(pressed).not.toContain('DevUserDropUpButton');
});

test('it never agrees to delete the account', async () => {
  gState.authToken = 'token';
  // The choice between buttons is random, so a single pass would prove little.
  for (let i = 0; i < 50; i++) {
    goPage('ProfilePage');
    goPage('DeleteUserPage');
    // Nothing renders the page here; it is constructed by hand so that its buttons can be read
    // from the active page settings below.
    new DeleteUserPage({});
    const buttons = [gState.activePageSettings!.getButton1()!, gState.activePageSettings!.getButton2()!];
    gState.clickables = Object.fromEntries(buttons.map((button) => [`Button ${button.getTextId()}`, button.onPress!]));
    await pass(1000);
    player.pickClickable();
    await pass(1000);
    // Holds only if a button was pressed that leads back, so a player that pressed nothing would
    // fail as well.
    expect(gState.activePage).toBe('ProfilePage');
  }
  expect(deleteAccount).not.toHaveBeenCalled();
});

test('what fails is reported, and a page without a way on is left', async () => {
  goPage('HomePage');
  gState.clickables.broken = () => {
    throw new Error('broken');
  };
  player.algoStep();
  await pass(3000);
  gState.clickables = {};
  goPage('ProfilePage');
  // Beyond the 15 seconds that the player waits on a page with nothing to press before it goes to
  // the home page.
  await pass(20_000);
  expect(gState.activePage).toBe('HomePage');
  // At least two reports: one for the press that threw and one for the dead end.
  expect(gState.reportLog!.length).toBeGreaterThan(1);
  settings.playthroughTurnedOff = true;
});
