/*
 * Describes one finished practice session by its start, end, kind and score. The constructor
 * requires both times and sets the optional fields only when they hold something, which keeps the
 * stored form small.
 */
import { reviveDate } from './reviveDate';
import type { Stored } from './Stored';

/** One finished practice session. */
export class RepSessionCompletion {
  isFlashcardRepetition?: true;
  isTaskRepetition?: true;
  /** The collection practised, when it was one. */
  collectionId?: string;
  score0to1?: number;
  whenStarted: Date;
  whenCompleted: Date;

  constructor(
    session: Stored<Omit<RepSessionCompletion, 'isFlashcardRepetition' | 'isTaskRepetition'>> & {
      /**
       * Callers may pass false or null, but the field is then left unset: it is either true or
       * absent.
       */
      isFlashcardRepetition?: boolean | null;
      isTaskRepetition?: boolean | null;
    },
  ) {
    const whenStarted = reviveDate(session.whenStarted);
    const whenCompleted = reviveDate(session.whenCompleted);
    const { collectionId, score0to1 } = session;
    if (!whenStarted) throw new Error('a4bdc250ba');
    if (!whenCompleted) throw new Error('22bd63418c');
    if (score0to1 && typeof score0to1 !== 'number') throw new Error('828bd9fd9d');
    if (session.isFlashcardRepetition) this.isFlashcardRepetition = true;
    if (session.isTaskRepetition) this.isTaskRepetition = true;
    if (collectionId) this.collectionId = collectionId;
    // A score of 0 is kept, while NaN, the result of dividing by no answers, is dropped and leaves
    // the session without a score.
    if (typeof score0to1 === 'number' && !Number.isNaN(score0to1)) this.score0to1 = score0to1;
    this.whenStarted = whenStarted;
    this.whenCompleted = whenCompleted;
  }

  getWhenStarted(): Date {
    return this.whenStarted;
  }

  getWhenCompleted(): Date {
    return this.whenCompleted;
  }

  getScore0to1(): number | undefined {
    return this.score0to1;
  }
}
