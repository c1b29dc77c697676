/*
 * Holds the texts of each reminder and the rules for when it may be planned. For a free day the
 * planner keeps the kinds whose canBeSent agrees, ranks them with the help of isPrioritized, and
 * calls header and body of the winner with the same facts. The texts are functions, so they are
 * translated when a plan is made, not when the module loads.
 */
import { transText } from '@/texts/transText';
import type { LearnerFacts } from './LearnerFacts';

/** The place that a reminder is sought for. */
export interface ReminderSlot {
  /**
   * Counted from the last visit. A kind is sought for days 1 to 6 only, as days 7 and 30 have set
   * ones.
   */
  daysAhead: number;
  /** How many reminders this device has shown. */
  shownBefore: number;
  /** Whether a kind was shown before, or is planned already. */
  wasUsed: (kind: string) => boolean;
}

interface ReminderKind {
  /**
   * Must also check the facts that header and body take for granted, such as nextLesson, which
   * they use without a test of their own.
   */
  canBeSent: (facts: LearnerFacts, slot: ReminderSlot) => boolean;
  /**
   * Left out, it counts as no. It decides only among kinds that are equally new: one never used
   * still beats a prioritized one that was.
   */
  isPrioritized?: (facts: LearnerFacts, slot: ReminderSlot) => boolean;
  header: (facts: LearnerFacts) => string;
  body: (facts: LearnerFacts) => string;
}

const greeting = ({ firstName, greetsByName }: LearnerFacts) =>
  firstName && greetsByName ? transText('Hi [name]!', firstName) : transText('Hi there!');

/**
 * Named here because each of the two entries has to name the other to rule it out.
 */
const FIRST_LESSON = 'CONTINUE_JOURNEY_WITH_1ST_LESSON';
const TEACH_MORE = 'CONTINUE_JOURNEY_WE_WANT_TO_TEACH_YOU_MORE';

/** One of the two that lead a newcomer to the first lesson. */
const beforeFirstLesson = (otherKind: string): Pick<ReminderKind, 'canBeSent' | 'isPrioritized' | 'header'> => ({
  // Once either of the pair is shown or planned, the other is closed: with the first-lesson kind
  // planned for day 1, the other fails on day 2. shownBefore leaves out what is merely planned, so
  // it stays the same throughout a plan.
  canBeSent: ({ finishedLessons }, { daysAhead, shownBefore, wasUsed }) =>
    daysAhead <= 3 && shownBefore < 2 && !finishedLessons && !wasUsed(otherKind),
  // On day 3 it may still be sent, but ranks with the ordinary kinds.
  isPrioritized: (_, { daysAhead }) => daysAhead <= 2,
  header: () => transText('Continue your sign language journey 🌞'),
});

