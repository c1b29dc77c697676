/*
 * Works out figures for editors from the record of a lesson's making: how often units come up,
 * what each task type allows, which units have alternatives and which sentences suit a hard task.
 * describePath gathers the parts in one plain object and leaves the record's own collections as
 * they are, since filter and map make new lists.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { EntryObj, LessonVarObj, TaskLuStuff } from '@/engine/fragmentPath/LessonVarObj';
import { taskIsHardTask } from '@/engine/fragmentPath/taskIsHardTask';
import { getTaskTypeDescriptor } from '@/tasks/getTaskTypeDescriptor';
import { getTaskTypeNames } from '@/tasks/taskTypeDescriptors';
import { getAltGroupAlternatives } from './getAltGroupAlternatives';

/** What editors want to know of a lesson's path beyond the record of its making. */
export function describePath(varObj: LessonVarObj) {
  const { entryArr, lusAny } = varObj;
  // Instructions are entries as well, but they would distort counts of tasks.
  const tasks = entryArr.filter((entry) => !entry.isInstruction);
  // Below, filter calls isAllowed as a bare function with the unit, its index and the list, so it
  // can't rely on its descriptor as "this".
  return {
    taskCountByLearnLuId: countBy(tasks, (entry) => entry.learnLu),
    taskCountByTaskLuId: countBy(tasks, (entry) => entry.taskLu),
    lusAllowedByTaskType: Object.fromEntries(
      getTaskTypeNames().map((name) => [name, [...lusAny].filter(getTaskTypeDescriptor(name)!.isAllowed)]),
    ),
    ...lookForLUsWithAltGroups(varObj),
    signSequenceHardCandidates: sortCandidates(varObj),
  };
}

/**
 * Entries without a unit are skipped, and a unit that never comes up is absent, not 0: two entries
 * for Tea and one without a unit give { Tea: 2 }.
 */
function countBy(entries: EntryObj[], getUnit: (entry: EntryObj) => LanguageUnit | undefined): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const entry of entries) {
    const id = getUnit(entry)?.getId();
    if (id) counts[id] = (counts[id] ?? 0) + 1;
  }
  return counts;
}

function lookForLUsWithAltGroups({ lusAny }: LessonVarObj) {
  // The length serves as the test, so a unit with 0 alternatives drops out.
  const withAlternatives = (highPriorityOnly: boolean) =>
    [...lusAny].filter(
      (lu) => getAltGroupAlternatives({ lu, taskType: 'MATCH_SIGNS_WITH_IMAGES', highPriorityOnly }).length,
    );
  return {
    lusWith_matchTasksAlts: withAlternatives(false),
    lusWith_matchTasksAlts_highPriority: withAlternatives(true),
  };
}

/** Sentences that are long enough for a hard task, with and without one. */
function sortCandidates({ taskLuStuffArr, specifySignSequence_minLengthHard }: LessonVarObj) {
  // A missing count is taken as 0, and the first check rules 0 out whatever the minimum is. With a
  // minimum of 4, a sentence of 4 qualifies and one of 3 doesn't.
  const isCandidate = ({ glossLUsCount = 0 }: TaskLuStuff) =>
    !!glossLUsCount && glossLUsCount >= specifySignSequence_minLengthHard;
  // Looks at static tasks only; a record without any counts as having no hard task.
  const hasHardTask = ({ staticTasks = [] }: TaskLuStuff) => staticTasks.some(taskIsHardTask);
  const getUnits = (test: (record: TaskLuStuff) => boolean) => taskLuStuffArr.filter(test).map(({ taskLu }) => taskLu);
  // The three tests exclude each other and cover all cases, so each record lands in exactly one
  // list.
  return {
    found: getUnits((record) => isCandidate(record) && hasHardTask(record)),
    notFound: getUnits((record) => isCandidate(record) && !hasHardTask(record)),
    nonCandidates: getUnits((record) => !isCandidate(record)),
  };
}
