/*
 * Checks the measures that LanguageUnitHistory derives from its responses: recall scores, recent
 * repetition, the last mistake and the split into days. Most cases are short strings of events,
 * which historyOf plays through the real recording methods at set times. The clock then returns to
 * NOW, from which the expected ages are counted.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FlashCardResponse } from '@/course/FlashCardResponse';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import '@/tasks/taskTypeDescriptors';
import { TaskResponse } from '@/tasks/TaskResponse';
import { LanguageUnitHistory } from './LanguageUnitHistory';

const NOW = Date.UTC(2025, 0, 30, 12);
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

beforeEach(() => {
  // Only Date is faked, other timers run as usual.
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  holdContent();
});

/** r right, w wrong, h right in a hard task, 1 2 3 a flashcard's rating, ! taken for another sign. An hour apart. */
function historyOf(events: string, hoursAgo = [...events].map((_, i) => events.length - i)): LanguageUnitHistory {
  // Without given hours "rrw" happens 3, 2 and 1 hours ago, so the newest event is one hour old.
  const history = new LanguageUnitHistory({ languageUnit: getLU('Hello')! });
  [...events].forEach((event, i) => {
    // The clock is moved for each event because userWronglyGaveThisLuAsAnswer takes the time from
    // it and not from an argument.
    vi.setSystemTime(NOW - hoursAgo[i]! * HOUR);
    const when = new Date();
    if (event === '!') history.userWronglyGaveThisLuAsAnswer();
    else if (Number(event))
      history.userRespondedToFlashCard(new FlashCardResponse({ when, selfRating: Number(event) }));
    else {
      // Spelling from a video stands for the hard tasks, picking from two translations for the
      // easy ones.
      const taskType = event === 'h' ? 'SPELL_FROM_VIDEO' : 'SEE_SIGN_PICK_FROM_2_TEXT_TRANSLATIONS';
      history.userRespondedToTask(new TaskResponse({ when, taskType, answerWasCorrect: event !== 'w' }));
    }
  });
  vi.setSystemTime(NOW);
  return history;
}

test.each([
  ['', 1],
  ['r', 2],
  ['rr', 2.5],
  ['rrr', 3],
  ['rrrrr', 3],
  ['rrrrrr', 4],
  ['rrrrrrw', 1],
  ['rrrrrrwr', 2],
  ['h', 3],
  ['rh', 3],
  ['rrh', 4],
  ['hh', 4],
  ['3', 3],
  ['rr2', 1],
  ['rr1r', 2],
  ['rrrrrr!', 1],
  ['rrrrrr!r', 2],
])('after "%s" the recall score is %d', (events, score) => {
  const history = historyOf(events);
  expect(history.getRecallScore()).toBe(score);
  const stored = JSON.parse(JSON.stringify(history));
  // A history that was stored and read again must score the same. The sign is handed in anew, as
  // the stored record holds only its id.
  expect(new LanguageUnitHistory({ ...stored, languageUnit: getLU('Hello')! }).getRecallScore()).toBe(score);
});

test.each([
  ['rrr', [0.3, 0.2, 0.1], 189],
  ['rr', [20 * 24, 3], 46],
  ['rrw', [3, 2, 1], 0],
  ['r', [1], 63],
  ['r', [91 * 24], 0],
])('"%s" %j hours ago counts %d as recent repetition', (events, hoursAgo, score) => {
  // An answer from the last hour, its edge included, lies in all eight windows: 1 + 2 + 3 + 5 + 7
  // + 10 + 15 + 20 = 63, and three of them make 189. A wrong answer at the end leaves no run, so
  // 0.
  expect(historyOf(events, hoursAgo).getMuchRecentRepetitionWithUserRecallScore()).toBe(score);
});

test.each([
  ['', [], '0'],
  ['r', [1], '1'],
  ['hh', [2, 1], '3'],
  // Two days, a rating and a task: 2 × 1.2 × (1 + 0.5 / 2) × 2
  ['r3', [24, 1], '6'],
])('the finer measure of "%s" %j hours ago is %s', (events, hoursAgo, value) => {
  expect(historyOf(events, hoursAgo).getRecallScoreFloat()).toBe(value);
});

test.each([
  ['rr', null],
  ['wr', 2],
  ['r!r', 2],
  ['!', 1],
])('the last mistake in "%s" was %j hours ago', (events, hoursAgo) => {
  // A null in the table stays null, for a history without mistakes.
  expect(historyOf(events).getWhenLastMistake()).toEqual(hoursAgo && new Date(NOW - hoursAgo * HOUR));
});

test('a damaged answer costs that answer alone', () => {
  const stored = JSON.parse(JSON.stringify(historyOf('rhr')));
  // Three broken entries go between the first and second answer, and the first then loses its
  // time. The two later answers must survive in their order.
  stored.taskResponsesAndFlashCardResponses.splice(1, 0, { objectType: 'TaskResponse' }, null, {
    when: 'x',
    taskType: 'T',
  });
  stored.taskResponsesAndFlashCardResponses[0].when = 'garbage';
  stored.shownTaskCount = 'many';
  stored.timesGivenWronglyAsAnswer = [null, 'garbage', new Date(NOW - DAY).toISOString()];
  const revived = new LanguageUnitHistory({ ...stored, languageUnit: getLU('Hello')! });
  expect(revived.getTaskResponses().map(({ taskType }) => taskType)).toEqual([
    'SPELL_FROM_VIDEO',
    'SEE_SIGN_PICK_FROM_2_TEXT_TRANSLATIONS',
  ]);
  // A count that is no number starts again at 0.
  expect(revived.shownTaskCount).toBe(0);
  expect(revived.timesGivenWronglyAsAnswer).toEqual([new Date(NOW - DAY)]);
});

test('a late evening is one day, also across midnight', () => {
  const history = historyOf('');
  // Hours from local midnight: 22 to 26 is ten in the evening to two at night, 4 hours and one
  // day. 21 to 27 is 6 hours across midnight and so two days.
  const at = (hours: number) => new Date(new Date(2025, 0, 10).getTime() + hours * HOUR);
  const areDifferent = (a: number, b: number) => history.datesAreFromDifferentDays(at(a), at(b));
  expect([areDifferent(22, 26), areDifferent(21, 27), areDifferent(1, 23), areDifferent(1, 26)]).toEqual([
    false,
    true,
    false,
    true,
  ]);
});
