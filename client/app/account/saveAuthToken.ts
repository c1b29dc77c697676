import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { tryAgain } from '@/core/tryAgain';
import { tokenStore } from '@/platform/tokenStore';

/** Signs in with a token, on this device until the log-out. */
export async function saveAuthToken(token: string): Promise<void> {
  if (!token) throw new Error('No log-in token to save');
  // With another log-in, the server's records come first: then ours may replace them, and it gets what it lacks.
  if (gState.authToken !== token) gState.serverObjCallSucceeded = false;
  gState.authToken = token;
  // The error may name what was to be stored.
  await tryAgain(() => tokenStore.set(token)).catch(() => report('saveAuthToken'));
}
