/*
 * Runs whole practice sessions against the shared gState, from enterRepetition through cards or
 * tasks to the finish page, and checks the points, scores and completions they leave behind.
 * Before each test the clock, the content, the pages, the stats and the second storage are set up
 * afresh, and eight signs get an empty history so that there is something to repeat. A card step
 * goes through rateCard, a quiz step through the check and continue icons.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addEvals, evalsObj } from '@/core/evalsObj';
import { gState } from '@/core/gState';
import { subscribe } from '@/core/notify';
import { secondaryStorage } from '@/core/secondaryStorage';
import { Collection } from '@/course/Collection';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import { onPressCheckIcon } from '@/engine/onPressCheckIcon';
import { onPressContinueIcon } from '@/engine/onPressContinueIcon';
import { onPressQuizIcon } from '@/engine/onPressQuizIcon';
import { resetActiveLessonState } from '@/engine/resetActiveLessonState';
import { registerPages } from '@/navigation/pageRegistry';
import { dealWithObject } from '@/records/dealWithObject';
import { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { Stats } from '@/records/Stats';
import { answerRight, answerWrong } from '@/tasks/testing/answerTask';
import { chooseFlashcardOption, type FlashcardRating } from './chooseFlashcardOption';
import { chooseRepetitionContent } from './chooseRepetitionContent';
import { enterRepetition } from './enterRepetition';
import { respondToFlashCard } from './respondToFlashCard';
import { showFlashcardAnswer } from './showFlashcardAnswer';

/**
 * These signs get a history before each test. Bread, Apple and Milk are left out on purpose of the
 * later tests: they stand for signs that are new.
 */
const signs = ['I', 'You', 'Good', 'Bad', 'Hello', 'Yes', 'No', 'Please'];
const pages = ['HomePage', 'RepetitionWithCardsPage', 'RepetitionWithTasksPage', 'FinishedRepetitionPage'];

beforeEach(() => {
  // The clock stands still at a fixed noon in UTC, so streaks and times don't depend on the day of
  // the run.
  vi.useFakeTimers({ now: Date.UTC(2025, 5, 1, 12) });
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  holdContent(contentData);
  // The pages load without a component, since the tests look at the name of the active page and
  // render nothing.
  registerPages({ Pages: Object.fromEntries(pages.map((name) => [name, async () => ({ default: null as never })])) });
  gState.statsObject = new Stats();
  secondaryStorage.obj = {};
  for (const id of signs) dealWithObject(new LanguageUnitHistory({ languageUnit: getLU(id)! }));
});

/**
 * Plays one card from turning it to the answer. The next sign has to be chosen and a rating set
 * before respondToFlashCard, which throws if either is missing.
 */
function rateCard(rating: FlashcardRating): void {
  showFlashcardAnswer();
  chooseRepetitionContent();
  chooseFlashcardOption(rating);
  respondToFlashCard();
}

test('twelve rated cards end the session, with all its points on the page that opens then', () => {
  // Page name and points are noted at the moment of the page change, to prove that the last card's
  // points are in before the finish page opens. The subscription must come before enterRepetition,
  // or the first page would be missed.
  const pointsShown: unknown[] = [];
  subscribe('Page was changed', () =>
    pointsShown.push(gState.activePage, gState.activeRepSession?.getNumberOfPoints()),
  );
  enterRepetition({ isFlashcardRepetition: true });
  const shown: (string | undefined)[] = [];
  for (let step = 0; step < 12; step++) {
    expect(gState.activePage).toBe('RepetitionWithCardsPage');
    shown.push(gState.activeFlashcard?.id);
    // Six ratings of 3 and six of 2 make 18 + 12 = 30 out of a possible 12 × 3 = 36.
    rateCard(step < 6 ? 3 : 2);
  }
  // No step is without a card and no card comes twice in a row. The last one is compared with
  // undefined, which differs from any id.
  expect(shown.every((id, i) => id && id !== shown[i + 1])).toBe(true);
  // Pairs of page and points: 0 when the session opens, 60 after twelve cards, which is 5 for
  // each.
  expect(pointsShown).toEqual(['RepetitionWithCardsPage', 0, 'FinishedRepetitionPage', 60]);
  expect(gState.statsObject!.getNumberOfPoints()).toBe(60);
  const [completion] = gState.statsObject!.getRepSessionCompletions()!;
  expect(completion).toMatchObject({ isFlashcardRepetition: true, score0to1: 30 / 36 });
  // A sign that came up again counts once.
  expect(gState.activeRepSession!.getSignCount()).toBe(new Set(shown).size);
  expect(gState.reportLog).toBeNull();
});

