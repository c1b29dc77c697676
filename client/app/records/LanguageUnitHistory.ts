/*
 * Collects the learner's answers to one sign, from tasks and flashcards alike, and works out from
 * them how well the sign is remembered. Recording methods append to the lists and stamp the
 * change, so both lists must stay in the order of time. The measures build on the newest unbroken
 * run of recalled answers, and several of them also end that run where the sign was wrongly given
 * as an answer elsewhere. Scores are computed anew on each call, since time and new answers change
 * them.
 */
import { report } from '@/core/report';
import type { FlashCardResponse } from '@/course/FlashCardResponse';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LuId } from '@/curriculum/contentTypes';
import type { TaskResponse } from '@/tasks/TaskResponse';
import { changes, noteChange } from './changes';
import { daysBetween } from './daysBetween';
import type { LessonHistory } from './LessonHistory';
import {
  getRecallScoreOfRun,
  isHardToGuess,
  newestRecalled,
  responseIndicatesRecall,
  type SignResponse,
} from './recallScore';
import { reviveFields, signHistoryFields } from './recordFields';
import type { Stored } from './Stored';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** What a recalled answer is worth for each window that it still lies in: much for today, little for last month. */
const repetitionWeights = [
  [90 * DAY, 1],
  [30 * DAY, 2],
  [10 * DAY, 3],
  [5 * DAY, 5],
  [48 * HOUR, 7],
  [14 * HOUR, 10],
  [5 * HOUR, 15],
  [HOUR, 20],
] as const;

/** All that the learner did with one sign, and how well it is remembered. */
export class LanguageUnitHistory {
  /** In the order of time: the last one is the newest. */
  taskResponsesAndFlashCardResponses!: SignResponse[];
  /**
   * The sign is kept by its id, and getLU looks it up whenever it is needed.
   */
  languageUnitId!: LuId;
  /** When the learner took this sign for another one. */
  timesGivenWronglyAsAnswer!: Date[];
  lastClientUpdate?: Date;
  shownTaskLast?: Date;
  /**
   * Counts showings in tasks, answered or not. The recall measures don't use it.
   */
  shownTaskCount!: number;
  objectType = 'LanguageUnitHistory' as const;

  /** Computed last; stored with the record, never read. */
  cachedId?: string;
  cache_getRecallScore?: number;
  cache_getMuchRecentRepetitionWithUserRecallScore?: number;
  cache_getScoreForRecallSinceDate?: number;

  constructor(
    record: Stored<Omit<LanguageUnitHistory, 'languageUnitId' | 'objectType'>> & { languageUnit: LanguageUnit },
  ) {
    if (!record.languageUnit) throw new Error('832b63561e');
    // The id is taken from the sign and comes after the spread, so it wins over an id in the
    // stored record. reviveFields fills the fields marked with "!", which is why they have no
    // values of their own above.
    reviveFields(this, signHistoryFields, { ...record, languageUnitId: record.languageUnit.getId() });
  }

  getId(): string {
    // The sign "Hello" gives "LUH_Hello". The prefix keeps the id apart from that of the sign
    // itself.
    this.cachedId ??= `LUH_${this.languageUnitId}`;
    return this.cachedId;
  }

  getLanguageUnitId(): LuId {
    return this.languageUnitId;
  }

  getLU(): LanguageUnit | undefined {
    // Undefined if there is no such sign in the content, and getSignLanguage then gives undefined
    // too.
    return getLU(this.languageUnitId);
  }

  getSignLanguage(): string | undefined {
    return this.getLU()?.getSignLanguage();
  }

  getLastClientUpdate(): Date | undefined {
    return this.lastClientUpdate;
  }

  // Recording

  wasShownInTask(): void {
    // Being shown is no answer: the responses and lastClientUpdate stay as they are.
    this.shownTaskLast = new Date();
    this.shownTaskCount += 1;
    // Of the signs beside the one asked for, nobody saves the history by name.
    changes.ids.add(this.getId());
  }

