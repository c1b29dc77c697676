import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { rememberSession, requestInSession, SessionOverError } from '@/records/session';

let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * Sends a signed-in learner's change once the earlier ones are through: the newest state must arrive last. Resolves with
 * the reply, or with nothing when there was nothing left to send, or it failed, which is reported.
 */
export function sendInOrder<Reply>(
  name: string,
  path: string,
  getBody: () => object | undefined,
): Promise<Reply | undefined> {
  const isGoingOn = rememberSession();
  const reply = lastRequest.then(async () => {
    if (!isGoingOn() || !gState.authToken) return undefined;
    try {
      const body = getBody();
      return body && (await requestInSession<Reply>(path, { body, signedIn: true }));
    } catch (error) {
      if (!(error instanceof SessionOverError)) report(name, error);
      return undefined;
    }
  });
  lastRequest = reply;
  return reply;
}
