/*
 * Simulates learners to compare ways of picking signs, running the app's own histories and picking
 * code against a model of memory. The model decides whether a sign is recalled; the app sees only
 * the answers, and picks the next signs from them. Clock and chance are replaced for the whole
 * process, so a run depends on its seed and not on the real time. Runs share this clock and the
 * app's state, so they must follow one another.
 */
import { gState } from '../../client/app/core/gState';
import { FlashCardResponse } from '../../client/app/course/FlashCardResponse';
import { getAllLUsArr } from '../../client/app/course/getAllLUsArr';
import { holdContent } from '../../client/app/course/testing/sampleContent';
import { contentData } from '../../client/app/curriculum/contentData';
import { getNext3LUsToRepeat } from '../../client/app/practice/getNext3LUsToRepeat';
import { getNext3LUsToRepeatLastSeenAlgo } from '../../client/app/practice/getNext3LUsToRepeatLastSeenAlgo';
import { randomPickAlgo } from '../../client/app/practice/randomPickAlgo';
import { dealWithObject } from '../../client/app/records/dealWithObject';
import { getLUH } from '../../client/app/records/getLUH';
import { LanguageUnitHistory } from '../../client/app/records/LanguageUnitHistory';
import { TaskResponse } from '../../client/app/tasks/TaskResponse';

const DAY = 86_400_000;
const ANSWER = 20_000;
const FIRST_EVENING = Date.UTC(2025, 0, 1, 18);
const DAYS = 60;
const LESSON_DAYS = 30;
const SIGNS_AT_START = 20;
const SIGNS_PER_LESSON = 3;
const TIMES_PER_LESSON = 3;
const QUIZ_TASKS = 14;
const FLASHCARDS = 12;

/** Who picks the signs to practise. */
export const choices = {
  practice: getNext3LUsToRepeat,
  'longest ago': getNext3LUsToRepeatLastSeenAlgo,
  random: randomPickAlgo,
};

let now = FIRST_EVENING;
// App code that asks for the current time gets the simulated one; dates built from arguments work
// as usual.
globalThis.Date = class extends Date {
  constructor(...time) {
    super(...(time.length ? time : [now]));
  }

  static now() {
    return now;
  }
};

/**
 * Sixty days of a learner who takes a lesson a day in the first month, and every evening a quiz and a series of
 * flashcards. Half of what isn't repeated is forgotten after its half-life: a day at first, and longer after each time
 * the sign is recalled, most of all when it was nearly lost.
 *
 * @param {keyof typeof choices} choice
 * @param {number} seed the same one brings the same luck
 */
export function practiseFor60Days(choice, seed) {
  setLuck(seed);
  now = FIRST_EVENING;
  holdContent(contentData);
  // A missing translation drops out as well, since undefined <= 35 is false.
  const newSigns = getAllLUsArr().filter((unit) => unit.getVideoId() && unit.getTranslation()?.length <= 35);
  const memory = new Map();
  const days = [];

  takeLesson(SIGNS_AT_START);
  for (let day = 1; day <= DAYS; day++) {
    // Set from the start and not added to, so the time spent on answers doesn't shift later
    // evenings.
    now = FIRST_EVENING + day * DAY;
    // The app starts anew.
    Object.assign(gState, { repetitionVars: null, LUsRepeatedDuringSession: [] });
    // Taken before today's lesson and practice, so it shows what the days without repetition have
    // left.
    const recalls = new Map([...memory.keys()].map((sign) => [sign, getRecall(sign)]));
    const longestWait = Math.max(...[...memory.values()].map(({ last }) => (now - last) / DAY));
    if (day <= LESSON_DAYS) takeLesson(SIGNS_PER_LESSON);
    const session = practise();
    days.push({
      known: mean([...recalls.values()]),
      signs: [...recalls].map(([sign, recall]) => ({ recall, isPicked: session.includes(sign) })),
      longestWait,
      session: session.map((sign) => sign.getId()).join(', '),
    });
  }
  return days;

  function takeLesson(size) {
    // splice removes the signs from the supply, so each is introduced once: 20 at first, then 3 a
    // day for 30 days, 110 in all if there are enough.
    const signs = newSigns.splice(0, size);
    for (let times = 0; times < TIMES_PER_LESSON; times++) for (const sign of signs) answer(sign, false);
  }

  function practise() {
    const session = [];
    while (session.length < QUIZ_TASKS + FLASHCARDS) {
      // The same sign never comes twice in a row; if the first candidate was just asked, the next
      // one is taken.
      const sign = choices[choice]().find((candidate) => candidate !== session.at(-1));
      // The first 14 answers of a session are quiz tasks, the other 12 flashcards.
      answer(sign, session.length >= QUIZ_TASKS);
      session.push(sign);
    }
    return session;
  }

  function getRecall(sign) {
    const { last, halfLife } = memory.get(sign);
    // With a half-life of 2 days, recall is about 0.71 after one day and 0.5 after two.
    return 2 ** (-(now - last) / DAY / halfLife);
  }

  function answer(sign, isCard) {
    // Memory is asked before the clock moves on, so the recall and the recorded answer share one
    // moment.
    const isRecalled = remember(sign);
    const history = getLUH(sign) ?? new LanguageUnitHistory({ languageUnit: sign });
    dealWithObject(history);
    gState.LUsRepeatedDuringSession.push(sign);
    const when = new Date();
    const taskType = 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS';
    if (isCard) history.userRespondedToFlashCard(new FlashCardResponse({ when, selfRating: isRecalled ? 3 : 1 }));
    else history.userRespondedToTask(new TaskResponse({ when, taskType, answerWasCorrect: isRecalled }));
    now += ANSWER;
  }

  function remember(sign) {
    if (!memory.has(sign)) {
      // The first meeting counts as recalled, as the learner is being shown the sign.
      memory.set(sign, { last: now, halfLife: 1 });
      return true;
    }
    const recall = getRecall(sign);
    const { halfLife } = memory.get(sign);
    const isRecalled = Math.random() < recall;
    // A recall of 0.5 multiplies the half-life by 2.25, so 2 days become 4.5; a fresh sign gains
    // only 1.5 times. Forgetting halves it, but never below a day.
    memory.set(sign, { last: now, halfLife: isRecalled ? halfLife * (3 - 1.5 * recall) : Math.max(1, halfLife / 2) });
    return isRecalled;
  }
}

/**
 * An empty list gives NaN.
 */
export const mean = (numbers) => numbers.reduce((sum, number) => sum + number, 0) / numbers.length;

function setLuck(seed) {
  // Each number follows from the one before. The seed must not be 0 or a multiple of 2147483647,
  // or every number would be 0.
  let state = seed;
  Math.random = () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}