/** Every kind of reminder. Where two suit equally, the upper one is taken. */
export const reminderKinds: Record<string, ReminderKind> = {
  'LEARNING_HABIT_[n]_DAYS_STRONG': {
    canBeSent: ({ visitStreak }) => visitStreak >= 2,
    // Being also the first entry, it takes day 1 for anyone with a streak of two or more, unless
    // it was shown before.
    isPrioritized: () => true,
    header: () => transText('Keep crushing it 💪'),
    body: ({ visitStreak }) =>
      transText('Your learning habit is [n] days strong! Learn a bit more to keep it going', visitStreak),
  },
  WAITING_TO_LEARN_WITH_YOU: {
    // Ends after day 3, after four shown reminders or with the second finished lesson.
    canBeSent: ({ finishedLessons }, { daysAhead, shownBefore }) =>
      daysAhead <= 3 && shownBefore < 4 && finishedLessons <= 1,
    header: greeting,
    body: () => transText('Just waiting to learn some sign language with you 🤗'),
  },
  'HOW_ABOUT_A_QUICK_BREAK?': {
    // Suits any day and learner, so it can fill a day for which the others fail, though once per
    // plan at most.
    canBeSent: () => true,
    header: greeting,
    body: () => transText('How about a quick break to practice sign language?'),
  },
  [FIRST_LESSON]: {
    ...beforeFirstLesson(TEACH_MORE),
    // Replaces the rule spread in above, so it calls that rule again and adds that there must be a
    // lesson to name in the body.
    canBeSent: (facts, slot) => !!facts.nextLesson && beforeFirstLesson(TEACH_MORE).canBeSent(facts, slot),
    body: ({ nextLesson }) => transText('Your first lesson, “[lesson name]”, is waiting for you', nextLesson!),
  },
  [TEACH_MORE]: {
    ...beforeFirstLesson(FIRST_LESSON),
    // Names no lesson, so this one of the pair can serve when nextLesson is missing.
    body: () => transText("We can't wait to teach you more sign language"),
  },
  TIME_FOR_DAILY_LESSON: {
    // Can't be chosen for day 1, even though it is prioritized.
    canBeSent: ({ finishedLessons }, { daysAhead }) => daysAhead >= 2 && finishedLessons >= 1,
    isPrioritized: () => true,
    header: () => transText('🕓 Time for your daily sign language lesson'),
    body: () => transText('Take 5 minutes and learn some more'),
  },
  'LESSON_[x]_IS_WAITING_FOR_YOU': {
    canBeSent: ({ finishedLessons, nextLesson }) => finishedLessons >= 1 && !!nextLesson,
    header: () => transText('Ready to learn some sign language?'),
    body: ({ nextLesson }) => transText('The next lesson, "[x]", is waiting for you', nextLesson!),
  },
  'DO_YOU_REMEMBER_[x]?': {
    // An empty text counts as no sign, so the header never quotes nothing.
    canBeSent: ({ signToRemember }) => !!signToRemember,
    header: ({ signToRemember }) => transText('Do you remember "[sign]" in sign language?', signToRemember!),
    body: () => transText("Let's practice some sign language!"),
  },
  '[n]_LESSONS_SO_FAR': {
    // Starts at two, so the plural text never gets a count of one.
    canBeSent: ({ finishedLessons }) => finishedLessons >= 2,
    header: () => transText('Continue your progress 💪'),
    body: ({ finishedLessons }) =>
      transText('You have finished [x] lessons so far 🥳 Time for another one?', finishedLessons),
  },
  '[n]_SIGNS_SO_FAR': {
    // Five signs aren't enough, six are.
    canBeSent: ({ signs }) => signs > 5,
    header: ({ signs }) => transText("You've been through [n] signs so far 🎉", signs),
    body: () => transText('Take 5 minutes and learn some more!'),
  },
  '[n]_POINTS_SO_FAR': {
    canBeSent: ({ points }) => points > 0,
    header: ({ points }) => transText("You've earned [n] points so far 🌟", points),
    body: () => transText('Time to earn some more?'),
  },
  LESSONS_WONT_DO_THEMSELVES: {
    // This kind and the next two ask nothing of the learner and open in turn, on days 3, 5 and 6,
    // which gives a newcomer something new late in the week.
    canBeSent: (_, { daysAhead }) => daysAhead > 2,
    header: () => transText('Ready for a break with some sign language?'),
    body: () => transText("Your sign language lessons won't do themselves \u{1F937}\u200D\u2640\uFE0F"),
  },
  DONT_FORGET_YOUR_GOAL_OF_LEARNING_BSL: {
    canBeSent: (_, { daysAhead }) => daysAhead > 4,
    header: () => transText('Ready to practice?'),
    body: () => transText("Don't forget your goal of learning sign language 💫"),
  },
  GIVE_SIGN_LANGUAGE_ANOTHER_TRY: {
    canBeSent: (_, { daysAhead }) => daysAhead > 5,
    header: () => transText("Don't give up!"),
    body: () => transText('Give sign language another try! 💪'),
  },
  WE_MISS_YOU: {
    canBeSent: (_, { daysAhead }) => daysAhead > 6,
    header: ({ firstName }) => (firstName ? transText('[name], we miss you!', firstName) : transText('We miss you!')),
    body: () => transText('Want to learn some sign language today?'),
  },
  NOTIFICATIONS_NOT_WORKING: {
    // Keeps it out of the choice for free days. The planner puts this kind on day 7 and the next
    // on day 30 by name, without asking canBeSent.
    canBeSent: () => false,
    header: () => transText('Hi there!'),
    body: () => transText("🔇These reminders don't seem to be working. So we'll stop sending them for now"),
  },
  BEEN_30_DAYS: {
    canBeSent: () => false,
    header: () => transText("It's been 30 days 👋"),
    body: () => transText('Get back into sign language with a quick lesson?'),
  },
};