  userRespondedToTask(response: TaskResponse): void {
    // The question mark lets a missing response end in this error too.
    if (response?.objectType !== 'TaskResponse') throw new Error('8fb268cfe6');
    // Appended without sorting. Responses have to be recorded in the order they were given,
    // because the run and the last response are read from the end.
    this.taskResponsesAndFlashCardResponses.push(response);
    this.stamp();
  }

  userRespondedToFlashCard(response: FlashCardResponse): void {
    this.taskResponsesAndFlashCardResponses.push(response);
    this.stamp();
  }

  userWronglyGaveThisLuAsAnswer(): void {
    this.timesGivenWronglyAsAnswer ??= [];
    // No response is added, as the question was about another sign. The time alone later cuts off
    // the run of this one.
    this.timesGivenWronglyAsAnswer.push(new Date());
    this.stamp();
  }

  private stamp(): void {
    // The time is set first, so noteChange gets the history with its new time.
    this.lastClientUpdate = new Date();
    noteChange(this);
  }

  // Recall

  getRecallScore(): number {
    // The field is a copy of the last result for the stored record. The score itself is always
    // worked out again.
    this.cache_getRecallScore = this.calculateRecallScore();
    return this.cache_getRecallScore;
  }

  calculateRecallScore(): number {
    return this.calculateRecallScoreBasedOnResponseHistorySubset(this.taskResponsesAndFlashCardResponses);
  }

  calculateRecallScoreBasedOnResponseHistorySubset(responses: SignResponse[]): number {
    // Three steps: drop what came before the last mistake elsewhere, take the newest run of
    // recalled answers, score that run. After six right answers, a mistake elsewhere and one more
    // right answer, a single answer is left and the score is 2 instead of 4. The responses must be
    // in the order of time.
    return getRecallScoreOfRun(newestRecalled(this.filterByWhenLackOfRecallWasDemonstratedElsewhere(responses)));
  }

  getScoreForRecallSinceDate(date: Date): number {
    this.cache_getScoreForRecallSinceDate = this.calculateScoreForRecallSinceDate(date);
    return this.cache_getScoreForRecallSinceDate;
  }

  calculateScoreForRecallSinceDate(date: Date): number {
    if (!(date instanceof Date)) throw new Error('91757207c1');
    // An answer at exactly this date is left out. What remains is scored as if nothing had come
    // before it.
    const later = this.taskResponsesAndFlashCardResponses.filter((response) => response.getWhen() > date);
    return this.calculateRecallScoreBasedOnResponseHistorySubset(later);
  }

  getRecallScoreInLessonHistory(lessonHistory: LessonHistory): number {
    if (!lessonHistory) throw new Error('ef38e21447');
    // A lesson without responses is scored like an empty history.
    const responses = lessonHistory.getTaskResponses() ?? [];
    return this.calculateRecallScoreBasedOnResponseHistorySubset(
      responses.filter((response) => response.getMainLuId() === this.languageUnitId),
    );
  }

  userIsAssumedToRemember(): boolean {
    // Three easy tasks in a row reach 3, and so does one hard task or a flashcard rated 3. Two
    // easy ones stop at 2.5.
    return this.getRecallScore() >= 3;
  }

  responseIndicatesRecall(response: SignResponse): boolean {
    return responseIndicatesRecall(response);
  }

  /** The responses since the learner last took this sign for another: that breaks a run like a wrong answer. */
  filterByWhenLackOfRecallWasDemonstratedElsewhere(responses: SignResponse[]): SignResponse[] {
    if (!responses) throw new Error('c4cb997187');
    const mistake = this.getTimeInMsWhenLackOfRecallWasDemonstratedElsewhere();
    // No mistake elsewhere: the list goes back as it is, not as a copy.
    if (!mistake) return responses;
    // Since the list is in the order of time, all after the first later response is later too. If
    // there is none, nothing has been shown since the mistake and the result is empty.
    const first = responses.findIndex((response) => response.getWhen() > mistake);
    return first < 0 ? [] : responses.slice(first);
  }

