import { isDevMode } from '@/core/isDevMode';
import { prodWrap } from '@/core/prodWrap';
import { reportLocal } from '@/core/reportLocal';
import { isSafeKey } from './isSafeKey';
import {
  addMissingKeys,
  localFirst,
  mergeDaysUserVisited,
  mergeLocalAndServerArr,
  mergeLocalAndServerKeyedObj,
  mergeTotals,
  preserveHighestNumber,
  preserveLatestDate,
  preserveLongestArr,
  serverFirst,
} from './mergeRules';

type Fields = Record<string, unknown>;

const keyed = mergeLocalAndServerKeyedObj((local, server) => mergeLocalAndServerObj(local, server));

const rules = new Map<string, (local: unknown, server: unknown, record: Fields) => unknown>([
  ['lessonCompletionHistoriesById', keyed],
  ['lessonEnterHistoriesById', keyed],
  ['pageVisitCounts', keyed],
  ['pageLastVisitDates', keyed],
  ['hashCounts', keyed],
  ['answerObj', keyed],
  ['appInstances', mergeLocalAndServerArr],
  ['completions', mergeLocalAndServerArr],
  ['dateArr', mergeLocalAndServerArr],
  ['codeDateMsArr', mergeLocalAndServerArr],
  ['taskResponsesAndInstructionCompletions', mergeLocalAndServerArr],
  ['taskResponsesAndFlashCardResponses', mergeLocalAndServerArr],
  // The newest of them decides the recall score, which is the same on every device.
  ['timesGivenWronglyAsAnswer', mergeLocalAndServerArr],
  ['numberOfPoints', preserveHighestNumber],
  ['shownTaskCount', preserveHighestNumber],
  ['progressPercentage', preserveHighestNumber],
  ['chatStepCompletions', preserveLongestArr],
  ['lessonInfoScreenCompletions', preserveLongestArr],
  ['conversationSteps', preserveLongestArr],
  ['repSessionCompletions', preserveLongestArr],
  ['lastTimeCompleted', preserveLatestDate],
  ['shownTaskLast', preserveLatestDate],
  ['daysUserVisitedApp', mergeDaysUserVisited],
  ['timeTracking', mergeTotals],
  ['collectionFaves', mergeFavourites],
  ['reasonsForLearning', localFirst],
  ['strLastCodeDate', localFirst],
  ['trackingVersionUponFirstUse', serverFirst],
  ['segmentId', serverFirst],
  ['onboardingStatus', serverFirst],
  ['foundUsWhereReply', serverFirst],
  ['devMessageObj', serverFirst],
  ['checkpointObj', serverFirst],
]);

const keptAsTheyAre = new Set(
  `lessonId numberOfTimesCompletedPreviously languageUnit isRedoHistoryObject languageUnitId cachedId redoHistory
  idsOfNext3LusToRepeat idOfFirstUncompletedLesson lastClientUpdate userEmail objectType versionHash lastTimeEntered
  cache_getRecallScore notifications msLastCodeDate fullConvoVidHasBeenPlayed ab anonymiousId
  whenSkippedReasonToLearnPage`.split(/\s+/),
);

/** Developers are told once. */
const unknownNames = new Set<string>();

/** Folds the server's copy of a record into the local one, which stays the same object, field by field. */
export function mergeLocalAndServerObj<Local>(local: Local, server: unknown): Local {
  prodWrap(() => {
    if (!local && !server) throw new Error('32d72a1db0');
    if (local && typeof local !== 'object') throw new Error('ee63ffd9a5');
    if (server && typeof server !== 'object') throw new Error('a83cad492c');
    if (local && server) mergeFields(local as Fields, server as Fields);
  }, 'mergeLocalAndServerObj');
  return local || (server as Local);
}

function mergeFields(local: Fields, server: Fields): void {
  for (const name of new Set([...Object.keys(local), ...Object.keys(server)])) {
    const rule = rules.get(name);
    if (rule) local[name] = rule(local[name], server[name], local);
    else if (!keptAsTheyAre.has(name) && isSafeKey(name)) tellDevelopers(name);
  }
  if (isDevMode) checkAgainstCircularity(local);
}

function tellDevelopers(name: string): void {
  if (unknownNames.has(name)) return;
  unknownNames.add(name);
  console.log(`No rule to merge ${name}`);
  reportLocal(`mergeLocalAndServerObj seems to not support ${name}`);
}

/** At the first sync after a log-in both the guest's and the account's count; then what was removed here stays removed. */
function mergeFavourites(local: unknown, server: unknown, record: Fields): unknown {
  const isEmpty = !local || !Object.keys(local).length;
  // A record gets its address when it is saved after its first sync.
  return isEmpty || !record.userEmail ? addMissingKeys(local, server) : local;
}

function checkAgainstCircularity(merged: Fields): void {
  try {
    JSON.stringify(merged);
  } catch (error) {
    console.error(merged);
    reportLocal('obj found to be circular', error);
  }
}
