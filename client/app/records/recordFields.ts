import { AppInstance } from './AppInstance';
import { ensureClassOfKeyedObjects } from './ensureClassOfKeyedObjects';
import { ensureInt } from './ensureInt';
import { joinedFields } from './joining.mjs';
import type { LanguageUnitHistory } from './LanguageUnitHistory';
import { LessonCompletionHistory } from './LessonCompletionHistory';
import { LessonEnterHistory } from './LessonEnterHistory';
import type { LessonHistory } from './LessonHistory';
import { LessonInfoScreenCompletion } from './LessonInfoScreenCompletion';
import {
  joinRules,
  laterDate,
  localFirst,
  localOnly,
  mergeAnswers,
  mergeLocalAndServerKeyedObj,
  mergeTotals,
  preserveHighestNumber,
  preserveLatestDate,
  preserveLongestArr,
  type Rule,
  serverFirst,
} from './mergeRules';
import { Notification } from './Notification';
import type { DeviceProgress } from './ownProgress';
import { RepSessionCompletion } from './RepSessionCompletion';
import { reviveDate, reviveDates } from './reviveDate';
import { reviveList } from './reviveList';
import type { Stats } from './Stats';
import type { Stored, StoredValue } from './Stored';

type Revive<Value> = (stored: StoredValue<Value> | null | undefined) => Value | undefined;

/**
 * How a field comes back from its stored form, where nothing leaves it out, and how two copies of it become one. What a
 * learner did is joined on the server as well, so `joinedFields` says how.
 */
type Field<Name, Value> = Name extends keyof typeof joinedFields
  ? readonly [revive: Revive<Value>]
  : readonly [revive: Revive<Value>, merge: Rule];

/** What can be joined. Whatever else a list or a map holds the server can't tell apart, and drops. */
interface Joined {
  LIST: readonly (number | string | Date | AppInstance | { when: Date } | { whenCompleted: Date })[];
  RECORDS: Record<string, Joinable>;
  DAYS: readonly Date[];
  POINTS: number;
  PROGRESS: Record<string, DeviceProgress>;
  FAVOURITES: Record<string, number>;
}
type Joinable = { [Name in keyof typeof joinedFields]?: Joined[(typeof joinedFields)[Name]] };

/** Every field of a record needs its line. */
type FieldsOf<Kind extends Joinable> = {
  readonly [Name in keyof Required<Stored<Kind>>]: Field<Name, NonNullable<Kind[Name & keyof Kind]>>;
};

// biome-ignore lint/suspicious/noExplicitAny: the field says what it holds
const asStored = (stored: any) => stored || undefined;
// biome-ignore lint/suspicious/noExplicitAny: the field says what it holds
const map = (stored: any) => stored ?? {};
/** It begins anew with the app, or the record itself knows it. */
const notRead = () => undefined;
const list =
  <Element>(Class?: new (record: never) => Element) =>
  (stored: readonly unknown[] | null | undefined) =>
    reviveList<Element>(stored, Class);
const mapOf =
  <Element>(Class: new (value: never) => Element) =>
  (stored: object | null | undefined) =>
    ensureClassOfKeyedObjects(stored, Class) ?? {};

const keyed = mergeLocalAndServerKeyedObj(localFirst);

