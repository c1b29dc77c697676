/*
 * Finds alternatives to a unit in the groups that editors wrote. The task type gives a ranked list
 * of group names, getGroups turns the ids under those names into units, and the other members of
 * the groups that hold the unit come back in that ranking.
 */
import { getContentData } from '@/course/getContentData';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { perRun } from '@/course/resetCaches';
import type { AltGroupName, TaskTypeName } from '@/curriculum/contentTypes';

/**
 * The order is the ranking, and the text 'high-priority' in a name is what the filter below goes
 * by.
 */
const forPictures: AltGroupName[] = [
  'Any with 2 sign-alternatives, high-priority',
  'Any with 2 sign-alternatives',
  'Any',
];
const groupNamesByTaskType: { [T in TaskTypeName]?: AltGroupName[] } = {
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: forPictures,
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: forPictures,
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: forPictures,
  MATCH_SIGNS_WITH_IMAGES: ['Match-task, high-priority', 'Match-task', 'Any with 2 sign-alternatives', 'Any'],
};

/**
 * An id for which getLU finds nothing vanishes from its group through flatMap.
 */
const getGroups = perRun(() => {
  const entries = Object.entries(getContentData().altGroups ?? {});
  return new Map(entries.map(([name, groups]) => [name, groups.map((ids) => ids.flatMap((id) => getLU(id) ?? []))]));
});

interface Params {
  lu: LanguageUnit;
  taskType: TaskTypeName;
  highPriorityOnly?: boolean;
}

/** What editors grouped with a unit as good wrong options, the best first. */
export function getAltGroupAlternatives({ lu, taskType, highPriorityOnly }: Params): LanguageUnit[] {
  // Task types not listed above use 'Any' alone; with highPriorityOnly that name is filtered out
  // too, and the result is empty.
  const names = (groupNamesByTaskType[taskType] ?? ['Any']).filter(
    (name) => !highPriorityOnly || name.includes('high-priority'),
  );
  const groups = names.flatMap((name) => getGroups().get(name) ?? []).filter((group) => group.includes(lu));
  // A Set keeps the first place of a repeated unit. For Coffee, the groups [Coffee, Tea] and
  // [Coffee, Milk, Tea] give Tea, then Milk.
  return [...new Set(groups.flat())].filter((unit) => unit !== lu);
}
