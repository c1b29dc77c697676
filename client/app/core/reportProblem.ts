/*
 * Turns a problem into an analytics event and a crash report. The entry point drops calls with
 * nothing to report, queues those that come before the crash reporter is on the registry, and
 * filters out repeats, ignored texts and calls made during a send. What passes goes to analytics
 * first, then to the crash reporter, whose text is put together last and may be undefined, which
 * sends no message. Two module variables carry state between calls: the keys already seen and the
 * flag of a running send.
 */
import { alert } from '@/platform/alert';
import { getErrorJson } from './getErrorJson';
import { getLogStrParams } from './getLogStrParams';
import { gState } from './gState';
import { ignoredProblemTexts } from './ignoredProblemTexts';
import { isDevMode } from './isDevMode';
import { libraryLoadQueue } from './libraryLoadQueue';
import { prodWrap } from './prodWrap';
import { pushNewest } from './pushNewest';
import { registry } from './registry';
import { settings } from './settings';

/** What is used of the crash reporter. */
export interface CrashReporter {
  withScope(fill: (scope: CrashScope) => void): void;
  captureMessage(text: string): unknown;
}
interface CrashScope {
  setTag(name: string, value: string): unknown;
  setUser(user: { email: string }): unknown;
  setExtra(name: string, value: unknown): unknown;
}

declare module './registry' {
  interface Registry {
    /** Absent until it has started, and for good where it has no address. */
    sentryLibrary: CrashReporter;
  }
}

export interface Problem {
  message?: string;
  error?: unknown;
  /** More fields for the crash report. */
  errorInfo?: Record<string, unknown>;
  event?: { reason?: unknown; message?: string };
  errorScreenWasShown?: boolean;
}

const sentProblems = new Set<string>();
let isSending = false;

/** Sends a problem to the crash reporter and to analytics, each one once in a run. */
export function reportProblem(problem: Problem): void {
  const { message, error, errorInfo, event } = problem;
  if (!message && !error && !errorInfo && !event) {
    console.warn('reportProblem received call with no parameters by which to report problem');
    return;
  }
  if (!registry.sentryLibrary) {
    // This returns before `wasSent`, so a queued problem is not yet marked and can still pass when
    // it is handed in again.
    pushNewest(libraryLoadQueue.reportProblem, [{ message, error, errorInfo, event }]);
    console.log('Sentry not loaded, so this is added to libraryLoadQueue:', message);
    return;
  }
  // What fails while sending is reported as well, and would be sent again without end.
  if (isSending || wasSent(problem) || isIgnored(message) || isIgnored(getMessage(error))) return;
  isSending = true;
  try {
    sendToAnalytics(problem);
    sendToCrashReporter(registry.sentryLibrary, problem);
  } finally {
    // Without the `finally`, one throw while sending would leave the flag set and silence every
    // later problem.
    isSending = false;
  }
}

/**
 * Looks for each ignored text anywhere inside, and case counts. An undefined text is treated as an
 * empty one.
 */
const isIgnored = (text = '') => ignoredProblemTexts.some((ignored) => text.includes(ignored));

function getMessage(error: unknown): string | undefined {
  const message = (error as { message?: unknown } | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
}

/**
 * Checks and marks in one step: the message 'Save failed' with an error 'busy' stores 'Save
 * failedbusy', and the same pair returns true from then on. An error takes precedence over an
 * event. A problem that yields no text, such as one with `errorInfo` alone, has no key and is
 * never held for a repeat.
 */
function wasSent({ message = '', error, event }: Problem): boolean {
  const source = (error ?? event) as { message?: unknown; reason?: unknown } | undefined;
  const key = `${message}${source?.message || source?.reason || ''}`;
  if (!key) return false;
  if (sentProblems.has(key)) return true;
  sentProblems.add(key);
  return false;
}

function sendToAnalytics({ message, error }: Problem): void {
  prodWrap(() => {
    const { s, sa, lastProdWrap } = registry;
    // Spreading a falsy value adds no field, so the optional ones appear only when set.
    // `getLogStrParams` comes last and wins where names collide.
    registry.logEventSegment?.('Dev-report', {
      errorMessage: message,
      error: getErrorJson(error, 2),
      ...(gState.activeLesson && { lessonId: gState.activeLesson.id }),
      ...(s && { s }),
      ...(sa && { sa }),
      ...(lastProdWrap && { lastProdWrap }),
      ...getLogStrParams(),
    });
  });
}

function sendToCrashReporter(reporter: CrashReporter, problem: Problem): void {
  // Tag, user and extras hold for the message captured inside this callback, not for later ones.
  reporter.withScope((scope) => {
    if (gState.userEmail) {
      scope.setTag('userEmail', gState.userEmail);
      scope.setUser({ email: gState.userEmail });
    }
    for (const [name, value] of Object.entries(problem.errorInfo ?? {})) scope.setExtra(name, value);
    const text = getCrashText(problem);
    if (!text) return;
    // An alert replaces the report altogether; developer mode only warns on the console unless the
    // setting lets it send.
    if (settings.alertInsteadOfSentry) alert(`⚠️ ${text} ⚠️`);
    else if (!isDevMode || settings.sentryCallsFromDevToo) reporter.captureMessage(String(new Error(text)));
    else console.warn(`⚠️ ${text} ⚠️ [local warning]`);
  });
}

/**
 * The first case that fits wins, and an error goes before an event. 'Save failed' with an error
 * 'busy' gives 'Save failed. Err: busy', and without either 'Save failed. No err-obj.'
 */
function getCrashText({ message, error, event, errorScreenWasShown }: Problem): string | undefined {
  const sentence = message && (message.endsWith('.') ? message : `${message}.`);
  const date = ` [${settings.codeDate}]`;
  const ofError = getMessage(error) || getErrorJson(error);
  const ofEvent = event && String(event.reason || event.message || getErrorJson(event));
  if (errorScreenWasShown) return `Err-screen: ${getMessage(error)}`;
  if (sentence && error) return `${sentence} Err: ${ofError}`;
  if (sentence && event) return `${sentence} Err-event: ${ofEvent}${date}`;
  if (sentence) return `${sentence} No err-obj.`;
  // An error without a message text is first held against the ignored texts here, as JSON, since
  // `reportProblem` compares messages only.
  if (error) return getMessage(error) || !isIgnored(ofError) ? `Err: ${ofError}${date}` : undefined;
  if (event) return `${ofEvent}${date}`;
  return 'No message or err-obj provided.';
}
