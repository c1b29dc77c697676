/*
 * Enriches the parameters of an event by passing one object through a row of helpers, each of
 * which writes into it directly. Platform and page come first, then the learner, experiments,
 * device, minutes and lesson. The kind of event and the page decide how much is added, and hooks
 * run before and after all of it.
 */
import { doEval } from '@/core/doEval';
import { getLogStrParams } from '@/core/getLogStrParams';
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { isAndroid, isIos, isPhoneApp, isWebBuild } from '@/platform/os';
import { addAbParams } from './addAbParams';
import { addLessonContextParams } from './addLessonContextParams';
import { addMinuteCountParams } from './addMinuteCountParams';
import { addPageTimingParams } from './addPageTimingParams';

/**
 * The helpers change this object in place and return nothing, so the caller's own object carries
 * the additions too.
 */
export type EventParams = Record<string, unknown>;

declare module '@/core/registry' {
  interface Registry {
    /** Set by hooks and developer tools to learn more for a while. */
    logTimeSinceAppOpen: boolean;
    /**
     * These switches are read again at each event, so they take effect from the next one on.
     */
    logRamStuff: boolean;
    diagnosticParams: boolean;
    alwaysAddAbParams: boolean;
  }
}

/**
 * Experiment variants go along only with visits to these pages, unless it is a Dev-report or the
 * registry asks for them.
 */
const pagesWithExperiments = new Set<unknown>(['HomePage', 'WelcomePage', 'AskNotificationsPage']);
const eventsWithAllTimes = new Set(['Completed lesson', 'Left lesson']);

/** Adds to an event's parameters what was going on. Page visits come without an event name. */
export function addParamsForEvent(
  params: EventParams,
  isPageVisitEvent = false,
  eventName = '',
): EventParams | undefined {
  // Both hooks get this same object, so the second sees what the helpers have added and can still
  // change it.
  const hookArg = { params, isPageVisitEvent, eventName };
  return prodWrap(() => {
    doEval('addParamsForEvent #1', hookArg);
    if (isWebBuild) params.onWeb = true;
    if (isPhoneApp) params.onApp = true;
    if (isIos) params.isIos = true;
    if (isAndroid) params.isAndroid = true;
    addPageTimingParams(params, isPageVisitEvent);
    if (eventName === 'Lesson error' || registry.diagnosticParams) Object.assign(params, getLogStrParams());
    addLearnerParams(params);

    // A page given by the caller wins over the active one, and so decides about variants and
    // minutes too.
    const page = params.activePage || gState.activePage;
    const isPageVisit = isPageVisitEvent || eventName === 'Page-visit';
    if ((isPageVisit && pagesWithExperiments.has(page)) || eventName === 'Dev-report' || registry.alwaysAddAbParams)
      addAbParams(params);
    addDeviceParams(params);
    // A visit to HomePage or a completed lesson gets all six minute counts, a visit to another
    // page only the lesson minutes.
    const needsAllTimes = (isPageVisit && page === 'HomePage') || eventsWithAllTimes.has(eventName);
    addMinuteCountParams(params, needsAllTimes ? 'ALL' : 'LESSON-TIME');
    if (gState.activeLesson) addLessonContextParams(params);

    const [last, secondLast] = gState.buttonPressHistory.slice(-2).reverse();
    if (last) params.lastButtonPress = last;
    if (secondLast) params.secondLastButtonPress = secondLast;
    doEval('addParamsForEvent #2', hookArg);
    return params;
  }, 'addParamsForEvent');
}

function addLearnerParams(params: EventParams): void {
  params.codeVersionDate = settings.codeDateObj;
  params.signLanguage = settings.signLanguage;
  if (gState.isInOnboarding) params.wasInOnboarding = true;
  // A count of 0 is left out, like a missing stats object.
  const days = gState.statsObject?.getNumberOfDatesUserVisitedApp();
  if (days) params.numberOfDaysWithActivity = days;
}

function addDeviceParams(params: EventParams): void {
  const device = gState.appInstance;
  if (device) {
    params.pastNotificationsCount = device.getPastNotificationsCount();
    params.futureNotificationsCount = device.getFutureNotificationsCount();
  }
  if (gState.authToken) params.wasAuthenticated = true;
}