  unbrokenChainsOfResponsesIndicatingRecallFromNowAndBackwards(): SignResponse[] {
    // Looks at the answers alone and leaves mistakes elsewhere out of account, unlike
    // getResponseStreakArrIndicatingRecall.
    return newestRecalled(this.taskResponsesAndFlashCardResponses);
  }

  getResponseStreakArrIndicatingRecall(): SignResponse[] {
    const mistake = this.getTimeInMsWhenLackOfRecallWasDemonstratedElsewhere();
    return newestRecalled(
      this.taskResponsesAndFlashCardResponses,
      (response) => !mistake || response.getWhen() >= mistake,
    );
  }

  /** A finer measure: ratings, hard tasks and answers on different days count more. "3.6" */
  getRecallScoreFloat(): string {
    const run = this.getResponseStreakArrIndicatingRecall();
    const count = run.length;
    // Returning here also keeps the divisions by count below from dividing by zero.
    if (!count) return '0';
    const tasks = run.filter((response) => response.objectType === 'TaskResponse');
    // Flashcards are never among the easy tasks, so they raise the value just as hard tasks do.
    const easyTasks = tasks.filter((response) => !isHardToGuess(response)).length;
    // Counts the neighbours in the run that lie at least half a day apart. The first one has no
    // neighbour before it.
    const pauses = run.filter(
      (response, i) => i > 0 && daysBetween(response.getWhen(), run[i - 1]!.getWhen()) >= 0.5,
    ).length;
    // A run of both tasks and flashcards gets a fifth on top.
    const isMixed = tasks.length > 0 && tasks.length < count;
    const base = isMixed ? count * 1.2 : count;
    // The second factor goes from 1, when all are easy tasks, to 1.5, when none is. The third
    // grows with the pauses and stays below 3, as a run has fewer pauses than answers. Three easy
    // tasks with one pause give 3 × 1 × (1 + 2 / 3) = 5.
    const value = base * (1 + (1 - easyTasks / count) / 2) * (1 + (2 * pauses) / count);
    // One decimal, but none for whole values: "5.0" becomes "5" and "3.6" stays.
    return value.toFixed(1).replace(/\.0$/, '');
  }

  getWhenLastMistake(): Date | null {
    // Not only wrong tasks: a flashcard with a low rating is no recall either.
    const here = this.taskResponsesAndFlashCardResponses.findLast((response) => !responseIndicatesRecall(response));
    const mistakes = [here?.getWhen(), this.getTimeInMsWhenLackOfRecallWasDemonstratedElsewhere()];
    // The later of the two mistakes wins. A missing one counts as 0, and 0 for both means there
    // was none.
    const latest = Math.max(...mistakes.map((when) => Number(when ?? 0)));
    return latest ? new Date(latest) : null;
  }

  getLastTimeGivenWronglyAsAnswer(): number | null {
    return this.getTimeInMsWhenLackOfRecallWasDemonstratedElsewhere()?.getTime() ?? null;
  }

  /** A date, whatever its name says. */
  getTimeInMsWhenLackOfRecallWasDemonstratedElsewhere(): Date | null {
    // New mistakes are appended, so the last one is the newest.
    return this.timesGivenWronglyAsAnswer?.at(-1) ?? null;
  }

  // Recent repetition

  getMuchRecentRepetitionWithUserRecallScore(): number {
    this.cache_getMuchRecentRepetitionWithUserRecallScore = this.calculateMuchRecentRepetitionWithUserRecallScore();
    return this.cache_getMuchRecentRepetitionWithUserRecallScore;
  }

  calculateMuchRecentRepetitionWithUserRecallScore(): number {
    // One moment for all windows, so they end at the same point.
    const now = new Date();
    // The windows lie inside each other, so an answer adds the weight of each one it falls into.
    // Three hours ago means all but the last hour: 1 + 2 + 3 + 5 + 7 + 10 + 15 = 43. Twenty days
    // ago means the two longest: 1 + 2 = 3.
    return repetitionWeights.reduce(
      (sum, [ms, weight]) => sum + weight * this.numberOfTimesRepeatedLastNMilliseconds(now, ms),
      0,
    );
  }

