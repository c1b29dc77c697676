import { beforeEach, expect, test, vi } from 'vitest';
import { InputFieldObj } from '@/account/InputFieldObj';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { getCourseLessons } from '@/course/getCourseLessons';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent } from '@/course/testing/sampleContent';
import { enterLesson } from '@/engine/enterLesson';
import { holdPages } from '@/engine/testing/holdPages';
import { goPage } from '@/navigation/goPage';
import { Stats } from '@/records/Stats';
import { agreeToNextPlaythrough } from './mayPlay';
import { PlaythroughAlgo } from './PlaythroughAlgo';

const { confirm } = vi.hoisted(() => ({ confirm: vi.fn(async (_question: string) => false) }));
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
  await pass(2000);
  await player.algo();
  expect(confirm).toHaveBeenCalledTimes(2);
});

test('it takes lessons of every kind to their end, until it is turned off', async () => {
  player.algoStep();
  for (const lesson of getCourseLessons()) {
    if (lesson.getFragmentsByLuId() || lesson.getIfRepLesson()) continue;
    enterLesson(lesson);
    for (let i = 0; i < 600 && gState.activePage === 'LessonPage'; i++) await pass(1000);
    expect([lesson.id, gState.statsObject!.getLessonCompletionHistory(lesson)?.completions.length]).toEqual([
      lesson.id,
      1,
    ]);
  }
  settings.playthroughTurnedOff = true;
  await pass(5000);
  const step = vi.spyOn(player, 'pickClickable');
  await pass(5000);
  expect(step).not.toHaveBeenCalled();
});

test('it fills the empty fields of the page and no others', async () => {
  goPage('WelcomeEmailPage');
  const [name, email, elsewhere] = (['name', 'email', 'name'] as const).map((id) => new InputFieldObj({ id }));
  name!.setValue('Ada');
  elsewhere!.page = 'LogInPage';
  gState.activeInputFields = [name!, email!, elsewhere!];
  player.pickClickable();
  await pass(30_000);
  expect([name, email, elsewhere].map((field) => field!.value)).toEqual(['Ada', settings.testEmail, '']);
});

test('what was seldom pressed comes first, and what the page lacks never', async () => {
  goPage('HomePage');
  const press = vi.fn();
  const add = (label: string, rate?: number) => player.addFun(() => press(label), rate, label);
  add('old');
  goPage('LessonPage');
  for (const label of ['new', 'Mobile navbar HomePage', 'RepetitionWithCardsOption Easy']) add(label);
  add('often', 3);
  player.labelToCount.set('often', 2);
  goPage('LessonPage');
  gState.activePage = 'ModulePage';
  await pass(1000);
  // The last share of the whole.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  registry.logConsole = [];
  player.pickClickable();
  await pass(1000);
  expect(registry.logConsole).toEqual([
    'Labels:',
    '- new [2]',
    '- Mobile navbar HomePage [0]',
    '- RepetitionWithCardsOption Easy [0]',
    '- often [1.5]',
    'Clicking: often',
  ]);
  expect(press.mock.calls).toEqual([['often']]);
  expect(player.labelToCount.get('often')).toBe(3);
});
