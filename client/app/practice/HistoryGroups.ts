import type { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { chooseHistoryGroup, subgroupsByGroup } from './chooseHistoryGroup';

/** Histories that are equally urgent. */
interface Subgroup {
  number: number;
  /** By history id; what has left is undefined. */
  luhsById: Record<string, LanguageUnitHistory | undefined>;
  /** Who was answered longest ago comes first. */
  sortedArr?: LanguageUnitHistory[];
}

/** The most urgent come first, in both. */
export type GroupsObj = Record<string, Record<string, Subgroup>>;

const LONGEST_TRANSLATION = 35;

/** The learner's sign histories, placed by how urgently they need practice. */
export class HistoryGroups {
  groupsObj = createEmptyGroupsObj();
  primaryGroupById: Record<string, string | undefined> = {};
  secondaryGroupById: Record<string, string | undefined> = {};
  /** How many of the answers of this run the placing knows. */
  numberOfLuhsRepeatedOnLastUpdate = 0;

  /** Long sentences are no quick practice: they get no place, and nothing is returned. */
  placeLanguageUnitHistoryInGroupsObj(history: LanguageUnitHistory, now: Date): Subgroup | undefined {
    const translation = history.getLU()?.getTranslation();
    if (!translation || translation.length > LONGEST_TRANSLATION) return undefined;
    const [group, subgroupName] = chooseHistoryGroup(history, now);
    const subgroup = this.groupsObj[group]?.[subgroupName];
    if (!subgroup) throw new Error(`0a2852d493, ${group}, ${subgroupName}`);
    const id = history.getId();
    subgroup.luhsById[id] = history;
    subgroup.number += 1;
    this.primaryGroupById[id] = group;
    this.secondaryGroupById[id] = subgroupName;
    return subgroup;
  }

  removeGroupPlacing(history: LanguageUnitHistory): void {
    const id = history.getId();
    const [group, subgroupName] = [this.primaryGroupById[id], this.secondaryGroupById[id]];
    if (!group || !subgroupName) return;
    const subgroup = this.groupsObj[group]![subgroupName]!;
    subgroup.luhsById[id] = undefined;
    subgroup.number -= 1;
    subgroup.sortedArr = subgroup.sortedArr?.filter((other) => other.getId() !== id);
    this.primaryGroupById[id] = undefined;
    this.secondaryGroupById[id] = undefined;
  }

  sortArrForInnerGroups(): void {
    for (const subgroup of Object.values(this.groupsObj).flatMap(Object.values<Subgroup>))
      subgroup.sortedArr = Object.values(subgroup.luhsById)
        .filter((history) => !!history)
        .sort(byPriority);
  }
}

const byPriority = (a: LanguageUnitHistory, b: LanguageUnitHistory) =>
  Number(a.respondedToMoreRecentlyThan(b)) - Number(b.respondedToMoreRecentlyThan(a));

/** Puts a newly placed history where it belongs. */
export function updateSortedArr(subgroup: Subgroup, history: LanguageUnitHistory): void {
  const sorted = (subgroup.sortedArr ??= []);
  const index = sorted.findIndex((other) => !history.respondedToMoreRecentlyThan(other));
  sorted.splice(index < 0 ? sorted.length : index, 0, history);
}

export const createEmptyGroupsObj = (): GroupsObj =>
  Object.fromEntries(
    Object.entries(subgroupsByGroup).map(([group, names]) => [
      group,
      Object.fromEntries(names.map((name) => [name, { number: 0, luhsById: {} }])),
    ]),
  );
