/*
 * Checks that a waiting page moves on once and only while it is mounted, that a question outlasts
 * repeated preparation until something replaces it, and that the questions' texts are translated.
 * The tests share one joyPageSetup, so the page it saw last carries over from one to the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { goFurther } from '@/navigation/goFurther';
import { trans } from '@/texts/trans';
import JoyLoadingAllDeafSignersPage from './JoyLoadingAllDeafSignersPage';
import { joyPageSetup } from './joyPageSetup';

vi.mock('@/navigation/goFurther', () => ({ goFurther: vi.fn() }));

beforeEach(() => {
  vi.useFakeTimers();
  vi.mocked(goFurther).mockClear();
});
afterEach(() => vi.useRealTimers());

test.each([
  ['goes on by itself', false, 1],
  ['moves nobody who has left it', true, 0],
])('a waiting page %s', async (_, isLeft, moves) => {
  const page = new JoyLoadingAllDeafSignersPage({});
  page.componentDidMount();
  await vi.advanceTimersByTimeAsync(6400);
  expect(goFurther).not.toHaveBeenCalled();
  // Leaves between 6400 and 6600 ms, while the wait is still running, so that it ends after the
  // page has gone.
  if (isLeft) page.componentWillUnmount();
  await vi.advanceTimersByTimeAsync(200);
  expect(goFurther).toHaveBeenCalledTimes(moves);
});

test('a page keeps its question until something else replaces it', () => {
  joyPageSetup.doFunForPageMaybe('JoyAskWhyHerePage');
  const question = gState.activeQuestionaireStep!;
  joyPageSetup.doFunForPageMaybe('JoyAskWhyHerePage');
  expect(gState.activeQuestionaireStep).toBe(question);
  // The page name stays the same here, so only the missing question can make the setup run again.
  gState.activeQuestionaireStep = null;
  joyPageSetup.doFunForPageMaybe('JoyAskWhyHerePage');
  expect(gState.activeQuestionaireStep).toMatchObject({ id: 'why-here', selectedOptions: [] });
});

test('the mascot speaks German', () => {
  for (const page of ['JoyAskLearningGoalPage', 'JoyStreakGoalPage', 'JoyAskWhyHerePage']) {
    joyPageSetup.doFunForPageMaybe(page);
    const { headerId, options } = gState.activeQuestionaireStep!;
    const textIds = options.flatMap((option) => [option.textId, option.greyTextId, option.responseId]);
    // Options may lack a grey text or a response; the undefined in their place is skipped.
    for (const id of [headerId, ...textIds]) if (id) expect(trans(id)).not.toBe(id);
  }
});
