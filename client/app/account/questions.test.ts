/*
 * Presses options one by one, saves after each press as the app would, and compares the stored
 * answer, the bubble's text and the serialised statistics. A second table checks how a number of
 * minutes is read from a text.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { Stats } from '@/records/Stats';
import type { TextId } from '@/texts/TextId';
import { QuestionaireStep } from './QuestionaireStep';
import { saveQuestionaireAnswer } from './saveQuestionaireAnswer';
import { getFirstInteger } from './WithNMinutesADayPage';

vi.mock('@/records/saveStatsObjInABit');

const options = ['a', 'b', 'c'].map((textId) => ({
  textId: textId as TextId,
  responseId: textId === 'c' ? undefined : (`${textId}!` as TextId),
}));

beforeEach(() => {
  gState.statsObject = new Stats();
});

// A second press takes an option back: 'bab' leaves only a. With a single choice the later press
// wins, so 'ab' ends at b. Several answers come in the order of the options, not of the presses.
test.each([
  [false, 'ab', 'b', 'b!'],
  [false, 'aa', undefined, 'header'],
  [true, 'cba', ['a', 'b', 'c'], 'a!'],
  [true, 'bac', ['a', 'b', 'c'], 'a!'],
  [true, 'bab', ['a'], 'a!'],
  [true, 'aa', [], 'header'],
])('several: %s, after pressing %s: %j', (multipleChoice, presses, answer, bubble) => {
  const question = new QuestionaireStep({ id: 'why-here', headerId: 'header' as TextId, multipleChoice, options });
  gState.activeQuestionaireStep = question;
  for (const press of presses) {
    question.optionWasClicked(question.getOptions().find((option) => option.getId() === press)!);
    saveQuestionaireAnswer();
  }
  const stats = gState.statsObject!;
  expect([stats.getAnswer('why-here'), question.getSpeechBubbleTextId()]).toEqual([answer, bubble]);
  // The statistics hold a list in each case: no answer becomes [], 'b' becomes ['b'], and a list
  // stays as it is.
  expect(JSON.parse(JSON.stringify(stats)).reasonsForLearning).toEqual([answer ?? []].flat());
});

test.each([
  ['60+ minutes per day', 60],
  ["I'm not sure", undefined],
])('%s: %s', (text, minutes) => expect(getFirstInteger(text)).toBe(minutes));
