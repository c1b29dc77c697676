/*
 * Gathers what is known of a learner across lessons: entries, completions, points, visits,
 * answers, favourites, devices and reminders. The constructor revives a stored record, moves
 * completions of split lessons to the lessons made from them and notes the running build. After
 * that the methods change the maps and lists in place. Changes to lessons, points, answers and
 * device records also set `lastClientUpdate`, while page visits, marks, reminders and dev messages
 * do not. Recording that a lesson was entered or finished reports an error instead of throwing it,
 * whereas most other methods throw on a wrong argument.
 */
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { daysSince } from '@/core/timeSince';
import type { Lesson } from '@/course/Lesson';
import type { TaskResponse } from '@/tasks/TaskResponse';
import type { AppInstance } from './AppInstance';
import { getLessonsWithOldId } from './getLessonsWithOldId';
import { getOldLessonIds } from './getOldLessonIds';
import { getOppositeMark, joinLists } from './joining.mjs';
import { type LessonCompletion, LessonCompletionHistory } from './LessonCompletionHistory';
import { LessonEnterHistory } from './LessonEnterHistory';
import type { LessonHistory } from './LessonHistory';
import type { Notification } from './Notification';
import { type DeviceProgress, getOwnProgress, ownDevice } from './ownProgress';
import type { RepSessionCompletion } from './RepSessionCompletion';
import { reviveFields, statsFields } from './recordFields';
import type { Stored } from './Stored';

/** A choice that was taken back leaves none. */
type Answer = string | string[] | undefined;

/** Nearly every report is different, and the record is sent with each answer. */
const MOST_DEV_MESSAGES = 200;

/** What is known of a learner over all lessons and devices. There is one, in `gState.statsObject`. */
export class Stats {
  lessonCompletionHistoriesById!: Record<string, LessonCompletionHistory>;
  lessonEnterHistoriesById!: Record<string, LessonEnterHistory>;
  repSessionCompletions!: RepSessionCompletion[];
  reasonsForLearning?: string[];
  foundUsWhereReply?: unknown[];
  /** Only in records of older builds. */
  whenSkippedReasonToLearnPage?: Date;
  appInstances!: AppInstance[];
  numberOfPoints!: number;
  /** What each device has added. Records of older builds have only the sum of the points. */
  progressByDevice?: Record<string, DeviceProgress>;
  /** One for each UTC day, the oldest first. */
  daysUserVisitedApp!: Date[];
  lastClientUpdate?: Date;
  pageVisitCounts!: Record<string, number>;
  pageLastVisitDates!: Record<string, Date>;
  /** Only in records of older builds. */
  trackingVersionUponFirstUse?: number;
  userEmail?: string;
  notifications?: Notification[];
  /** The questionnaire's answers by step. */
  answerObj!: Record<string, Answer>;
  /** How often each report was filed: "first ms|last ms|count". */
  devMessageObj!: Record<string, string>;
  checkpointObj!: Record<string, string>;
  /** Collection id to when it was marked, in ms. With a "!" before it: to when the mark was taken back. */
  collectionFaves!: Record<string, number>;
  ab!: Record<string, unknown>;
  segmentId?: string;
  onboardingStatus?: string;
  anonymiousId?: string;
  /** Category to ms. */
  timeTracking!: Record<string, number>;
  /** The builds that have read this record. */
  codeDateMsArr!: number[];
  /** The build that saved it last. */
  strLastCodeDate?: string;
  msLastCodeDate?: number;
  objectType = 'Stats' as const;

  /** The maps and lists of a stored record become this one's own. */
  constructor(stored: Stored<Stats> = {}) {
    prodWrap(() => {
      // Has to come first, since the two steps after it work on the maps and lists it fills.
      reviveFields(this, statsFields, stored);
      carryOverSplitLessons(this.lessonCompletionHistoriesById);
      // A build is listed once, however often it reads the record.
      if (!this.codeDateMsArr.includes(settings.codeDateMs)) this.codeDateMsArr.push(settings.codeDateMs);
    }, 'Stats constructor');
  }

  getId(): string {
    return 'StatsObj';
  }

  getLastClientUpdate(): Date | undefined {
    return this.lastClientUpdate;
  }

  private stamp(): void {
    this.lastClientUpdate = new Date();
  }

  // Lessons and practice

