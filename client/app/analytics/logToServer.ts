/*
 * Stamps a log object with where it comes from, posts it to the server and answers with a boolean
 * instead of throwing. A rejected request and any other reply than "Success" both end as `false`.
 * Other code can also reach the function through the shared registry.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { reportLocal } from '@/core/reportLocal';
import { request } from '@/core/request';
import { settings } from '@/core/settings';
import { isAndroid, isIos, isWebBuild } from '@/platform/os';

declare module '@/core/registry' {
  interface Registry {
    logToServer: typeof logToServer;
  }
}

export interface ServerLogObj {
  type: string;
  id?: string;
  params?: Record<string, unknown>;
  emailHeader?: string;
  wasSuccesfullyUpdatedToServer?: boolean;
  [more: string]: unknown;
}

/** Sends a log object to the edition's server. Tells whether it arrived, which is noted on the object, too. */
export async function logToServer(log: ServerLogObj): Promise<boolean> {
  try {
    if (!log) throw new Error('94485e518f');
    // This writes into the caller's own object, creating `params` if it is missing, and the
    // origin's values win over entries of the same name.
    Object.assign((log.params ??= {}), getOrigin());
    // The log is turned to text before the success flag is set below. A value that JSON can't
    // hold, such as a circular one, throws here and ends in the catch.
    const body = { stringifiedParams: JSON.stringify(log, null, 2), emailHeader: log.emailHeader };
    const signedIn = !!gState.authToken;
    // A failed request becomes an empty reply, so it gives `false` without a local report.
    const reply = await request(`/api/${signedIn ? 'auth' : 'non-auth'}/addLogObj`, { body, signedIn }).catch(() => '');
    if (reply === 'Success') log.wasSuccesfullyUpdatedToServer = true;
    return reply === 'Success';
  } catch (error) {
    reportLocal('logToServer', error);
    return false;
  }
}
registry.logToServer = logToServer;

const getOrigin = () => ({
  userId: gState.userId,
  codeDate: settings.codeDate,
  ...(gState.userEmail && { userEmail: gState.userEmail }),
  ...(gState.userPhoneNumber && { userPhoneNumber: gState.userPhoneNumber }),
  ...(isIos && { isIos }),
  ...(isAndroid && { isAndroid }),
  ...(isWebBuild && { isWeb: true }),
});