  numberOfTimesRepeatedLastNMilliseconds(moment: Date, ms: number): number {
    const from = moment.getTime() - ms;
    // Not all answers in the window are counted, just those in the newest run of recalled ones. If
    // the newest answer was wrong, the count is 0 for any window.
    return newestRecalled(this.taskResponsesAndFlashCardResponses, (response) => response.getWhen().getTime() >= from)
      .length;
  }

  numberOfTimesRepeatedLastHour(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, HOUR);
  }

  numberOfTimesRepeatedLast5Hours(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 5 * HOUR);
  }

  numberOfTimesRepeatedLast14Hours(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 14 * HOUR);
  }

  numberOfTimesRepeatedLast48Hours(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 48 * HOUR);
  }

  numberOfTimesRepeatedLast5Days(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 5 * DAY);
  }

  numberOfTimesRepeatedLast10Days(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 10 * DAY);
  }

  numberOfTimesRepeatedLast30Days(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 30 * DAY);
  }

  numberOfTimesRepeatedLast90Days(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 90 * DAY);
  }

  numberOfTimesRepeatedLast140Days(moment: Date): number {
    // The weights above end at 90 days, so this window and the next one don't enter the recent
    // repetition score.
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 140 * DAY);
  }

  numberOfTimesRepeatedLast200Days(moment: Date): number {
    return this.numberOfTimesRepeatedLastNMilliseconds(moment, 200 * DAY);
  }

  // Times

  getShownTaskCount(): number {
    return this.shownTaskCount;
  }

  getShownTaskLast(): Date | undefined {
    return this.shownTaskLast;
  }

  /**
   * Measured from the last answer, not from shownTaskLast.
   */
  getMsSinceLastShown(now = new Date()): number | null {
    const responses = this.taskResponsesAndFlashCardResponses;
    const last = responses?.at(-1);
    if (last) return now.getTime() - last.getWhen().getTime();
    // A sign without any answer isn't expected here, so it is reported and the caller gets null.
    // The number tells an empty list (178) from a missing one (174).
    report(`Unexpected behaviour LanguageUnitHistory line ${responses ? 178 : 174}`);
    return null;
  }

  getWhenLastSeen(): Date | null {
    // Seen means answered here: a showing without an answer doesn't count.
    return this.getTimeOfLastResponseToTaskOrFlashCard();
  }

  getWhenFirstSeen(): Date | null {
    return this.getTimeOfFirstResponseToTaskOrFlashCard();
  }

  getTimeOfLastResponseToTaskOrFlashCard(): Date | null {
    return this.getLastResponseToTaskOrFlashCard()?.getWhen() ?? null;
  }

  getTimeOfFirstResponseToTaskOrFlashCard(): Date | null {
    return this.getFirstResponseToTaskOrFlashCard()?.getWhen() ?? null;
  }

  /** Only for a history with responses. */
  getMillisecondsSinceLastResponseToTaskOrFlashCard(): number {
    return Date.now() - this.getTimeOfLastResponseToTaskOrFlashCard()!.getTime();
  }

  /** Only for a history with responses. */
  getMillisecondsSinceFirstResponseToTaskOrFlashCard(): number {
    return Date.now() - this.getTimeOfFirstResponseToTaskOrFlashCard()!.getTime();
  }

  respondedToMoreRecentlyThan(other: LanguageUnitHistory): boolean {
    if (!other) throw new Error('otherLuh not provided');
    const theirs = other.getTimeOfLastResponseToTaskOrFlashCard();
    const mine = this.getTimeOfLastResponseToTaskOrFlashCard();
    if (!theirs) return false;
    return !mine || mine > theirs;
  }

  hoursDifferenceBetweenDates(a: Date, b: Date): number {
    // The order of the two dates doesn't matter.
    return Math.abs(a.getTime() - b.getTime()) / HOUR;
  }

  /** A late evening is one day, also across midnight. */
  datesAreFromDifferentDays(a: Date, b: Date): boolean {
    const hours = this.hoursDifferenceBetweenDates(a, b);
    // Less than 5 hours apart is one day, more than 24 hours is two, whatever the calendar says.
    if (hours < 5 || hours > 24) return hours > 24;
    // Comparing weekdays in local time is enough, because dates a week apart have been dealt with
    // above.
    return a.getDay() !== b.getDay();
  }

  responsesFromEachDayInSeparateArr(responses: SignResponse[]): SignResponse[][] {
    if (!Array.isArray(responses)) throw new Error('16ceef5b99');
    const days: SignResponse[][] = [];
    for (const response of responses) {
      // Each response is compared with the one just before it, not with the first of its day.
      // Answers at 20:00, 0:00 and 4:00 thus form one day, though the ends are 8 hours apart. The
      // input must be in the order of time, and an empty one gives no days.
      const day = days.at(-1);
      const before = day?.at(-1);
      if (!day || !before || this.datesAreFromDifferentDays(before.getWhen(), response.getWhen()))
        days.push([response]);
      else day.push(response);
    }
    return days;
  }

  // Responses

  getTaskResponsesAndFlashCardResponses(): SignResponse[] {
    // The list itself: who changes it changes the history without a stamp.
    return this.taskResponsesAndFlashCardResponses;
  }

  getTaskResponses(): TaskResponse[] {
    // A foreign entry makes the call fail instead of being silently filtered out.
    this.checkKinds('386311537f');
    return this.taskResponsesAndFlashCardResponses.filter((response) => response.objectType === 'TaskResponse');
  }

  getFlashCardResponses(): FlashCardResponse[] {
    this.checkKinds('36230c2021');
    return this.taskResponsesAndFlashCardResponses.filter((response) => response.objectType === 'FlashCardResponse');
  }

  private checkKinds(otherKind: string): void {
    // Checks the whole list and throws the code of the calling method, so the error tells which
    // getter was used.
    for (const { objectType } of this.taskResponsesAndFlashCardResponses)
      if (objectType !== 'TaskResponse' && objectType !== 'FlashCardResponse') throw new Error(otherKind);
  }

  getFirstResponseToTaskOrFlashCard(): SignResponse | null {
    return this.taskResponsesAndFlashCardResponses[0] ?? null;
  }

  getLastResponseToTaskOrFlashCard(): SignResponse | null {
    return this.taskResponsesAndFlashCardResponses.at(-1) ?? null;
  }

  lastResponseWasWronglyAnsweredTask(): boolean {
    const last = this.getLastOfKnownKind('e3981f4444', 'e5f783f19e');
    // False also when the last response was a flashcard.
    return last.objectType === 'TaskResponse' && !last.getIfAnswerWasCorrect();
  }

  lastResponseWasFlashCardWhereUserClaimedToRememberWell(): boolean {
    const last = this.getLastOfKnownKind('3a7fe47263', 'ioajdkwopdwa');
    // False also when the last response was a task, as in the two methods that follow.
    return last.objectType === 'FlashCardResponse' && last.whetherUserClaimedToRememberWell();
  }

  lastResponseWasFlashCardWhereUserClaimedToRememberPartially(): boolean {
    const last = this.getLastOfKnownKind('c92ef833de', '15b633590a');
    return last.objectType === 'FlashCardResponse' && last.whetherUserClaimedToRememberPartially();
  }

  lastResponseWasFlashCardWhereUserClaimedToRememberBadly(): boolean {
    const last = this.getLastOfKnownKind('c50369ae86', 'eadf0b4f68');
    return last.objectType === 'FlashCardResponse' && last.whetherUserClaimedToRememberBadly();
  }

  private getLastOfKnownKind(none: string, otherKind: string): SignResponse {
    const last = this.getLastResponseToTaskOrFlashCard();
    // These questions make no sense without a response, so callers must know that there is one.
    // The first code stands for an empty history, the second for an entry that is neither task nor
    // flashcard.
    if (!last) throw new Error(none);
    if (last.objectType !== 'TaskResponse' && last.objectType !== 'FlashCardResponse') throw new Error(otherKind);
    return last;
  }
}
