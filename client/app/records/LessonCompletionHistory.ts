import type { Lesson } from '@/course/Lesson';
import type { LessonHistory } from './LessonHistory';
import { reviveDate } from './reviveDate';
import { reviveList } from './reviveList';
import type { Stored } from './Stored';

/** That a lesson was finished once. */
export class LessonCompletion {
  when: Date;
  /** Nothing for a run without tasks. */
  score0to1?: number;
  /** The lesson of an earlier curriculum that was finished, when this one was split from it. */
  oldLessonId: string | null;
  /** Where it was found, written by `getLessonCompletionArr`. */
  lessonId?: string;

  constructor({ when, score0to1, oldLessonId }: Stored<LessonCompletion>) {
    const date = reviveDate(when);
    if (!date) throw new Error('A lesson completion needs its time');
    if (score0to1 && typeof score0to1 !== 'number') throw new Error(`${score0to1} is no score`);
    this.when = date;
    if (typeof score0to1 === 'number' && !Number.isNaN(score0to1)) this.score0to1 = score0to1;
    this.oldLessonId = oldLessonId ?? null;
  }

  getWhen(): Date {
    return this.when;
  }

  getScore0to1(): number | undefined {
    return this.score0to1;
  }
}

type StoredCompletions = Stored<LessonCompletion>[] | null;

/** Every completion of one lesson, the oldest first. */
export class LessonCompletionHistory {
  completions: LessonCompletion[];

  /** Older builds named the list otherwise. */
  constructor(
    stored: { completions?: StoredCompletions; lessonCompletions?: StoredCompletions; arr?: StoredCompletions } = {},
  ) {
    this.completions = reviveList(stored.completions ?? stored.lessonCompletions ?? stored.arr, LessonCompletion);
  }

  getLessonCompletions(): LessonCompletion[] {
    return this.completions;
  }

  addLessonCompletion(lesson: Lesson, lessonHistory: LessonHistory): void {
    if (!lesson || !lessonHistory) throw new Error('A lesson completion needs the lesson and its history');
    this.completions.push(new LessonCompletion({ when: new Date(), score0to1: lessonHistory.getScore0to1() }));
  }
}
