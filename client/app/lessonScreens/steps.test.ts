/*
 * Checks the timing of chats and of signed conversation lines against a fake clock. Each test
 * enters a sample lesson, starts a step the way a screen would, moves the clock by hand and then
 * reads gState, the step or a mocked callback. Boundaries are tested from both sides, one
 * millisecond before and exactly on time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { EventName } from '@/core/EventName';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { getLesson } from '@/course/getLesson';
import { holdContent } from '@/course/testing/sampleContent';
import { enterLesson } from '@/engine/enterLesson';
import { pressContinueInChat } from '@/engine/pressContinueInChat';
import { pressContinueInConversation } from '@/engine/pressContinueInConversation';
import { holdPages } from '@/engine/testing/holdPages';
import { Stats } from '@/records/Stats';
import { answerChatStep } from './answerChatStep';
import { playChatStep, timeToWaitBeforeShowing } from './playChatStep';
import { watchSign } from './watchSign';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  holdContent();
  holdPages();
  gState.activePage = 'HomePage';
  gState.authToken = 'token';
  gState.userObjectsHaveBeenFetched = true;
  gState.statsObject = new Stats();
});
afterEach(() => vi.useRealTimers());

const enter = (id: string) => enterLesson(getLesson(id)!);
const countMessages = () => gState.activeChatSteps!.length;

test('a chat has the rhythm of someone typing', () => {
  enter('CHAT_First');
  const show = vi.fn();
  playChatStep(gState.activeChatStep!, show);
  // The first message has nothing to wait for, so its reading time of 1800 ms alone decides: at
  // 1799 nothing has moved, and one more millisecond brings the question.
  vi.advanceTimersByTime(1799);
  expect(countMessages()).toBe(1);
  vi.advanceTimersByTime(1);
  expect(countMessages()).toBe(2);

  const question = gState.activeChatStep!;
  const [yes, no] = question.getOptions()!;
  playChatStep(question, show);
  answerChatStep(question, no!);
  expect([countMessages(), gState.activeChatStep!.getText()]).toEqual([3, 'Bis bald!']);
  playChatStep(gState.activeChatStep!, show);
  // A reply to a choice is held back for 1500 ms. Its reading timer would fire only at 1500 + 1800
  // = 3300, so the message count is not touched here.
  vi.advanceTimersByTime(1499);
  expect([show.mock.calls.length, gState.chatStepIsNotFinished]).toEqual([0, true]);
  vi.advanceTimersByTime(1);
  expect([show.mock.calls.length, gState.chatStepIsNotFinished]).toEqual([1, false]);

  // The buttons of the question are still there.
  answerChatStep(question, yes!);
  // Answering a question a second time must not add another message.
  expect(countMessages()).toBe(3);
});

test('a chat that was left stands still, and Continue works when it comes back', () => {
  enter('CHAT_First');
  const stop = playChatStep(gState.activeChatStep!, () => {});
  // Stopping clears the timers, so even ten seconds later the chat has not gone on by itself.
  stop();
  vi.advanceTimersByTime(10_000);
  expect(countMessages()).toBe(1);

  playChatStep(gState.activeChatStep!, () => {});
  vi.advanceTimersByTime(1800);
  answerChatStep(gState.activeChatStep!, gState.activeChatStep!.getOptions()![0]!);
  // The trailing call stops the step while it is still waiting. The timers that would have reset
  // the flag are gone by then, so the stop function has to reset it itself.
  playChatStep(gState.activeChatStep!, () => {})();
  expect(gState.chatStepIsNotFinished).toBe(false);
});

test('who comes back to a chat from another page waits for its newest message only', () => {
  enter('CHAT_First');
  vi.advanceTimersByTime(1000);
  pressContinueInChat();
  const question = gState.activeChatStep!;
  answerChatStep(question, question.getOptions()![0]!);
  const reply = gState.activeChatStep!;
  expect(timeToWaitBeforeShowing(reply)).toBe(1500);
  reply.leadsTo = 4;
  pressContinueInChat();
  // Continue has made another step the active one, and a step that is not active has no wait.
  expect(timeToWaitBeforeShowing(reply)).toBe(0);
});

// Each row holds the end of the title, whether the slow button is on, the event that is sent, and
// the milliseconds from then until the line counts as seen.
test.each<[string, boolean, string | undefined, number]>([
  ['ended', false, 'Sign greet_g1_ab[3s] finished playing', 0],
  ['ended slowly', true, 'Sign greet_g1_ab[3s] finished playing', 500],
  ['could not be played', false, 'Problems with sign greet_g1_ab[3s]', 0],
  ['never told', false, undefined, 8000],
])('a conversation goes on once its sign %s', (_, isSlow, event, ms) => {
  enter('CONVO_First');
  gState.speedButtonIsSelected = isSlow;
  const line = gState.activeConversationStep!;
  const redraw = vi.fn();
  watchSign(line, redraw);
  // Without an event the clock stops at 7999, and the single millisecond added further down
  // completes the 8000. With an event it does not move before the event is sent.
  vi.advanceTimersByTime(ms && !event ? ms - 1 : 0);
  expect(line.whetherSignHasBeenSeenByUser()).toBe(false);
  if (event) notify(event as EventName);
  expect(line.whetherSignHasBeenSeenByUser()).toBe(!ms);
  vi.advanceTimersByTime(event ? ms : 1);
  // One redraw only: whichever of the events and the timer comes first ends the watch for the
  // rest.
  expect([line.whetherSignHasBeenSeenByUser(), redraw.mock.calls.length]).toEqual([true, 1]);
  pressContinueInConversation();
  expect(gState.activeConversationSteps).toHaveLength(2);
});
