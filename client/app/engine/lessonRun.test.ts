/*
 * Plays lessons through the engine as a learner would and checks what gState, the records and the
 * statistics hold afterwards. Before each test, begin sets up the content, the home page and a
 * logged-in learner with fresh statistics. The helpers then enter a lesson and see, answer and
 * leave its steps. They share no variables but work on gState, so the order of the calls in a test
 * is the order of the learner's taps.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { freshCopy, resetOnLogout } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import type { ContentData } from '@/curriculum/contentTypes';
import { Stats } from '@/records/Stats';
import { endSession } from '@/records/session';
import { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import { answerRight, answerWrong } from '@/tasks/testing/answerTask';
import { enterLesson } from './enterLesson';
import { lessonHasBeenStarted } from './lessonHasBeenStarted';
import { onPressCheckIcon } from './onPressCheckIcon';
import { onPressContinueIcon } from './onPressContinueIcon';
import { pickOptionInChat } from './pickOptionInChat';
import { pickOptionInConversation } from './pickOptionInConversation';
import { recordShownStep } from './recordShownStep';
import { registerSignInConversationAsSeen } from './registerSignInConversationAsSeen';
import { respondToTask } from './respondToTask';
import { holdPages } from './testing/holdPages';

const alert = vi.fn();

beforeEach(() => {
  // The clock starts at noon and moves only when a test advances it. Runs in one test therefore
  // fall on the same day, and delayed events wait until they are asked for.
  vi.useFakeTimers({ now: Date.UTC(2025, 5, 1, 12) });
  vi.stubGlobal('alert', alert);
  // Code may call alert by itself or through window; one mock catches both.
  vi.stubGlobal('window', { alert });
  // The mock is made once for all tests, so the calls of the test before have to go.
  alert.mockClear();
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  begin();
});

function begin(content: ContentData = sampleContent): void {
  holdContent(content);
  holdPages();
  gState.activePage = 'HomePage';
  gState.authToken = 'token';
  gState.userObjectsHaveBeenFetched = true;
  gState.statsObject = new Stats();
  secondaryStorage.obj = {};
}

function enter(id: string) {
  // An entry that fails or is put off doesn't throw here. Tests that expect one look at gState and
  // not at the returned history.
  enterLesson(getLesson(id)!);
  return gState.activeLessonHistory!;
}

const getCompletions = () => gState.statsObject!.getLessonCompletionHistory(gState.activeLesson!)?.completions.length;

/** Sees or answers what is on screen and goes on. */
function doStep(isRight = true): void {
  // Being shown is recorded before the answer, as on screen. Without a task, Continue is all that
  // is needed.
  recordShownStep();
  if (gState.activeTask) {
    (isRight ? answerRight : answerWrong)(gState.activeTask);
    onPressCheckIcon();
  }
  onPressContinueIcon();
}

function finishLesson(): void {
  while (!gState.lessonWasJustFinished) doStep();
  // The flag is set before the lesson is left, so one more Continue is needed to get to the page
  // that follows.
  onPressContinueIcon();
}

test('who leaves a lesson finds it as it was, and nothing counts twice', () => {
  const history = enter('NORMAL_Things');
  doStep();
  doStep();
  // The third step is seen but not left, so its record is already part of the numbers kept in
  // before. Seeing it again after coming back must add nothing to them.
  recordShownStep();
  const element = gState.activeLesson!.getFlowState()!.getCurrentElement();
  const before = [gState.progressPercentage, history.getNumberOfPoints(), gState.statsObject!.getNumberOfPoints()];
  enter('STATICS_Hello');
  expect(lessonHasBeenStarted(getLesson('NORMAL_Things')!)).toBe(true);
  enter('NORMAL_Things');
  recordShownStep();
  // Compares identity: the very same element has to be back, not an equal one from a new run.
  expect(gState.activeInstruction ?? gState.activeTask).toBe(element);
  expect([gState.progressPercentage, history.getNumberOfPoints(), gState.statsObject!.getNumberOfPoints()]).toEqual(
    before,
  );
});

