/*
 * Adds the current page, the pages before it and several durations to an event, reading them from
 * the page history in `gState`.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { hoursSince, secondsSince } from '@/core/timeSince';
import type { EventParams } from './addParamsForEvent';
import { getPreviousPage, getSecondPreviousPage } from './getPreviousPage';

/** Which page it was, where the learner came from, and how long they stayed. */
export function addPageTimingParams(params: EventParams, isPageVisitEvent?: boolean): void {
  // A caller that names the page itself gets none of these values, since they describe the current
  // page.
  if (params.activePage) return;
  params.activePage = gState.activePage;
  params.previousPage ||= getPreviousPage();
  const secondPrevious = getSecondPreviousPage();
  if (secondPrevious) params.secondPreviousPage = secondPrevious;

  // Newest first. After a single page change `changeBefore` is undefined, so a first visit reports
  // no time on a previous page.
  const [lastChange, changeBefore] = gState.pageHistoryMs.slice(-2).reverse();
  if (!lastChange) return;
  const addSeconds = (name: string, seconds: number | null) => {
    // Drops null and whatever rounds to 0, so 0.4 seconds leaves no parameter.
    if (seconds && Math.round(seconds)) params[name] = Math.round(seconds);
  };
  if (registry.logTimeSinceAppOpen) addSeconds('secondsSinceLastAppOpen', secondsSince(gState.lastOpenMs));
  if (registry.logRamStuff) addSeconds('secondsSinceFirstAppOpenInRAM', secondsSince(gState.firstOpenInRamMs));
  if (!isPageVisitEvent) addSeconds('secondsSpentOnPage', secondsSince(lastChange));
  else if (changeBefore) addSeconds('secondsSpentOnPreviousPage', (lastChange - changeBefore) / 1000);
  if (gState.msOnboardingStart) params.hoursSinceOnboardingStart = hoursSince(gState.msOnboardingStart);
}
