/*
 * Assigns a sign's history to a group and a subgroup. The recall score decides first, then whether
 * the sign was shown in the session, and for well-known signs the length of the pause or the
 * amount of recent repetition. The names returned are built from the same lists as
 * subgroupsByGroup, whose order is the order of practice, so both must change together. The result
 * holds only for the given `now`, since pauses grow.
 */
import { settings } from '@/core/settings';
import type { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { isLuhShownInSession } from './isLuhShownInSession';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A sign belongs to the first that it was not seen for. */
const pauses: [name: string, ms: number][] = [
  ['NOT_SHOWN_LAST_200_DAYS', 200 * DAY],
  ['NOT_SHOWN_LAST_140_DAYS', 140 * DAY],
  ['NOT_SHOWN_LAST_90_DAYS', 90 * DAY],
  ['NOT_SHOWN_LAST_30_DAYS', 30 * DAY],
  ['NOT_SHOWN_LAST_20_DAYS', 20 * DAY],
  ['NOT_SHOWN_LAST_10_DAYS', 10 * DAY],
  ['NOT_SHOWN_LAST_5_DAYS', 5 * DAY],
  ['NOT_SHOWN_LAST_48_HOURS', 48 * HOUR],
  ['NOT_SHOWN_LAST_14_HOURS', 14 * HOUR],
  ['NOT_SHOWN_LAST_5_HOURS', 5 * HOUR],
  ['NOT_SHOWN_LAST_HOUR', HOUR],
  ['NOT_SHOWN_LAST_20_MINUTES', 20 * MINUTE],
];

/** A sign belongs to the first that its recent repetitions stay below. */
const repetitionLimits = [5, 10, 20, 30, 50, 70, 100, 150, 200, 300, 400, 500, 1000];
const REPETITION = 'MUCH-REPETITION-WITH-USER-RECALL-SCORE';

const allScores = ['RECALL_SCORE_1', 'RECALL_SCORE_2', 'RECALL_SCORE_2.5', 'RECALL_SCORE_3', 'RECALL_SCORE_4'];

/** All groups in the order in which practice goes through them. Nothing is ever placed in the first two. */
export const subgroupsByGroup = {
  UNFINISHED_DAILY_REPETITION_SHOWN_IN_SESSION: allScores,
  UNFINISHED_DAILY_REPETITION_NOT_SHOWN_IN_SESSION: allScores,
  REPEATED_IN_SESSION_BUT_NOT_LEARNT: allScores,
  NOT_LEARNT_AND_NOT_REPEATED_IN_SESSION: allScores,
  LEARNT_BUT_ONLY_RECALL_SCORE_3: ['NOT_SHOWN_IN_SESSION', 'SHOWN_IN_SESSION'],
  RECALL_SCORE_4_AND_NOT_SHOWN_IN_SESSION: [...pauses.map(([name]) => name), 'SHOWN_LAST_20_MINUTES'],
  RECALL_SCORE_4_AND_SHOWN_IN_SESSION: [
    ...repetitionLimits.map((limit) => `${REPETITION}_<${limit}`),
    `${REPETITION}_>1000`,
  ],
};

type GroupName = keyof typeof subgroupsByGroup;

/** Where a history belongs at this moment. */
export function chooseHistoryGroup(history: LanguageUnitHistory, now: Date): [GroupName, subgroup: string] {
  const score = history.getRecallScore();
  const isShown = isLuhShownInSession(history);
  // The limit itself still counts as not learnt. In the tests 2.5 falls on this side and 3 beyond
  // it. The score becomes part of the name, as in RECALL_SCORE_2.5, so a new score value needs an
  // entry in allScores.
  if (score <= settings.recallScoreToReach) {
    const group = isShown ? 'REPEATED_IN_SESSION_BUT_NOT_LEARNT' : 'NOT_LEARNT_AND_NOT_REPEATED_IN_SESSION';
    return [group, `RECALL_SCORE_${score}`];
  }
  if (score === 3) return ['LEARNT_BUT_ONLY_RECALL_SCORE_3', isShown ? 'SHOWN_IN_SESSION' : 'NOT_SHOWN_IN_SESSION'];
  // Whatever is neither below the limit nor exactly 3 is treated as score 4.
  return isShown
    ? ['RECALL_SCORE_4_AND_SHOWN_IN_SESSION', getRepetitionGroup(history)]
    : ['RECALL_SCORE_4_AND_NOT_SHOWN_IN_SESSION', getPauseGroup(history, now)];
}

function getPauseGroup(history: LanguageUnitHistory, now: Date): string {
  // Without a time the pause counts as 0, which leads to the last subgroup, SHOWN_LAST_20_MINUTES.
  const pause = history.getMsSinceLastShown(now) ?? 0;
  // Relies on the list running from long to short: six days fail at 10 days and match at 5. In the
  // opposite order, everything above 20 minutes would match at once.
  return pauses.find(([, ms]) => pause > ms)?.[0] ?? 'SHOWN_LAST_20_MINUTES';
}

function getRepetitionGroup(history: LanguageUnitHistory): string {
  const repetition = history.getMuchRecentRepetitionWithUserRecallScore();
  // Relies on rising limits: 12 is not below 10 but below 20, which gives _<20. From 1000 on
  // nothing is found.
  const limit = repetitionLimits.find((candidate) => repetition < candidate);
  return `${REPETITION}_${limit ? `<${limit}` : '>1000'}`;
}
