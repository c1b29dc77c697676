import { gState } from '@/core/gState';
import { getNextLesson } from '@/course/getNextLesson';
import { getNumberOfCompletedLessons } from '@/course/getNumberOfCompletedLessons';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getNext3LUsToRepeat } from '@/practice/getNext3LUsToRepeat';
import { getLUHs } from '@/records/getLUHs';
import { flipCoin } from '@/tasks/flipCoin';
import { getUserPoints } from './getUserPoints';
import { getUserStreak } from './getUserStreak';
import { hasAtLeast5LUHs } from './hasAtLeast5LUHs';

/** What reminders speak of. */
export interface LearnerFacts {
  visitStreak: number;
  finishedLessons: number;
  signs: number;
  points: number;
  nextLesson?: string;
  /** In the learner's language; from five signs on. */
  signToRemember?: string;
  firstName: string | null;
  greetsByName: boolean;
}

export const getLearnerFacts = (): LearnerFacts => ({
  visitStreak: getUserStreak(),
  finishedLessons: getNumberOfCompletedLessons(),
  signs: getLUHs().length,
  points: getUserPoints() ?? 0,
  nextLesson: getNextLesson()?.getTitle(),
  signToRemember: getSignToRemember()?.getTranslation(),
  firstName: getFirstNameOfUser(),
  greetsByName: flipCoin(),
});

/** A single word among what the learner is to practise next. */
export const getSignToRemember = (): LanguageUnit | undefined =>
  hasAtLeast5LUHs() ? getNext3LUsToRepeat().find((unit) => unit.getIfWord()) : undefined;

/** Only where it can't be anything else. */
export function getFirstNameOfUser(): string | null {
  const name = gState.nameOfUser || gState.nameGivenInAuthFlow;
  return name && !name.includes(' ') ? name : null;
}
