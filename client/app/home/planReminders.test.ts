/*
 * Runs the planner for a newcomer and for a learner with some progress, and compares the chosen
 * kinds, their times and their German texts. The last visit is a fixed UTC time, so the results
 * depend on the facts and on the kinds shown before.
 */
import { expect, test } from 'vitest';
import type { LearnerFacts } from './LearnerFacts';
import { planReminders } from './planReminders';

const lastVisit = new Date('2026-03-10T18:00:00Z');
const newcomer: LearnerFacts = {
  visitStreak: 1,
  finishedLessons: 0,
  signs: 0,
  points: 0,
  nextLesson: 'Errate die Gebärde',
  firstName: null,
  greetsByName: true,
};
/**
 * Passes the thresholds of the kinds that tell of progress: 3 visits in a row, 4 lessons, 12 signs
 * and 340 points.
 */
const learner: LearnerFacts = {
  ...newcomer,
  visitStreak: 3,
  finishedLessons: 4,
  signs: 12,
  points: 340,
  signToRemember: 'Baum',
  firstName: 'Lena',
};
/**
 * Days 7 and 30 have set kinds, so these two close each plan and the table leaves them out.
 */
const fixed = ['NOTIFICATIONS_NOT_WORKING', 'BEEN_30_DAYS'];
const BREAK = 'HOW_ABOUT_A_QUICK_BREAK?';
const DAILY = 'TIME_FOR_DAILY_LESSON';

// The columns are name, kinds shown before, facts and the kinds expected for days 1 to 6. In the
// last row five reminders were already shown, which rules out the starting kinds. Days 2 and 4
// then find nothing, and the four kinds fall on days 1, 3, 5 and 6.
test.each<[string, string[], LearnerFacts, string[]]>([
  [
    'a newcomer is led to the first lesson',
    [],
    newcomer,
    [
      'CONTINUE_JOURNEY_WITH_1ST_LESSON',
      'WAITING_TO_LEARN_WITH_YOU',
      BREAK,
      'LESSONS_WONT_DO_THEMSELVES',
      'DONT_FORGET_YOUR_GOAL_OF_LEARNING_BSL',
      'GIVE_SIGN_LANGUAGE_ANOTHER_TRY',
    ],
  ],
  [
    'a learner hears of what was reached',
    [],
    learner,
    [
      'LEARNING_HABIT_[n]_DAYS_STRONG',
      DAILY,
      BREAK,
      'LESSON_[x]_IS_WAITING_FOR_YOU',
      'DO_YOU_REMEMBER_[x]?',
      '[n]_LESSONS_SO_FAR',
    ],
  ],
  [
    'what was never shown comes first, whatever matters now',
    ['LEARNING_HABIT_[n]_DAYS_STRONG', BREAK, DAILY],
    learner,
    [
      'LESSON_[x]_IS_WAITING_FOR_YOU',
      'DO_YOU_REMEMBER_[x]?',
      '[n]_LESSONS_SO_FAR',
      '[n]_SIGNS_SO_FAR',
      '[n]_POINTS_SO_FAR',
      'LESSONS_WONT_DO_THEMSELVES',
    ],
  ],
  [
    'a day without anything to say stays free',
    ['CONTINUE_JOURNEY_WE_WANT_TO_TEACH_YOU_MORE', ...Array<string>(4).fill(BREAK)],
    newcomer,
    [BREAK, 'LESSONS_WONT_DO_THEMSELVES', 'DONT_FORGET_YOUR_GOAL_OF_LEARNING_BSL', 'GIVE_SIGN_LANGUAGE_ANOTHER_TRY'],
  ],
])('%s', (_, shownBefore, facts, expected) => {
  const kinds = planReminders(shownBefore, facts, lastVisit).map((reminder) => reminder.getType());
  expect(kinds).toEqual([...expected, ...fixed]);
});

test('each comes half an hour before the time of the last visit and speaks of the learner', () => {
  const plan = planReminders([], learner, lastVisit);
  // 18:00 less half an hour is 17:30. Counted from 10 March, days 1 to 7 are 11 to 17 March, and
  // day 30 is 9 April.
  expect(plan.map((reminder) => reminder.getWhen().toISOString())).toEqual(
    ['03-11', '03-12', '03-13', '03-14', '03-15', '03-16', '03-17', '04-09'].map((day) => `2026-${day}T17:30:00.000Z`),
  );
  expect(plan.map((reminder) => `${reminder.getHeader()} | ${reminder.getSubHeader()}`).slice(0, 5)).toEqual([
    'Du bist auf Kurs 💪 | Du lernst jetzt schon seit 3 Tagen! Mach weiter so!',
    '🕓 Auf geht’s, es ist wieder Zeit für Gebärdensprache! | Nimm dir 5 Minuten und lern etwas Neues',
    'Hallo Lena! | Wie wärs mit einer kleinen Runde Gebärdensprache?',
    'Lust auf ein paar neue Gebärden? | Die nächste Lektion “Errate die Gebärde” wartet auf dich',
    'Weißt du noch die Gebärde für “Baum”? | Lass uns ein paar Gebärden üben!',
  ]);
});

test('no kind stays in English', () => {
  // Zero to three earlier reminders give differing plans: from two on, the first-lesson kind no
  // longer qualifies.
  const texts = Array.from({ length: 4 }, (_, i) => planReminders(Array(i).fill(BREAK), newcomer, lastVisit)).flat();
  expect(texts.filter((reminder) => /\b(you|your|sign language)\b/i.test(reminder.getSubHeader()))).toEqual([]);
});