test('who comes after a log-out begins each lesson at its start, and has done none of the last steps', () => {
  enter('NORMAL_Things');
  doStep();
  enter('CONVO_First');
  for (let place = 0; place < 3; place++) {
    registerSignInConversationAsSeen();
    onPressContinueIcon();
  }
  pickOptionInConversation(getLU('You are happy.')!);
  endSession();
  // Does by hand what a log-out and the next log-in do to the state: defaults first, then a token
  // and empty statistics for the new learner.
  Object.assign(gState, freshCopy({ ...resetOnLogout }), { authToken: 'token', statsObject: new Stats() });
  gState.activePage = 'HomePage';
  expect(lessonHasBeenStarted(getLesson('NORMAL_Things')!)).toBe(false);
  enter('NORMAL_Things');
  expect(gState.activeFlowState!.getCurrentIndex()).toBe(0);
  enter('CONVO_First');
  // For toEqual the four holes of Array(4) equal undefined, so this says that none of the steps
  // has kept a chosen option.
  expect(gState.activeLesson!.getConversationFlow().map((step) => step.luIdOfChosenOption)).toEqual(Array(4));
  // Gives events still waiting from the first learner time to come out, which they must not do in
  // the second one's list.
  vi.advanceTimersByTime(2000);
  expect(gState.learnEventsParamsArr).toEqual([]);
});

test.each(['NORMAL_Things', 'STATICS_Hello', 'CHAT_First', 'CONVO_First'])(
  '%s can be finished again and again, also within a moment',
  (id) => {
    for (const times of [1, 2, 3]) {
      // Left over from a quiz and a chat.
      Object.assign(gState, { nextThingToShow: getLU('House'), chatStepIsNotFinished: true });
      enter(id);
      // Entering has to clear what was put into gState just before.
      expect(gState).toMatchObject({ lessonWasJustFinished: false, nextThingToShow: null });
      if (id === 'CHAT_First') playChat();
      else if (id === 'CONVO_First') playConversation();
      else finishLesson();
      expect(getCompletions()).toBe(times);
      // The first finish extends the streak. The clock hasn't moved by the second and third, so
      // these lead to the ordinary page.
      expect(gState.activePage).toBe(times === 1 ? 'StreakWasExtendedPage' : 'FinishedLessonPage');
      gState.activePage = 'HomePage';
    }
    // Three finishes leave the id in the list once.
    expect(secondaryStorage.getArr('DONE_LESSONS')).toEqual([id]);
    expect(gState.reportLog).toBeNull();
  },
);

function playChat(): void {
  onPressContinueIcon();
  expect(gState.progressPercentage).toBe(0);
  pickOptionInChat(gState.activeChatStep!.getOptions()![0]!);
  // Progress comes with the chosen answer: it is still 0 after the first Continue and 33 after the
  // choice.
  expect(gState.progressPercentage).toBe(33);
  onPressContinueIcon();
}

function playConversation(): void {
  for (let place = 0; place < 4; place++) {
    expect(gState.activeConversationStep!.getIndexInFlow()).toBe(place);
    if (place === 3) pickOptionInConversation(getLU('I am happy.')!);
    // Has to follow the choice, which may bring up a task. Without one, the sentence is signed at
    // once.
    if (gState.activeTask) doStep();
    registerSignInConversationAsSeen();
    onPressContinueIcon();
  }
}

test('a second tap on Check records nothing, a second one on Continue skips no task', () => {
  const history = enter('NORMAL_Things');
  while (!gState.activeTask) doStep();
  const task = gState.activeTask;
  answerRight(task);
  onPressCheckIcon();
  onPressCheckIcon();
  expect(history.getTaskResponses()).toHaveLength(1);
  expect(gState.tasksRespondedToInSession).toEqual([task]);
  // Other steps may lie between two tasks, so it taps on until a different task is there.
  while (!gState.activeTask || gState.activeTask === task) onPressContinueIcon();
  const next = gState.activeTask;
  // The new task has no answer yet, and leaveActiveTask does nothing for such a task, so it has to
  // stay.
  onPressContinueIcon();
  expect(gState.activeTask).toBe(next);
  onPressCheckIcon();
  expect(alert).toHaveBeenCalledWith('Löse zuerst die Aufgabe');
});