  userEnteredLesson(lesson: Lesson): void {
    // A failure here is reported and goes no further, so the learner can still enter the lesson.
    try {
      const id = idOf(lesson);
      // The first entry creates the history, and its mere presence is what
      // `getIfUserHasInitiatedLesson` asks for.
      this.lessonEnterHistoriesById[id] ??= new LessonEnterHistory();
      this.lessonEnterHistoriesById[id].addLessonEnter();
      this.stamp();
    } catch (error) {
      report('Stats, userEnteredLesson()', error);
    }
  }

  userFinishedLesson(lesson: Lesson, lessonHistory: LessonHistory): void {
    try {
      const id = idOf(lesson);
      const history = this.lessonCompletionHistoriesById[id] ?? new LessonCompletionHistory();
      history.addLessonCompletion(lesson, lessonHistory);
      // Stored only after the completion was added. If that throws, no empty history is left
      // behind for `getNumberOfLessonsFinished` to count.
      this.lessonCompletionHistoriesById[id] = history;
      this.stamp();
    } catch (error) {
      report('Stats, userFinishedLesson()', error);
    }
  }

  userRespondedToTask(response: TaskResponse): void {
    if (response?.objectType !== 'TaskResponse') throw new Error('Stats counts task responses only');
    const points = response.getPointsEarned();
    // An answer that earned nothing changes nothing, not even the time of the last update.
    if (points > 0) this.addPoints(points);
  }

  addPoints(points: number): void {
    if (typeof points !== 'number') throw new Error('Points are a number');
    // Three tallies move together: the sum, the share of this device within the record, and the
    // count in `ownDevice`, which lives outside the record.
    this.numberOfPoints += points;
    getOwnProgress(this).points += points;
    ownDevice.unstoredPoints += points;
    this.stamp();
  }

  /**
   * Nothing is counted for a flashcard; only the time of the last update moves.
   */
  userRespondedToFlashCard(): void {
    this.stamp();
  }

  userCompletedChatStep(): void {
    this.stamp();
  }

  userCompletedConversationStep(): void {
    this.stamp();
  }

  addRepCompletion(completion: RepSessionCompletion): void {
    if (!completion) throw new Error('7ec5c7b87b');
    this.repSessionCompletions.push(completion);
    this.stamp();
  }

  getNumberOfPoints(): number {
    return this.numberOfPoints;
  }

  getRepSessionCompletions(): RepSessionCompletion[] {
    return this.repSessionCompletions;
  }

  getLessonEnterHistory(lesson: Lesson): LessonEnterHistory | undefined {
    return this.lessonEnterHistoriesById[idOf(lesson)];
  }

  getLessonCompletionHistory(lesson: Lesson): LessonCompletionHistory | undefined {
    if (!lesson) throw new Error('52927b91a5');
    return this.lessonCompletionHistoriesById[lesson.getId()];
  }

  getIfUserHasInitiatedLesson(lesson: Lesson): boolean {
    return !!this.getLessonEnterHistory(lesson);
  }

  /**
   * Counts lessons, not completions: one finished three times is one. A finished lesson that was
   * split into two counts as two.
   */
  getNumberOfLessonsFinished(): number {
    return Object.keys(this.lessonCompletionHistoriesById).length;
  }

  getNumberOfLessonsInitiated(): number {
    return Object.keys(this.lessonEnterHistoriesById).length;
  }

  /** Every completion, each told the lesson it belongs to. */
  getLessonCompletionArr(): LessonCompletion[] {
    return Object.entries(this.lessonCompletionHistoriesById ?? {}).flatMap(([lessonId, history]) => {
      const { completions } =
        history instanceof LessonCompletionHistory ? history : new LessonCompletionHistory(history);
      // Written onto the record's own completions, not onto copies. The constructor of
      // `LessonCompletion` does not take the field over, so it is missing after a reload until
      // this has run again.
      for (const completion of completions) completion.lessonId = lessonId;
      return completions;
    });
  }

  // Visits

  registerUserAsVisitingApp(date: Date): void {
    if (!(date instanceof Date)) throw new Error('A visit day is a date');
    // Adds the date without looking for the same day or sorting. That the list has one date a day,
    // the oldest first, rests on the caller.
    this.daysUserVisitedApp.push(date);
    // Takes the date of the visit, not the current time.
    this.lastClientUpdate = date;
  }

  getDaysUserVisitedApp(): Date[] {
    return this.daysUserVisitedApp;
  }

  getNumberOfDatesUserVisitedApp(): number {
    return this.daysUserVisitedApp.length;
  }

  getDaysSinceFirstAppVisit(): number {
    const [first] = this.daysUserVisitedApp;
    // No visit, or one less than a day old, gives 0.
    return (first && daysSince(first)) || 0;
  }

