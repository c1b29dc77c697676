import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { rememberSession, requestInSession, SessionOverError } from '@/records/session';

let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * Sends a signed-in learner's change once the earlier ones are through: the newest state must arrive last. Resolves with
 * the reply, or with nothing when it wasn't sent or failed, which is reported.
 */
export function sendInOrder(name: string, path: string, getBody: () => object): Promise<unknown> {
  const isGoingOn = rememberSession();
  const reply = lastRequest.then(async () => {
    if (!isGoingOn() || !gState.authToken) return undefined;
    try {
      return await requestInSession(path, { body: getBody(), signedIn: true });
    } catch (error) {
      if (!(error instanceof SessionOverError)) report(name, error);
      return undefined;
    }
  });
  lastRequest = reply;
  return reply;
}