test('a quiz is finished on the step after its last answer', () => {
  enterRepetition({ isTaskRepetition: true });
  for (let step = 0; step < 14; step++) {
    expect(gState.activePage).toBe('RepetitionWithTasksPage');
    // Step 0 is answered wrongly, step 1 rightly and so on: 7 right answers out of 14 give the
    // score of 0.5.
    (step % 2 ? answerRight : answerWrong)(gState.activeTask!);
    onPressCheckIcon();
    // Holds after the last answer too: checking it doesn't complete the session, the continue icon
    // does.
    expect(gState.statsObject!.getRepSessionCompletions() ?? []).toHaveLength(0);
    onPressContinueIcon();
  }
  expect(gState.activePage).toBe('FinishedRepetitionPage');
  expect(gState.statsObject!.getRepSessionCompletions()).toMatchObject([{ isTaskRepetition: true, score0to1: 0.5 }]);
  expect(gState.activeRepSession!.getNumberOfPoints()).toBe(70);
  expect(gState.reportLog).toBeNull();
});

test('a card stays until it is rated, and a rating can be taken back', () => {
  enterRepetition({ isFlashcardRepetition: true });
  const card = gState.activeFlashcard;
  showFlashcardAnswer();
  chooseRepetitionContent();
  chooseFlashcardOption(1);
  chooseFlashcardOption(3);
  // The same rating a second time takes it back, so nothing is selected, while lastFlashcardRating
  // keeps the 3.
  chooseFlashcardOption(3);
  // The missing rating is noticed before anything changes, so the card and its open answer side
  // are still there.
  expect(respondToFlashCard).toThrow('ddc8e61429');
  expect(gState).toMatchObject({ activeFlashcard: card, flashcardAnswerIsBeingShown: true, lastFlashcardRating: 3 });
});

test('a link that ends a session leaves no other side of a card that is gone', () => {
  enterRepetition({ isFlashcardRepetition: true });
  showFlashcardAnswer();
  chooseFlashcardOption(1);
  resetActiveLessonState();
  expect(gState).toMatchObject({
    activeFlashcard: null,
    flashcardAnswerIsBeingShown: null,
    selectedFlashcardRating: null,
  });
});

test('a sign that was new is remembered from its first rating on', () => {
  // None of the three has a history at the start, so the first rating must create one.
  const collection = new Collection({ id: 'Food', idArr: ['Bread', 'Apple', 'Milk'] });
  enterRepetition({ isFlashcardRepetition: true, collection });
  const id = gState.activeFlashcard!.id;
  expect(collection.idArr).toContain(id);
  rateCard(2);
  // The list must match in length as well: one rating leaves exactly one response.
  expect(gState.languageUnitHistoriesByLuId[id]!.getFlashCardResponses()).toMatchObject([
    { selfRating: 2, textWasShownFirst: true },
  ]);
  // The media take longer than many a session.
  expect(gState).toMatchObject({ streakCountOnEnter: 0, streakWasJustExtended: false });
});

test.each([
  [['Bread', 'Apple'], false],
  [['Bread', 'Apple', 'Milk'], true],
])('a collection of %j can be practised: %s', (idArr, isEnough) => {
  const alert = vi.fn();
  // The refusal is shown through window.alert, which is replaced here so that its calls can be
  // counted.
  vi.stubGlobal('window', { alert });
  gState.activeCollection = new Collection({ id: 'Food', idArr });
  onPressQuizIcon();
  // Two signs are too few and three are enough. The session starts or the alert appears, never
  // both.
  expect(gState.isDoingTaskRepetition).toBe(isEnough);
  // Else it stays open.
  expect(gState.activeCollection === null).toBe(isEnough);
  expect(alert.mock.calls).toEqual(isEnough ? [] : [['Dafür braucht die Sammlung mindestens 3 Gebärden']]);
});

test('choosing ahead starts no session, and a hook can forbid the start', async () => {
  // With isForCaching a card is chosen, but no page opens and no session begins.
  await enterRepetition({ isForCaching: true });
  expect(gState).toMatchObject({ activePage: '', activeRepSession: null, isDoingFlashcardRepetition: true });
  expect(signs).toContain(gState.activeFlashcard!.id);
  // A hook that returns true stops enterRepetition before it switches to tasks.
  addEvals({ 'enterRepetition: before': '() => true' });
  await enterRepetition({ isTaskRepetition: true });
  // The hook is removed so that the last call fails for its own reason, the missing kind of
  // repetition.
  evalsObj.funs = {};
  expect(gState.isDoingTaskRepetition).toBe(false);
  await expect(enterRepetition({})).rejects.toThrow('9e9e7fcafe');
});
