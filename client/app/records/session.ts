import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { HttpError, type RequestOptions, request } from '@/core/request';
import { whenLineMayBeBetter } from '@/platform/whenLineMayBeBetter';

/**
 * One learner's time on this device, up to the next log-out. What still waits then, a save or a reply of the server,
 * ends with it: nothing of a learner reaches the next one.
 */
let session = {};
const timers = new Set<ReturnType<typeof setTimeout>>();
const endings: (() => unknown)[] = [];

/** What it gives can be waited for: then the server has what it lacked of the learner. */
export function endSession(): Promise<unknown> {
  session = {};
  for (const timer of timers) clearTimeout(timer);
  timers.clear();
  return Promise.allSettled(endings.map((end) => end()));
}

/** For what a module remembers of the learner beside the state. */
export const onSessionEnd = (forget: () => void): void => void endings.push(forget);
/** For what still needs it. */
export const beforeSessionEnd = (work: () => unknown): void => void endings.unshift(work);

/** A test, for later, whether the session of now still goes on. */
export function rememberSession(): () => boolean {
  const mine = session;
  return () => session === mine;
}

/** Does something after a time, unless the session ends before. Gives what calls it off. */
export function laterInSession(work: () => void, ms: number): () => void {
  const timer = setTimeout(() => {
    timers.delete(timer);
    work();
  }, ms);
  timers.add(timer);
  return () => {
    timers.delete(timer);
    clearTimeout(timer);
  };
}

/** The learner who asked is gone: their reply is dropped. */
export class SessionOverError extends Error {
  constructor() {
    super('The learner logged in or out meanwhile');
    this.name = 'SessionOverError';
  }
}

/** Years of learning take a while on a slow line. */
export const RECORDS_TIMEOUT_MS = 60_000;

const hasStatus = (status: number) => (error: unknown) => error instanceof HttpError && error.status === status;
/** Whether the server takes this device's log-in no longer. The learner is then asked for a new one. */
export const isRefused = hasStatus(401);
/** Whether no answer came, or the server failed. */
const mayPass = (error: unknown): boolean => error instanceof HttpError && (error.status ?? 500) >= 500;
/** Whether the account was deleted, here or on another device. */
export const isOfDeletedAccount = hasStatus(410);

let stopWaitingForLine: (() => void) | null = null;
onSessionEnd(() => {
  stopWaitingForLine?.();
  stopWaitingForLine = null;
});

/** What was learned on a bad line is sent once the line is better, as it is when the learner comes back to the app. */
function syncLater(): void {
  stopWaitingForLine ??= whenLineMayBeBetter(() => {
    stopWaitingForLine = null;
    registry.refetchMaybe?.();
    // Each answer is a try as well: the longest pause will do.
  }, Number.POSITIVE_INFINITY);
}

/** As `request`, but a reply or a failure that comes after a log-in or log-out is a `SessionOverError`. */
export async function requestInSession<Reply = unknown>(path: string, options?: RequestOptions): Promise<Reply> {
  const isGoingOn = rememberSession();
  const token = gState.authToken;
  const check = () => {
    if (!isGoingOn() || gState.authToken !== token) throw new SessionOverError();
  };
  try {
    const reply = await request<Reply>(path, options);
    check();
    return reply;
  } catch (error) {
    check();
    if (options?.signedIn && isRefused(error)) registry.askToLogInAgain?.();
    if (options?.signedIn && mayPass(error)) syncLater();
    throw error;
  }
}
