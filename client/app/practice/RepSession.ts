/*
 * Holds the state of one practice session: its kind, its answers, the signs that came up and the
 * points. Each answer goes through one of two add methods, which store it and count one step.
 * Progress, the covered signs and the last step of a sign follow from that count, while the score
 * is worked out from the stored answers when it is asked for.
 */
import { settings } from '@/core/settings';
import type { Collection } from '@/course/Collection';
import type { FlashCardResponse } from '@/course/FlashCardResponse';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LuId } from '@/curriculum/contentTypes';
import type { TaskResponse } from '@/tasks/TaskResponse';

export interface RepSessionFields {
  /** Only its signs are practised. */
  collection?: Collection | null;
  numberOfPoints?: number;
  /**
   * At least one of this flag and the next has to be true, or the constructor throws.
   */
  isFlashcardRepetition?: boolean;
  isTaskRepetition?: boolean;
}

/** One practice session, a quiz or a series of flashcards. It lives as long as the app runs. */
export class RepSession {
  numberOfPoints: number;
  /**
   * Grows by one with each answer and is never set back, so it also serves as the clock for
   * lastStepCountByLu.
   */
  stepCount = 0;
  stepsToReach: number;
  collection?: Collection;
  taskResponses: TaskResponse[] = [];
  flashcardResponses: FlashCardResponse[] = [];
  /**
   * A sign that comes up again is counted once here, so getSignCount may be lower than the number
   * of steps.
   */
  lusCovered = new Set<LuId>();
  whenStarted = new Date();
  /** The step at which a sign came last. */
  lastStepCountByLu = new Map<LuId, number>();
  isFlashcardRepetition: boolean;
  isTaskRepetition: boolean;

  constructor({ collection, numberOfPoints = 0, isFlashcardRepetition, isTaskRepetition }: RepSessionFields) {
    if (!isFlashcardRepetition && !isTaskRepetition) throw new Error('28de4ff8f7');
    this.numberOfPoints = numberOfPoints;
    this.isFlashcardRepetition = !!isFlashcardRepetition;
    // Taken from the other flag, so exactly one of the two is true. If both were passed, the
    // session is one of flashcards.
    this.isTaskRepetition = !isFlashcardRepetition;
    // The length is read from the settings once, at the start; a later change there leaves a
    // running session as it is.
    this.stepsToReach = isFlashcardRepetition ? settings.flashcardsPerSession : settings.quizTasksPerSession;
    // Null is dropped, so getCollection gives undefined for a session without a collection.
    if (collection) this.collection = collection;
  }

  getWhenStarted(): Date {
    return this.whenStarted;
  }

  getCollection(): Collection | undefined {
    return this.collection;
  }

  getCollectionId(): string | undefined {
    return this.collection?.getId();
  }

  getIfFlashcardRepetition(): boolean {
    return this.isFlashcardRepetition;
  }

  getIfTaskRepetition(): boolean {
    return this.isTaskRepetition;
  }

  getIfLuIsCovered(luId: LuId): boolean {
    return this.lusCovered.has(luId);
  }

  addFlashcardResponse(response: FlashCardResponse, languageUnit: LanguageUnit): void {
    this.flashcardResponses.push(response);
    this.countStep(languageUnit.getId());
  }

  addTaskResponse(taskResponse: TaskResponse): void {
    this.taskResponses.push(taskResponse);
    this.countStep(taskResponse.getMainLuId());
  }

  /**
   * Shared by both kinds of answers. After answers on signs A, B and A the count is 3, two signs
   * are covered, and the last step of A is 3.
   */
  private countStep(luId?: LuId): void {
    this.stepCount += 1;
    // An answer without a main sign still moves the session on, but leaves no trace among the
    // signs.
    if (!luId) return;
    this.lusCovered.add(luId);
    this.lastStepCountByLu.set(luId, this.stepCount);
  }

  /**
   * Undefined for a sign that hasn't come up in this session. The distance to stepCount tells how
   * many steps ago it was.
   */
  getLastLuStepCount(luId: LuId): number | undefined {
    return this.lastStepCountByLu.get(luId);
  }

  /** A right answer counts as much as a third of a card remembered well. Not a number before the first step. */
  getScore0to1(): number {
    // One of the two lists is normally empty, and the same formula serves both. One right answer
    // in two tasks gives 1 / 2 = 0.5; two cards rated 3 and 2 give 5 / 6, about 0.83. Since the
    // lowest rating offered is 1, cards alone don't go below a third.
    const { taskResponses, flashcardResponses } = this;
    const rightAnswers = taskResponses.filter((response) => response.getIfAnswerWasCorrect()).length;
    const ratings = flashcardResponses.reduce((sum, response) => sum + response.getSelfRating(), 0);
    return (rightAnswers + ratings) / (taskResponses.length + 3 * flashcardResponses.length);
  }

  getSignCount(): number {
    return this.lusCovered.size;
  }

  getPercentProgress(): number {
    // A length of 0 or a missing one would make the division give Infinity or NaN, so it throws
    // instead.
    if (!this.stepsToReach) throw new Error('cd0fadc038');
    // Not rounded and not capped: 3 of 12 steps give 25, and a step beyond the planned length
    // gives more than 100. The start of practice takes anything below 100 as unfinished.
    return (this.stepCount / this.stepsToReach) * 100;
  }

  addPoints(points: number): void {
    this.numberOfPoints += points;
  }

  getNumberOfPoints(): number {
    return this.numberOfPoints;
  }
}