test('an answer reaches every record that counts it', () => {
  const history = enter('STATICS_Hello');
  doStep();
  doStep();
  // Taken after two steps, right before the first answer, so that the next comparison measures the
  // answer alone.
  const points = gState.statsObject!.getNumberOfPoints();
  doStep();
  // Two steps at 5 points and a right answer at 10 make 20 in the lesson's history. The statistics
  // gain 20 from the answer by itself, so the two counts must not be taken for one another.
  expect(history.getNumberOfPoints()).toBe(2 * 5 + 10);
  expect(gState.statsObject!.getNumberOfPoints()).toBe(points + 20);
  expect(gState.languageUnitHistoriesByLuId.Hello!.getTaskResponses()).toHaveLength(1);
  expect(gState.languageUnitHistoriesByLuId.Bye).toBeUndefined();
  doStep(false);
  expect(history.getNumberOfPoints()).toBe(2 * 5 + 10);
  // One right and one wrong answer make a half, and the wrong one has added no points.
  expect(history.getScore0to1()).toBe(0.5);
  expect(gState.progressPercentage).toBeCloseTo((4 / 6) * 100);
  // Learn events are written with a delay, so the clock must move before they can be read.
  vi.advanceTimersByTime(1500);
  expect(gState.learnEventsParamsArr.at(-1)).toMatchObject({
    lessonId: 'STATICS_Hello',
    whatUserDid: 'Responded to task',
    taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    answerWasCorrect: false,
  });
});

test('the statistics hear of the step that was done, not of the one on screen by then', () => {
  enter('CHAT_First');
  onPressContinueIcon();
  pickOptionInChat(gState.activeChatStep!.getOptions()![0]!);
  // Changes the lesson while the events of the chat are still waiting. They have to carry what was
  // true when the step was done.
  enter('NORMAL_Things');
  vi.advanceTimersByTime(1500);
  // On arrays toMatchObject also compares the length, so a third event would fail the test.
  expect(gState.learnEventsParamsArr).toMatchObject([
    { lessonId: 'CHAT_First', chatStepId: 1 },
    { lessonId: 'CHAT_First', chatStepId: 2, textOfChosenOption: 'Ja' },
  ]);
});

test('a conversation without its step loses no half of an answer', () => {
  enter('NORMAL_Things');
  while (!gState.activeTask) doStep();
  answerRight(gState.activeTask);
  // Only the flag is set, with no conversation step to go with it, which makes respondToTask
  // throw.
  gState.isInConversationLesson = true;
  expect(respondToTask).toThrow('1e58c0f7ad');
  // The error has to come before the answer is submitted, or the task would count as answered with
  // no record of it.
  expect(gState.activeTask.answerHasBeenSubmitted()).toBe(false);
});

test('every chosen sentence of a conversation is put together by the learner', () => {
  begin(everythingContent);
  enter('CONVO_Choosing');
  const chosen = ['I drink coffee every day.', 'I am working tomorrow.'];
  for (let place = 0; place < 4; place++) {
    // The learner chooses at the odd places: place 1 takes chosen[0], as (1 - 1) / 2 is 0, and
    // place 3 takes chosen[1].
    if (place % 2) {
      pickOptionInConversation(getLU(chosen[(place - 1) / 2]!)!);
      expect(gState.activeTask?.taskType).toBe('SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE');
      doStep();
      // The task is gone but the conversation step isn't, so the chosen sentence can still be
      // signed below.
      expect(gState.activeTask).toBeNull();
    }
    registerSignInConversationAsSeen();
    onPressContinueIcon();
  }
  expect(getCompletions()).toBe(1);
  expect(gState.activeLessonHistory!.getTaskResponses()).toHaveLength(2);
});

test('a chosen sentence without words for its signs is signed at once', () => {
  enter('CONVO_First');
  for (let place = 0; place < 3; place++) {
    registerSignInConversationAsSeen();
    onPressContinueIcon();
  }
  pickOptionInConversation(getLU('You are happy.')!);
  expect(gState.activeTask).toBeNull();
  expect(gState.activeConversationStep!.whetherTimeToShowThingBeingSaid()).toBe(true);
});

test('what was not said leaves out its answers, and the end comes all the same', () => {
  // The sample content is shared by the tests, so only a copy may be changed.
  const lessons = structuredClone(sampleContent.lessons);
  const { convoFlow } = lessons.CONVO_First as { convoFlow: object[] };
  // Bye isn't said in this run, so the steps at 1 and 3 are left out. After place 0 comes place 2,
  // and after that nothing is left, which ends the lesson without another Continue.
  Object.assign(convoFlow[1]!, { idOfLuThatMustBeShownFirst: 'Bye' });
  Object.assign(convoFlow[3]!, { idOfLuThatMustBeShownFirst: 'Bye' });
  begin({ ...sampleContent, lessons });
  enter('CONVO_First');
  registerSignInConversationAsSeen();
  onPressContinueIcon();
  expect(gState.activeConversationStep!.getIndexInFlow()).toBe(2);
  expect(gState.lessonWasJustFinished).toBe(false);
  registerSignInConversationAsSeen();
  expect(getCompletions()).toBe(1);
});

