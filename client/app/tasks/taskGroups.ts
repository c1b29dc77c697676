/*
 * Sorts the course's units into named groups and finds, for a unit and a task type, the other
 * units that share a group with it. The two group tables live in gState and are built together on
 * first use. The lookup by unit reads them through their getters and keeps its results in a map
 * obtained from perRun.
 */
import { gState } from '@/core/gState';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { perRun } from '@/course/resetCaches';
import type { LuId } from '@/curriculum/contentTypes';
import type { AnyTaskTypeName } from './taskTypes';
import type { Units } from './unitLists';

/** Group name to its units: what goes well together in one task with pictures. */
export type TaskGroupTable = Map<string, Set<LanguageUnit>>;

export function getImageTaskGroupTable(): TaskGroupTable {
  if (!gState.imageTaskGroups) buildTaskGroupTables();
  return gState.imageTaskGroups!;
}

export function getMatchTaskGroupTable(): TaskGroupTable {
  if (!gState.matchTaskGroups) buildTaskGroupTables();
  return gState.matchTaskGroups!;
}

/**
 * Replaces both tables with fresh ones, so calling it again picks up changed units or group names.
 */
export function buildTaskGroupTables(): void {
  gState.imageTaskGroups = groupUnits((unit) => unit.getImageTaskGroups());
  gState.matchTaskGroups = groupUnits((unit) => unit.getMatchTaskGroups());
}

function groupUnits(getGroups: (unit: LanguageUnit) => string[] | undefined): TaskGroupTable {
  const table: TaskGroupTable = new Map();
  for (const unit of getAllLUsArr()) {
    for (const name of getGroups(unit) ?? []) {
      // A unit with several names lands in several groups, while a repeated name adds it only
      // once, as the group is a Set.
      const group = table.get(name) ?? new Set();
      table.set(name, group.add(unit));
    }
  }
  return table;
}

const listsByUnitAndType = perRun(() => new Map<LuId, Units>());

/** The other units of a unit's groups for a type of task. */
export function lusWithMatchingGroups(unit: LanguageUnit, taskType: AnyTaskTypeName): Units {
  const key = unit.getId() + taskType;
  const lists = listsByUnitAndType();
  // The stored array itself is returned, so a caller that changes it changes what later callers
  // get.
  if (!lists.has(key)) lists.set(key, findUnitsOfSameGroups(unit, taskType));
  return lists.get(key)!;
}

function findUnitsOfSameGroups(unit: LanguageUnit, taskType: AnyTaskTypeName): Units {
  let groups: Set<LanguageUnit>[] = [];
  // A name without a group adds nothing, and each Set stays whole because flatMap flattens arrays
  // only.
  const find = (table: TaskGroupTable, names: string[] = []) => names.flatMap((name) => table.get(name) ?? []);
  if (taskType === 'MATCH_SIGNS_WITH_IMAGES') groups = find(getMatchTaskGroupTable(), unit.getMatchTaskGroups());
  if (taskType === 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS') {
    groups = find(getImageTaskGroupTable(), unit.getImageTaskGroups());
  }
  // Groups may overlap: for A in {A, B} and {A, B, C} the merged set is {A, B, C} and the result
  // [B, C]. The set is a new one, so the delete leaves the tables intact. Types other than the two
  // above end here with an empty list.
  const units = new Set(groups.flatMap((group) => [...group]));
  units.delete(unit);
  return [...units];
}
