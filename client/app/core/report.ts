import { doEval } from './doEval';
import { getErrorJson } from './getErrorJson';
import { getIfTestRun } from './getIfTestRun';
import { gState } from './gState';
import { isDevMode } from './isDevMode';
import { pushNewest } from './pushNewest';
import { registry } from './registry';
import { reportLocal } from './reportLocal';
import { reportProblem } from './reportProblem';
import { secondaryStorage } from './secondaryStorage';
import { settings } from './settings';
import { trackObj } from './trackObj';

declare module './registry' {
  interface Registry {
    report: typeof report;
    /** What was reported during runs without a screen. */
    fastTestReports: unknown[][];
  }
}

let isAskingHook = false;

/**
 * The one channel for failures that the app goes on after: a short unique label, and the error if there is one. The
 * context of the moment is added here. Never throws.
 */
export function report(...values: unknown[]): void {
  if (hookStops(values)) return;
  gState.reportLog ??= [];
  pushNewest(gState.reportLog, values);
  const isTestRun = getIfTestRun();
  if (isTestRun) (registry.fastTestReports ??= []).push(values);
  pushNewest(gState.stackLog, new Error().stack ?? '');

  const label = values.find((value) => typeof value === 'string');
  const error = values.find((value) => value && typeof value === 'object') ?? label;
  const message = getReportMessage(label, error);
  if (isDevMode) console.warn(message, values);
  if (isTestRun) return;

  guard(() => registry.logUserObjMessage?.(message, error));
  guard(() => reportProblem(error ? { message, error } : { message }));
  try {
    secondaryStorage.addVal('REPORT', message);
  } catch (failure) {
    guard(() => reportLocal('Error report', failure));
  }
}
registry.report = report;

/** A failing hook is reported too, and that report must not ask it again. */
function hookStops(values: unknown[]): boolean {
  if (isAskingHook) return false;
  isAskingHook = true;
  try {
    return !!doEval('report', values);
  } finally {
    isAskingHook = false;
  }
}

/** "enterLesson L7 | {} | LessonPage | L7 | pp 40 | 3 Mar 2025 09:41 | [enterLesson(2)🎎 ]" */
function getReportMessage(label: string | undefined, error: unknown): string {
  let message = label ?? '()';
  const add = (getPart: () => string | null | undefined | false, separator = ' | ') =>
    guard(() => {
      const part = getPart();
      if (part) message += separator + part;
    });
  add(() => getErrorJson(error));
  add(() => registry.s);
  add(() => registry.sa, ' ');
  add(() => gState.activePage);
  add(() => {
    const { activeLesson, progressPercentage } = gState;
    return (
      activeLesson && activeLesson.id + (typeof progressPercentage === 'number' ? ` | pp ${progressPercentage}` : '')
    );
  });
  add(() => settings.codeDate);
  add(() => {
    const open = trackObj.getActiveStrings();
    return open && `[${open}]`;
  });
  return message;
}

/** Nobody is left to report to. */
function guard(step: () => void): void {
  try {
    step();
  } catch (failure) {
    console.warn('A report lacks a part', failure);
  }
}