test.each(['NORMAL_My_coffee', 'NORMAL_Repetition'])('%s, written by teachers, can be finished', (id) => {
  begin(everythingContent);
  enter(id);
  finishLesson();
  expect(getCompletions()).toBe(1);
  expect(gState.reportLog).toBeNull();
});

// One lesson has no units and the other four steps of a type that doesn't exist, so neither has a
// first step to show.
test.each([
  ['NORMAL_Things', { luIds: [] }],
  ['STATICS_Hello', { staticFlow: Array(4).fill({ taskType: 'OF_A_LATER_VERSION' }) }],
])('a lesson with nothing to show says that something went wrong: %s', (id, entry) => {
  const lessons = structuredClone(sampleContent.lessons);
  Object.assign(lessons[id]!, entry);
  begin({ ...sampleContent, lessons });
  enter(id);
  expect(gState.reportLog).toEqual([[`enterLesson ${id}`, expect.any(Error)]]);
  // The page set in begin is still there: the error was reported and the lesson wasn't opened.
  expect(gState.activePage).toBe('HomePage');
});

test('what can’t be read in one lesson costs no other', () => {
  // The detour through unknown lets the test write entries that the content types forbid.
  const lessons = structuredClone(sampleContent.lessons) as unknown as Record<string, Record<string, object[]>>;
  Object.assign(lessons.STATICS_Hello!.staticFlow!.at(-1)!, { signToShow: 'Helo' });
  Object.assign(lessons.CONVO_First!.convoFlow![1]!, { who: undefined });
  Object.assign(lessons.CHAT_First!.chatFlow![0]!, { who: 'NOBODY' });
  begin({ ...sampleContent, lessons: lessons as unknown as ContentData['lessons'] });
  enter('NORMAL_Things');
  // Three other lessons are broken by now, yet this one opens and none of them is reported.
  expect([gState.activePage, gState.reportLog]).toEqual(['LessonPage', null]);
  // Set back so that the last line can tell whether the chat lesson was opened.
  gState.activePage = 'HomePage';
  enter('CHAT_First');
  expect(gState.activePage).toBe('HomePage');
});

test('a prompt comes before the lesson and touches nothing', () => {
  enter('STATICS_Hello');
  gState.activePage = 'HomePage';
  // Without a token the wanted lesson is only noted in lessonUserStartedEntering, and activeLesson
  // stays the one from before.
  gState.authToken = null;
  enter('NORMAL_Feelings');
  expect(gState.activeLesson!.id).toBe('STATICS_Hello');
  expect(gState.lessonUserStartedEntering!.id).toBe('NORMAL_Feelings');

  // A developer who leafs through the pages has come for the lesson's.
  settings.inCarousell = true;
  enter('NORMAL_Feelings');
  // begin doesn't reset this setting. It is put back before the expectation, which could throw and
  // leave it on for later tests.
  settings.inCarousell = false;
  expect(gState.activeLesson!.id).toBe('NORMAL_Feelings');
});

test('a quiz that has gone past its end still ends', () => {
  const task = new Task_YesOrNo({
    taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO',
    mainLu: getLU('House')!,
    luOfText: getLU('House')!,
  });
  // Continue leaves only answered tasks, so the answer has to be in first.
  task.submitAnswer();
  // Something to show next is still there, and the quiz has to end in spite of it.
  Object.assign(gState, { isDoingTaskRepetition: true, activeTask: task, nextThingToShow: getLU('Book') });
  gState.activeRepSession = {
    getPercentProgress: () => 107,
    getIfFlashcardRepetition: () => false,
    getIfTaskRepetition: () => true,
    getCollectionId: () => undefined,
    getScore0to1: () => 1,
    getWhenStarted: () => new Date(),
  } as never;
  onPressContinueIcon();
  expect(gState.activePage).toBe('FinishedRepetitionPage');
  expect(gState.statsObject!.getRepSessionCompletions()).toHaveLength(1);
});