  registerPageVisit(page: string): void {
    if (typeof page !== 'string') throw new Error('a7ea0d4');
    // These marks show how far the method came: if a step throws, `registry.sa` still holds the
    // mark set just before it.
    registry.sa = 'rgPgVst1';
    const count = this.getNumberOfVisitsToPage(page);
    registry.sa = 'rgPgVst2';
    this.pageVisitCounts[page] = count + 1;
    registry.sa = 'rgPgVst3';
    this.pageLastVisitDates[page] = new Date();
  }

  getNumberOfVisitsToPage(page: string): number {
    return this.pageVisitCounts[page] ?? 0;
  }

  getWhenPageLastWasVisited(page: string): Date | undefined {
    return this.pageLastVisitDates[page];
  }

  // What the learner said

  specifyReasonsForLearning(reasons: string[]): void {
    if (!Array.isArray(reasons)) throw new Error('Reasons for learning are a list');
    this.reasonsForLearning = reasons;
    this.stamp();
  }

  getReasonsForLearning(): string[] | undefined {
    return this.reasonsForLearning;
  }

  specifyFoundUsWhereReply(reply: unknown[]): void {
    if (!Array.isArray(reply)) throw new Error('The reply to "found us where" is a list');
    this.foundUsWhereReply = reply;
    this.stamp();
  }

  getFoundUsWhereReply(): unknown[] | undefined {
    return this.foundUsWhereReply;
  }

  /** Of two devices' answers the later one counts. */
  setAnswer(stepId: string, answer: Answer): void {
    this.answerObj[stepId] = answer;
    this.stamp();
  }

  getAnswer(stepId: string): Answer | undefined {
    return this.answerObj[stepId];
  }

  getAnswerObj(): Record<string, Answer> {
    return this.answerObj;
  }

  addFavourite(collectionId: string): void {
    this.setMark(collectionId);
  }

  /** Other devices have to hear that it was taken back: without a trace of that, their mark would return. */
  removeFavourite(collectionId: string): void {
    this.setMark(getOppositeMark(collectionId));
  }

  /**
   * Writes one of the two keys of a collection, "x" or "!x", and deletes the other, so that one is
   * left. The new time must be later than the one it replaces: if "x" was marked at 1000 by a
   * device whose clock is ahead and it is 900 here, "!x" gets 1001 and still counts as the newer.
   */
  private setMark(key: string): void {
    const opposite = getOppositeMark(key);
    // The clock of the device that set it may be ahead.
    this.collectionFaves[key] = Math.max(Date.now(), (this.collectionFaves[opposite] ?? 0) + 1);
    delete this.collectionFaves[opposite];
  }

  getIfFavourited(collectionId: string): number | undefined {
    // The time of the mark serves as the yes; a mark that was taken back is under the other key
    // and gives undefined.
    return this.collectionFaves[collectionId];
  }

  // Devices and reminders

  /** The first record of a device stays. */
  addAppInstance(appInstance: AppInstance): void {
    if (!appInstance) throw new Error('No device record to add');
    // The device is looked up by its id, so adding it again only moves the time of the last
    // update.
    if (!this.getAppInstance(appInstance.getId())) this.appInstances.push(appInstance);
    this.stamp();
  }

  setAppInstances(appInstances: AppInstance[]): void {
    if (!Array.isArray(appInstances)) throw new Error('Device records are a list');
    this.appInstances = appInstances;
    this.stamp();
  }

  getAppInstances(): AppInstance[] {
    return this.appInstances;
  }

  getAppInstance(deviceId: string): AppInstance | undefined {
    if (!deviceId) throw new Error('getAppInstance needs a device id');
    return this.appInstances.find((appInstance) => appInstance.getId() === deviceId);
  }

  getPushToken(): string | undefined {
    // The first device in the list that has a token decides, whichever device is running.
    return this.appInstances.find((appInstance) => appInstance.getPushToken())?.getPushToken();
  }

  setNotifications(notifications: Notification[]): void {
    if (!Array.isArray(notifications)) throw new Error('Reminders are a list');
    this.notifications = notifications;
  }

  /**
   * Replaces the whole plan: reminders already past are kept, those still to come are dropped in
   * favour of the new ones.
   */
  setFutureNotifications(notifications: Notification[]): void {
    this.notifications = [...this.getPastNotifications(), ...notifications];
  }

  getNotifications(): Notification[] {
    return this.notifications ?? [];
  }

