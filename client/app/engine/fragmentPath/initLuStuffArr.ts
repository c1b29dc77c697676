/*
 * Builds one record for each thing a lesson can ask and files it in the lists, maps and sets of
 * varObj that later steps pick from. A record sorts the signs of its unit by where they are
 * taught, which decides when the unit can be asked for. Signs are found through the gloss of the
 * unit.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { noteContentError } from '@/course/noteContentError';
import type { LearnLuStuff, LessonVarObj, TaskLuStuff } from './LessonVarObj';

/** Lists what can be asked: each fragment of a unit, then the unit itself. */
export function initLuStuffArr(varObj: LessonVarObj): void {
  const fragmentsByLuId = new Map(Object.entries(varObj.lesson.getFragmentsByLuId() ?? {}));
  for (const learnLu of varObj.learnLUs) {
    const learnLuStuff = { learnLu, entryCount: 0 };
    // The records of a unit share one learnLuStuff, so entries for a fragment and for the whole
    // unit add to the same count.
    const records = [...(fragmentsByLuId.get(learnLu.getId()) ?? []), learnLu].map((taskLu) =>
      createRecord(taskLu, learnLuStuff, varObj),
    );
    varObj.taskLuStuffArr.push(...records);
    varObj.taskLuStuffArr_byLearnLuId.set(learnLu.getId(), records);
    for (const record of records) {
      const id = record.taskLu.getId();
      // A fragment can belong to several units, so its records are appended; setting just the new
      // one would lose those before.
      varObj.taskLuStuff_byTaskLuId.set(id, [...(varObj.taskLuStuff_byTaskLuId.get(id) ?? []), record]);
      varObj.taskLuStuffSet_notInstructed.add(record);
    }
  }
}

function createRecord(taskLu: LanguageUnit, learnLuStuff: LearnLuStuff, varObj: LessonVarObj): TaskLuStuff {
  const signs = getSigns(taskLu, varObj);
  const others = signs.filter((sign) => !varObj.lusAny.has(sign));
  const isKnown = (sign: LanguageUnit) => varObj.lusPriorLessonsIdSet.has(sign.getId());
  const prereqLUs = new Set(signs.filter((sign) => varObj.lusAny.has(sign)));
  // Signs of this lesson go into prereqLUs, the rest into those of prior lessons or those not
  // taught, so no sign is in two of these groups.
  return {
    learnLu: learnLuStuff.learnLu,
    taskLu,
    learnLuStuff,
    entryCount: 0,
    prereqLUs,
    // A fragment has no introduction of its own to wait for.
    prereqLUs_notYetInstructed: new Set(varObj.learnLUs.filter((unit) => prereqLUs.has(unit))),
    prereqLUs_instructed: new Set(),
    prereqLUs_inPriorLesson: new Set(others.filter(isKnown)),
    prereqLUs_notTaught: new Set(others.filter((sign) => !isKnown(sign))),
    issueArr: taskLu.getIfSentence() && !taskLu.getGlossLUs() ? ['No gloss-LUs found'] : [],
  };
}

function getSigns(unit: LanguageUnit, { lesson }: LessonVarObj): LanguageUnit[] {
  // Entries that aren't units are noted and dropped here, so createRecord can call methods on each
  // sign.
  return Object.entries(unit.getGlossLUs() ?? {}).flatMap(([gloss, sign]) => {
    if ((sign as LanguageUnit | undefined)?.objectType === 'LanguageUnit') return [sign as LanguageUnit];
    noteContentError(lesson, `${gloss} of "${unit.getId()}" names no unit: ${JSON.stringify(sign)}`);
    return [];
  });
}

export function fillLessonGlossKeys({ lusAny, lessonGlossKeys }: LessonVarObj): void {
  // A for-in loop over undefined runs zero times, so units without gloss signs need no check.
  for (const unit of lusAny) for (const gloss in unit.getGlossLUs()) lessonGlossKeys.add(gloss);
}
