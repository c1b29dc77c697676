/*
 * Checks which group a history falls into and which three signs getNext3LUsToRepeat returns.
 * Histories are made with chosen ages and recorded through dealWithObject, while `answer` plays a
 * learner's flashcard rating. The clock stands still and Math.random is fixed, so orders can be
 * compared exactly; tests about chance replace or restore that mock.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { Collection } from '@/course/Collection';
import { FlashCardResponse } from '@/course/FlashCardResponse';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import { addUserObjectsToState } from '@/records/addUserObjectsToState';
import { dealWithObject } from '@/records/dealWithObject';
import { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { TaskResponse } from '@/tasks/TaskResponse';
import { chooseHistoryGroup } from './chooseHistoryGroup';
import { getNext3LUsToRepeat } from './getNext3LUsToRepeat';
import { RepSession } from './RepSession';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const now = Date.UTC(2025, 5, 1, 12);

beforeEach(() => {
  vi.useFakeTimers({ now });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // 0.9 lies above both limits in considerSwitchingAround, so the three signs keep their order.
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  holdContent(contentData);
});

/** A history of task answers, or of flashcard ratings, this long ago. */
function history(id: string, ages: number[], { isRight = true, isCard = false } = {}): LanguageUnitHistory {
  // Ages are milliseconds before `now`, and the callers here list the oldest first. A right answer
  // on a card becomes rating 3, a wrong one rating 1.
  const responses = ages.map((age) => {
    const when = new Date(now - age);
    if (isCard) return new FlashCardResponse({ when, selfRating: isRight ? 3 : 1 });
    return new TaskResponse({ when, taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', answerWasCorrect: isRight });
  });
  return new LanguageUnitHistory({ languageUnit: getLU(id)!, taskResponsesAndFlashCardResponses: responses });
}

/**
 * An unknown sign first gets an empty history. The push to LUsRepeatedDuringSession is needed as
 * well: groups that are already built move only the signs listed there.
 */
const answer = (id: string, isRight = true) => {
  const known = gState.languageUnitHistoriesByLuId[id] ?? history(id, []);
  dealWithObject(known);
  known.userRespondedToFlashCard(new FlashCardResponse({ when: new Date(), selfRating: isRight ? 3 : 1 }));
  gState.LUsRepeatedDuringSession.push(getLU(id)!);
};
const next = () => getNext3LUsToRepeat().map((unit) => unit.id);

// Each row holds the ages, the kind of answers, whether the sign was shown in the session, and the
// expected group and subgroup. Two rows sit right on a limit: HOUR / 3 is exactly 20 minutes and
// not more, so it counts as shown in the last 20 minutes, and a repetition of 1000 is not below
// 1000, so it lands in the >1000 group.
test.each([
  [[], {}, false, 'NOT_LEARNT_AND_NOT_REPEATED_IN_SESSION', 'RECALL_SCORE_1'],
  [[DAY, HOUR], {}, false, 'NOT_LEARNT_AND_NOT_REPEATED_IN_SESSION', 'RECALL_SCORE_2.5'],
  [[HOUR], { isRight: false }, true, 'REPEATED_IN_SESSION_BUT_NOT_LEARNT', 'RECALL_SCORE_1'],
  [[HOUR], { isCard: true }, false, 'LEARNT_BUT_ONLY_RECALL_SCORE_3', 'NOT_SHOWN_IN_SESSION'],
  [[HOUR], { isCard: true }, true, 'LEARNT_BUT_ONLY_RECALL_SCORE_3', 'SHOWN_IN_SESSION'],
  [[DAY, 3 * HOUR], { isCard: true }, false, 'RECALL_SCORE_4_AND_NOT_SHOWN_IN_SESSION', 'NOT_SHOWN_LAST_HOUR'],
  [[DAY, HOUR / 3], { isCard: true }, false, 'RECALL_SCORE_4_AND_NOT_SHOWN_IN_SESSION', 'SHOWN_LAST_20_MINUTES'],
  [
    [300, 201].map((d) => d * DAY),
    { isCard: true },
    false,
    'RECALL_SCORE_4_AND_NOT_SHOWN_IN_SESSION',
    'NOT_SHOWN_LAST_200_DAYS',
  ],
  [
    [100, 95].map((d) => d * DAY),
    { isCard: true },
    true,
    'RECALL_SCORE_4_AND_SHOWN_IN_SESSION',
    'MUCH-REPETITION-WITH-USER-RECALL-SCORE_<5',
  ],
  // 15 × 63 + 5 × 11 = 1000
  [
    [...Array(5).fill(4 * DAY), ...Array(15).fill(0)],
    { isCard: true },
    true,
    'RECALL_SCORE_4_AND_SHOWN_IN_SESSION',
    'MUCH-REPETITION-WITH-USER-RECALL-SCORE_>1000',
  ],
])('answers %j ago, %j, in this run: %s', (ages, how, isShown, group, subgroup) => {
  // Must come before the call, which looks the sign up in this list.
  if (isShown) gState.LUsRepeatedDuringSession.push(getLU('Hello')!);
  expect(chooseHistoryGroup(history('Hello', ages, how), new Date())).toEqual([group, subgroup]);
});

test('what was just answered rests, and what was answered wrongly comes first after that', () => {
  const ids = ['I', 'You', 'Good', 'Bad', 'Hello', 'Yes', 'No', 'Please', 'Sorry', 'Maybe'];
  // 'I' was last answered ten days ago, each following sign a day later, down to one day for
  // 'Maybe'.
  for (const [i, id] of ids.entries()) dealWithObject(history(id, [20 * DAY, (10 - i) * DAY], { isCard: true }));
  expect(next()).toEqual(['I', 'You', 'Good']);
  answer('I', false);
  expect(next()).toEqual(['You', 'Good', 'Bad']);
  answer('You');
  expect(next()).toEqual(['Good', 'Bad', 'Hello']);
  // Six answers are now in the session. Hello and Yes are the last two and are skipped; You, Good
  // and Bad are held back. 'I' is the sixth last, so it is free again, and its wrong answer puts
  // it ahead of No and Please.
  for (const id of ['Good', 'Bad', 'Hello', 'Yes']) answer(id);
  expect(next()).toEqual(['I', 'No', 'Please']);
});

test.each([
  [0.1, ['You', 'I', 'Good']],
  [0.3, ['Good', 'You', 'I']],
  [0.4, ['I', 'You', 'Good']],
])('chance %f gives the order %j', (chance, order) => {
  vi.spyOn(Math, 'random').mockReturnValue(chance);
  for (const [i, id] of ['I', 'You', 'Good', 'Bad'].entries()) dealWithObject(history(id, [(10 - i) * DAY]));
  expect(next()).toEqual(order);
});

test('with five signs known, what came lately fills up', () => {
  const ids = ['I', 'You', 'Good', 'Bad', 'Hello'];
  for (const id of ids) answer(id);
  // Bad and Hello are the last two answers and stay out, so the three held back have to fill the
  // result.
  expect(next()).toEqual(['I', 'You', 'Good']);
  expect(gState.reportLog).toBeNull();
});

test('an ask while the records load costs nothing later, and records of a log-in count at once', () => {
  gState.authToken = 'token';
  // With a token but no fetched records both ways of choosing fail, and the message names both.
  // The next ask succeeds because no half-built groups were kept.
  expect(next).toThrow('tryCatch, group-algo, random-pick-algo');
  gState.userObjectsHaveBeenFetched = true;
  for (const id of ['I', 'You', 'Good', 'Bad']) dealWithObject(history(id, [DAY]));
  expect(next()).toEqual(['I', 'You', 'Good']);
  const fromAccount = ['Hello', 'Yes', 'No'].map((id) => history(id, [9 * DAY], { isRight: false }));
  // The groups exist since the ask before, so this covers records that arrive later. Their wrong
  // answers place them ahead of the four signs answered rightly.
  addUserObjectsToState({ statsObject: null, lessonHistoryObjects: [], languageUnitHistoryObjects: fromAccount });
  expect(next()).toEqual(['Hello', 'Yes', 'No']);
});

test('a beginner gets new signs only as far as there are no others, a collection its own signs', () => {
  // randomPickAlgo needs draws that differ. With a constant chance it would draw the same sign
  // until its draws run out.
  vi.mocked(Math.random).mockRestore();
  // One history is too few for the groups, so the random pick steps in and adds two new signs.
  // With exactly three candidates Cheese is in every result.
  dealWithObject(history('Cheese', [DAY]));
  expect(next()).toHaveLength(3);
  expect(next()).toContain('Cheese');
  const collection = new Collection({ id: 'Food', idArr: ['Bread', 'Apple', 'Milk'] });
  gState.activeRepSession = new RepSession({ isTaskRepetition: true, collection });
  expect(next().sort()).toEqual(['Apple', 'Bread', 'Milk']);
  // Two signs can never make three different ones, so the random pick gives up. The group way is
  // switched off for a collection, yet its name still stands in the message.
  collection.idArr.pop();
  expect(next).toThrow('tryCatch, group-algo, random-pick-algo');
});
