/*
 * Ranks the units in the learner's histories by points and returns the best one that neither means
 * the same as the right sign nor is out of place. Points come from the history first, then from
 * lists of units that add or take away a fixed amount. Without a fit the result is undefined, and
 * getAlternatives goes on with its weighted lists.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { isWebBuild } from '@/platform/os';
import { getLUHs } from '@/records/getLUHs';
import type { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { getIfOutOfPlace } from './getIfOutOfPlace';
import { meansTheSame } from './meansTheSame';
import {
  getLUsWithLoadedJPGs,
  getLUsWithLoadedMP4s,
  getLUsWithMissingVideo,
  lusWithCustomGloss,
  lusWithoutCustomGloss,
  type Units,
} from './unitLists';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** A sign that the learner knows but hasn't seen lately, to stand beside the right one. */
export function getFragmentAlternative(correct: LanguageUnit): LanguageUnit | undefined {
  const points = new Map<LanguageUnit, number>();
  for (const history of getLUHs()) {
    const unit = history.getLU();
    if (unit) points.set(unit, getPoints(history, unit, correct));
  }
  if (!isWebBuild) {
    addPointsForOverlap(getLUsWithLoadedJPGs(), points, 30);
    addPointsForOverlap(getLUsWithLoadedMP4s(), points, 30);
  }
  addPointsForOverlap(getLUsWithMissingVideo(), points, -99);
  addPointsForOverlap(correct.getCustomGloss() ? lusWithCustomGloss() : lusWithoutCustomGloss(), points, 3);
  const ranked = [...points].sort(([, a], [, b]) => b - a);
  return ranked.find(([unit]) => !meansTheSame(unit, correct) && !getIfOutOfPlace(unit))?.[0];
}

function getPoints(history: LanguageUnitHistory, unit: LanguageUnit, correct: LanguageUnit): number {
  const lengthDifference = Math.abs((unit.getTranslation()?.length ?? 0) - (correct.getTranslation()?.length ?? 0));
  const timesShown = Math.sqrt(history.getShownTaskCount());
  // Nine showings cost 6 points, as much as a translation 6 characters longer or shorter.
  return -lengthDifference + getPointsForPause(history.getShownTaskLast()) - 2 * timesShown + 5 * Math.random();
}

function getPointsForPause(lastShown: Date | undefined): number {
  if (!lastShown) return 20;
  const seconds = (Date.now() - lastShown.getTime()) / 1000;
  if (seconds < 60) return -30;
  if (seconds < HOUR) return -15;
  if (seconds < DAY) return -8;
  // From a week on, points grow by 1 every 12 days, starting near 0.6; only after 240 days do they
  // reach the 20 of a sign without a date.
  return seconds < 7 * DAY ? -5 : seconds / (12 * DAY);
}

function addPointsForOverlap(units: Units, points: Map<LanguageUnit, number>, more: number): void {
  for (const unit of units) {
    // A unit without a history is skipped, so no bonus can bring in a sign the learner hasn't met.
    const before = points.get(unit);
    if (before !== undefined) points.set(unit, before + more);
  }
}
