/*
 * Picks three signs by walking through the groups from most to least urgent, passing over what was
 * answered lately, and sometimes changes their order. An error on the way is reported and becomes
 * undefined; the caller in getNext3LUsToRepeat.ts turns that into an error again, so that the
 * random pick gets its turn.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { objWithLanguageUnitHistoriesSortedInGroups } from './objWithLanguageUnitHistoriesSortedInGroups';

/** The three signs that need practice most, or nothing after a report. */
export function getNext3LUsToRepeatGroupAlgo(): LanguageUnit[] | undefined {
  try {
    return considerSwitchingAround(pickThree()).map((history) => history.getLU()!);
  } catch (error) {
    report('getNext3LUsToRepeatGroupAlgo', error);
    return undefined;
  }
}

/** What was just answered is too fresh in mind; what came shortly before is taken only if nothing else is left. */
function pickThree(): LanguageUnitHistory[] {
  // After answers A to F this holds B to F: E and F are skipped, B, C and D held back. With one or
  // two answers the second set is empty.
  const answeredIds = gState.LUsRepeatedDuringSession.slice(-5).map((unit) => unit.getId());
  const lastOneToTwoByLuId = new Set(answeredIds.slice(-2));
  const thirdToFifthLastByLuId = new Set(answeredIds.slice(0, -2));
  const chosen: LanguageUnitHistory[] = [];
  const heldBack: LanguageUnitHistory[] = [];
  for (const history of byUrgency()) {
    const id = history.getLanguageUnitId();
    // Checked first, so a sign that is in both sets is skipped and not held back.
    if (lastOneToTwoByLuId.has(id)) continue;
    (thirdToFifthLastByLuId.has(id) ? heldBack : chosen).push(history);
    if (chosen.length === 3) return chosen;
  }
  // Reached only when all groups are used up with fewer than three chosen. Held-back signs go
  // behind the chosen ones, in order of urgency.
  const three = [...chosen, ...heldBack].slice(0, 3);
  if (three.length === 3) return three;
  const message = 'Less than 3 LUs in rArr at next3LanguageUnitsToRepeat';
  const ids = [three, heldBack].map((histories) => histories.map((history) => history.getId()).join(' '));
  report([message, ...ids, three.length, [...answeredIds].join(' ')].join(', '));
  throw new Error(message);
}

/**
 * Object.values keeps the order in which the groups were inserted, so that order is the urgency.
 * As a generator it stops as soon as pickThree has its three.
 */
function* byUrgency(): Generator<LanguageUnitHistory> {
  for (const group of Object.values(objWithLanguageUnitHistoriesSortedInGroups()))
    for (const { sortedArr } of Object.values(group)) yield* sortedArr ?? [];
}

/** So that the order can't be learnt by heart. */
function considerSwitchingAround(three: LanguageUnitHistory[]): LanguageUnitHistory[] {
  // The cast holds because pickThree returns exactly three or throws.
  const [first, second, third] = three as [LanguageUnitHistory, LanguageUnitHistory, LanguageUnitHistory];
  // One draw decides both cases: a quarter swaps the first two, a further 15 percent swaps first
  // and third, and 60 percent stay as they are.
  const chance = Math.random();
  if (chance < 0.25) return [second, first, third];
  return chance < 0.4 ? [third, second, first] : three;
}