  getPastNotifications(): Notification[] {
    return this.getNotifications().filter((notification) => notification.getIfInPast());
  }

  getFutureNotifications(): Notification[] {
    return this.getNotifications().filter((notification) => notification.getIfInFuture());
  }

  // Analytics, experiments and diagnostics

  specifyUserEmail(email: string): void {
    this.userEmail = email;
  }

  getUserEmail(): string | undefined {
    return this.userEmail;
  }

  setSegmentIdIfNotDone(id: string): void {
    // The first id that is not empty stays; later calls change nothing.
    if (!this.segmentId && id) this.segmentId = id;
  }

  getSegmentId(): string | undefined {
    return this.segmentId;
  }

  setOnboardingStatusIfNotDone(status: string): void {
    // As with the segment id, the first status wins.
    if (!this.onboardingStatus && status) this.onboardingStatus = status;
  }

  setAnonymiousId(id: string): void {
    this.anonymiousId = id;
  }

  getAnonymiousId(): string | undefined {
    return this.anonymiousId;
  }

  getTrackingVersionUponFirstUse(): number | undefined {
    return this.trackingVersionUponFirstUse;
  }

  getTimeTrackingObj(): Record<string, number> {
    return this.timeTracking;
  }

  getAb(): Record<string, unknown> {
    return this.ab;
  }

  lookForAbKeyValue(value: unknown): true | undefined {
    // Gives true or undefined, not false.
    return Object.values(this.ab).includes(value) || undefined;
  }

  setCheckpoint(area: string, code: string): void {
    this.checkpointObj[area] = code;
  }

  /**
   * Files a report under its own text. The first time it is stored as "ms|1", without a last time;
   * from the second on as "first|last|count". Reports at 0, 5 and 9 ms give "0|1", "0|5|2" and
   * "0|9|3". The getters read the first and the last part, which suits both forms.
   */
  setDevMessage(message: string): void {
    const first = this.getDevMessageMsFirst(message);
    this.devMessageObj[message] = first
      ? [first, Date.now(), this.getDevMessageCount(message) + 1].join('|')
      : `${Date.now()}|1`;
    // Keys that are not whole numbers keep the order in which they were first added, and filing a
    // report again does not move it. The 201st report thus pushes out the one first seen longest
    // ago, and 200 stay.
    const [oldest, ...others] = Object.keys(this.devMessageObj);
    if (others.length >= MOST_DEV_MESSAGES) delete this.devMessageObj[oldest!];
  }

  getDevMessageMsFirst(message: string): string | null {
    // Null for a report that was not filed, which `setDevMessage` takes as the sign to start a new
    // entry.
    return this.devMessageObj[message]?.split('|')[0] ?? null;
  }

  getDevMessageCount(message: string): number {
    // The count is the last part in both forms; an unknown report gives 0.
    return Number.parseInt(this.devMessageObj[message]?.split('|').at(-1) ?? '0', 10);
  }
}

function idOf(lesson: Lesson): string {
  if (!lesson) throw new Error('Which lesson?');
  return lesson.getId();
}

/** Who finished a lesson that was later split has finished every lesson made from it. */
function carryOverSplitLessons(histories: Record<string, LessonCompletionHistory>): void {
  // An error is reported and does not keep the rest of the record from being used.
  try {
    const oldIds = getOldLessonIds();
    // `Object.entries` makes its list beforehand, so adding and deleting histories inside the loop
    // does not disturb it.
    for (const [oldId, history] of Object.entries(histories)) {
      if (!oldIds.has(oldId)) continue;
      // Done before copying, so that the copies carry the old id as well.
      for (const completion of history.completions) completion.oldLessonId = oldId;
      for (const lesson of getLessonsWithOldId(oldId)) {
        const id = lesson.getId();
        // Each new lesson gets completions of its own. Shared ones would all end up with the same
        // `lessonId`, as `getLessonCompletionArr` writes it onto the object.
        const copy = new LessonCompletionHistory(JSON.parse(JSON.stringify(history)));
        // The new lesson may have been finished, too.
        const completions = joinLists(histories[id]?.completions ?? [], copy.completions);
        // The joined list goes into the copy, which is already a `LessonCompletionHistory`, and
        // the copy then takes the place of what was there.
        histories[id] = Object.assign(copy, { completions });
      }
      // Removed once the copies exist, so the old lesson is no longer counted as finished and the
      // next reading has nothing to carry over.
      delete histories[oldId];
    }
  } catch (error) {
    report('Sts-prSplt', error);
  }
}
