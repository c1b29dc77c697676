/*
 * Builds the record that the steps of making a lesson share and fill in. Only what follows from
 * the lesson itself is worked out here: its units, the sentences among them, the target length and
 * the ids from earlier lessons. Everything else starts empty or at zero, with new collections on
 * each call, so two lessons never share them.
 */
import type { Lesson } from '@/course/Lesson';
import { getLengthTarget } from '../getLengthTarget';
import { getLuIdsInNormalAndStaticLessonsPriorToLesson } from './getLuIdsInNormalAndStaticLessonsPriorToLesson';
import type { LessonVarObj } from './LessonVarObj';

/** The start of the making of a lesson: what it teaches, and nothing found out yet. */
export function createLessonVarObj(lesson: Lesson): LessonVarObj {
  const learnLUs = lesson.getLearnLUs();
  // A set keeps the order of insertion, so taught units come before fragments, and a fragment that
  // is also taught appears once, in its earlier place.
  const lusAny = new Set([...learnLUs, ...(lesson.getFragmentSet() ?? [])]);
  // The target length of a lesson that isn't for repetition is at least twice its number of units:
  // 12 units give 24 or more. A repetition lesson takes the general target as it is.
  return {
    lesson,
    learnLUs,
    lusAny,
    luSentences: new Set([...lusAny].filter((unit) => unit.getIfSentence())),
    // Each new unit is introduced and asked for; a lesson of few units asks more often.
    lengthTarget: lesson.getIfRepLesson() ? getLengthTarget() : Math.max(getLengthTarget(), 2 * learnLUs.length),
    lusPriorLessonsIdSet: getLuIdsInNormalAndStaticLessonsPriorToLesson(lesson),
    lessonGlossKeys: new Set(),

    lusWith_fullGlossAlernativesCoverage: new Set(),
    lusWith_someGlossAlernativesCoverage: new Set(),
    sentenceLUs_noGlossAlernativesCoverage: new Set(),
    lusWith_glossLUsDontCoverTheGloss: new Set(),
    lusWith_glossLUsCoverTheGloss: new Set(),
    sentenceLUs_glossOverlapsFound: new Set(),
    sentenceLUs_noCustomGloss: new Set(),
    sentenceLUs_noGlossLUsFound: new Set(),

    taskLuStuffArr: [],
    taskLuStuffArr_byLearnLuId: new Map(),
    taskLuStuff_byTaskLuId: new Map(),
    taskLuStuffSet_notInstructed: new Set(),
    taskLuStuffSet_instructedNotReady: new Set(),
    taskLuStuffSet_instructedReady: new Set(),
    learnLUs_instructed: new Set(),

    staticTasks: new Set(),
    tasksNotAdded: [],
    tasksAdded: new Set(),
    hashesTasksAdded: new Set(),
    luId_replacementTask_nonHard: new Map(),
    customInstructOptions: new Map(),
    answerCountStatics_highestCount: 0,
    answerCountStatics_lowestCount: 0,
    specifySignSequence_minLengthHard: 0,
    infoScreens: [],
    luId_glossMismatch: new Map(),

    entryArr: [],
    mainFlow: [],
    taskArrLast2Hard: [],
    taskArrLast2Normal: [],
    issueArr: [],
    logArrs: [],
  };
}
