/*
 * Adds the course's fields to the shared gState type by declaration merging: the loaded content,
 * what is derived from it, and the streak figures. It declares types only, so the values must be
 * set by other code, and readers must allow for null.
 */
import type { ContentData } from '@/curriculum/contentTypes';
import type { Course } from './Course';
import type { Streak } from './calculateStreaks';
import type { DayEntry } from './getCurrentStreakArr';
import type { DaysAgoActive } from './getDaysAgoActiveObj';
import type { LanguageUnit } from './LanguageUnit';
import type { Lesson } from './Lesson';

declare module '@/core/gState' {
  interface GState {
    contentData: ContentData | null;
    /** The gate between content and learner records: true after every end of the request, failures included. */
    contentDataQueryIsDone: boolean | null;
    /** Cached; null has it built again. */
    course: Course | null;
    contentErrorsByLessonId: Record<string, string[]>;
    messagesNonReadyLessons: Record<string, string>;
    missingLUs: Set<string>;
    imageTaskGroups: Map<string, Set<LanguageUnit>> | null;
    matchTaskGroups: Map<string, Set<LanguageUnit>> | null;

    /**
     * Keyed by the number of days ago: activity today and yesterday gives { 0: true, 1: true }.
     */
    daysAgoActiveObj: DaysAgoActive | null;
    streaks: Streak[] | null;
    /**
     * Runs from the oldest day to today, while streakArrFullHistory runs from today backwards.
     */
    streakArr: DayEntry[] | null;
    streakArrFullHistory: DayEntry[] | null;
    streakCount: number | null;
    /**
     * The longest streak so far, which outlives a broken one: the count can be 0 while this is 4.
     */
    streakCountRecord: number | null;
    /**
     * True as long as nothing has been learnt today.
     */
    streakWillExtendOnCompletion: boolean | null;
    streakCountOnEnter: number | null;
    streakWasJustExtended: boolean | null;
    lastCompletedLesson: Lesson | null;
  }
}
