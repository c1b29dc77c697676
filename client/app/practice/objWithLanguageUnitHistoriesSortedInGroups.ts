import { gState } from '@/core/gState';
import { getLUH } from '@/records/getLUH';
import { getLUHs } from '@/records/getLUHs';
import { type GroupsObj, HistoryGroups, updateSortedArr } from './HistoryGroups';

/** The groups as of the last answer. Building them takes a while, so it happens once, and then only answers move signs. */
export function objWithLanguageUnitHistoriesSortedInGroups(): GroupsObj {
  const now = new Date();
  const groups = initiateIfNeccecary(now);
  doUpdatesIfNeccecary(groups, now);
  return groups.groupsObj;
}

/** Throws while the histories are on their way. The next ask then tries again, so only complete groups are kept. */
function initiateIfNeccecary(now: Date): HistoryGroups {
  if (gState.repetitionVars) return gState.repetitionVars;
  const groups = new HistoryGroups();
  for (const history of getLUHs()) groups.placeLanguageUnitHistoryInGroupsObj(history, now);
  groups.sortArrForInnerGroups();
  groups.numberOfLuhsRepeatedOnLastUpdate = gState.LUsRepeatedDuringSession.length;
  gState.repetitionVars = groups;
  return groups;
}

function doUpdatesIfNeccecary(groups: HistoryGroups, now: Date): void {
  const answered = gState.LUsRepeatedDuringSession;
  for (const unit of answered.slice(groups.numberOfLuhsRepeatedOnLastUpdate)) {
    const history = getLUH(unit);
    if (!history) continue;
    groups.removeGroupPlacing(history);
    const subgroup = groups.placeLanguageUnitHistoryInGroupsObj(history, now);
    if (subgroup) updateSortedArr(subgroup, history);
  }
  groups.numberOfLuhsRepeatedOnLastUpdate = answered.length;
}
