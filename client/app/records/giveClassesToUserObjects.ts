/*
 * Turns plain stored records into LanguageUnitHistory, LessonHistory and Stats objects. Signs and
 * lessons take the same path: the id is looked up in the course, the object is built inside
 * orNothing, and addOrMerge puts it into a Map by id, so that several records of one sign or
 * lesson end as one. A record that has an id but can't be revived goes to the left-out list just
 * as it was stored.
 */
import { prodWrap } from '@/core/prodWrap';
import { report } from '@/core/report';
import { reportLocal } from '@/core/reportLocal';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { LanguageUnitHistory } from './LanguageUnitHistory';
import { LessonHistory } from './LessonHistory';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import { Stats } from './Stats';
import type { Stored } from './Stored';
import type { StoredUserObjects, UserObjects } from './UserObject';

const MOST_REPORTS = 2;

/** Lessons of earlier curricula: nobody needs to hear of them again. */
const knownToBeGone = new Set([
  'CHAT_Facial_Expressions',
  'CHAT_More_about_sign_names',
  'CHAT_Fingerspelling_Tips',
  'NORMAL_Two_Letter_Words_1',
  'NORMAL_Two_Letter_Words_2',
  'STATICS_Three_Letter_Words_1',
  'STATICS_Three_Letter_Words_2',
  'NORMAL_My_name',
  'NORMAL_She_is_your_mom',
]);

/** Stored records that can't be revived: today's course lacks their sign or lesson, or they are damaged. */
export interface LeftOut {
  leftOutSigns: Stored<LanguageUnitHistory>[];
  leftOutLessons: Stored<LessonHistory>[];
}

/** Stored records as objects of their classes. The course must be there: it says which signs and lessons exist. */
export function giveClassesToUserObjects(stored: StoredUserObjects, leftOut?: LeftOut): UserObjects {
  // Fresh lists replace those of an earlier call, so nothing piles up in an object that is used
  // again. This has to come first, as the calls below are handed these very arrays to fill.
  if (leftOut) Object.assign(leftOut, { leftOutSigns: [], leftOutLessons: [] });
  return {
    languageUnitHistoryObjects: giveClassesToLanguageUnitHistoryObjects(
      stored.languageUnitHistoryObjects ?? [],
      leftOut?.leftOutSigns,
    ),
    lessonHistoryObjects: giveClassesToLessonHistoryObjects(stored.lessonHistoryObjects ?? [], leftOut?.leftOutLessons),
    statsObject: stored.statsObject ? new Stats(stored.statsObject) : null,
  };
}

export function giveClassesToLanguageUnitHistoryObjects(
  stored: Stored<LanguageUnitHistory>[],
  leftOut: Stored<LanguageUnitHistory>[] = [],
): LanguageUnitHistory[] {
  const revived = new Map<string, LanguageUnitHistory>();
  let failures = 0;
  for (const record of stored) {
    const id = record?.languageUnitId;
    // Without an id there is nothing to look up: the record is reported and dropped, and doesn't
    // reach leftOut either.
    if (!id) {
      report('!luh-ID gvCls-LUH');
      continue;
    }
    const languageUnit = getLU(id);
    const history = languageUnit && orNothing(() => new LanguageUnitHistory({ ...record, languageUnit }));
    // The key is the id that the revived history gives, not the stored one. Records stored under
    // two names of one sign can only meet in addOrMerge that way.
    if (history) addOrMerge(revived, history.getLanguageUnitId(), history);
    else leftOut.push(record);
    // A sign that the course lacks is left out without a report. Of five records that fail
    // although their sign exists, the first two are reported and the other three only counted.
    if (languageUnit && !history && ++failures <= MOST_REPORTS) report(`gvCls-LUH-B ${id} ${revived.size}`);
  }
  return [...revived.values()];
}

export function giveClassesToLessonHistoryObjects(
  stored: Stored<LessonHistory>[],
  leftOut: Stored<LessonHistory>[] = [],
): LessonHistory[] {
  const revived = new Map<string, LessonHistory>();
  const outdated: string[] = [];
  let failures = 0;
  for (const record of stored) {
    const id = record?.lessonId;
    if (!id) {
      report('!lessonId, giveClassesToLessonHistoryObjects');
      continue;
    }
    const lesson = getLesson(id, true);
    const history = lesson && orNothing(() => new LessonHistory(record));
    if (history) addOrMerge(revived, history.getLessonId(), history);
    else leftOut.push(record);
    if (!lesson && !knownToBeGone.has(id)) outdated.push(id);
    if (lesson && !history && ++failures <= MOST_REPORTS) report(`gvCls-LH ${id}`);
  }
  // One message names all the outdated ids, however many records there were.
  if (outdated.length) reportLocal(`Outdated lesson-IDs: ${outdated.join(' ')}`);
  return [...revived.values()];
}

const orNothing = <Revived>(revive: () => Revived): Revived | undefined => prodWrap(revive, () => undefined);

/** A sign or lesson that was renamed may have a record under each name: together they are its history. */
function addOrMerge<History>(revived: Map<string, History>, id: string, history: History): void {
  // The first record stays in the Map and takes in the later ones, so it has the part of the local
  // copy in the merge.
  const first = revived.get(id);
  if (first) mergeLocalAndServerObj(first, history);
  else revived.set(id, history);
}