/** In the order in which the fields are stored. */
export const statsFields: FieldsOf<Stats> = {
  objectType: [notRead, localOnly],
  lessonCompletionHistoriesById: [mapOf(LessonCompletionHistory)],
  lessonEnterHistoriesById: [mapOf(LessonEnterHistory)],
  repSessionCompletions: [list(RepSessionCompletion)],
  reasonsForLearning: [asStored, localFirst],
  foundUsWhereReply: [asStored, serverFirst],
  whenSkippedReasonToLearnPage: [reviveDate, localOnly],
  appInstances: [list(AppInstance)],
  numberOfPoints: [(stored) => stored || 0],
  progressByDevice: [asStored],
  daysUserVisitedApp: [(stored) => (stored ? reviveDates(stored) : [new Date()])],
  lastClientUpdate: [reviveDate, laterDate],
  pageVisitCounts: [map, keyed],
  pageLastVisitDates: [mapOf(Date), keyed],
  trackingVersionUponFirstUse: [(stored) => ensureInt(stored) || undefined, serverFirst],
  userEmail: [asStored, localOnly],
  notifications: [(stored) => (stored ? reviveList(stored, Notification) : undefined), localOnly],
  answerObj: [map, mergeAnswers],
  devMessageObj: [map, serverFirst],
  checkpointObj: [map, serverFirst],
  collectionFaves: [map],
  ab: [map, localOnly],
  segmentId: [asStored, serverFirst],
  onboardingStatus: [asStored, serverFirst],
  anonymiousId: [asStored, localOnly],
  timeTracking: [map, mergeTotals],
  codeDateMsArr: [(stored) => stored ?? []],
  strLastCodeDate: [notRead, localFirst],
  msLastCodeDate: [notRead, localOnly],
};

/** Which of the lists there are depends on the kind of lesson. */
export const lessonHistoryFields: FieldsOf<LessonHistory> = {
  redoHistory: [notRead, localOnly],
  objectType: [notRead, localOnly],
  lessonId: [asStored, localOnly],
  taskResponsesAndInstructionCompletions: [(stored) => (stored ? reviveList(stored) : undefined)],
  lessonInfoScreenCompletions: [(stored) => (stored ? reviveList(stored, LessonInfoScreenCompletion) : undefined)],
  conversationSteps: [asStored, preserveLongestArr],
  chatStepCompletions: [asStored, preserveLongestArr],
  numberOfPoints: [(stored) => stored || 0],
  isRedoHistoryObject: [asStored, localOnly],
  progressPercentage: [(stored) => (typeof stored === 'number' ? stored : undefined), preserveHighestNumber],
  fullConvoVidHasBeenPlayed: [asStored, localOnly],
  lastClientUpdate: [reviveDate, laterDate],
  lastTimeCompleted: [reviveDate, preserveLatestDate],
  versionHash: [asStored, localOnly],
  hashCounts: [asStored, keyed],
  lastTimeEntered: [notRead, localOnly],
  numberOfTimesCompletedPreviously: [notRead, localOnly],
};

export const signHistoryFields: FieldsOf<LanguageUnitHistory> = {
  objectType: [notRead, localOnly],
  taskResponsesAndFlashCardResponses: [list()],
  languageUnitId: [asStored, localOnly],
  // The newest of them decides the recall score, which is the same on every device.
  timesGivenWronglyAsAnswer: [reviveDates],
  lastClientUpdate: [reviveDate, laterDate],
  shownTaskLast: [reviveDate, preserveLatestDate],
  shownTaskCount: [(stored) => ensureInt(stored) || 0, preserveHighestNumber],
  cachedId: [notRead, localOnly],
  cache_getRecallScore: [notRead, localOnly],
  cache_getMuchRecentRepetitionWithUserRecallScore: [notRead, localOnly],
  cache_getScoreForRecallSinceDate: [notRead, localOnly],
};

/** Fills a new record with what a stored one holds. */
export function reviveFields<Kind extends Joinable>(record: Kind, fields: FieldsOf<Kind>, stored: object): void {
  const values = stored as Record<string, never>;
  for (const [name, [revive]] of Object.entries(fields) as [string, [Revive<unknown>]][]) {
    const value = revive(values[name]);
    if (value !== undefined) (record as Record<string, unknown>)[name] = value;
  }
}

/** How two copies of a field become one, by its name. */
export const rules: ReadonlyMap<string, Rule> = new Map([
  ...[lessonHistoryFields, signHistoryFields, statsFields].flatMap((fields) =>
    Object.entries(fields).map(([name, [, merge]]): [string, Rule] => [name, merge]),
  ),
  ...Object.entries(joinedFields).map(([name, kind]): [string, Rule] => [name, joinRules[kind]]),
]);
