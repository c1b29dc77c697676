import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { tryAgain } from '@/core/tryAgain';
import { tokenStore } from '@/platform/tokenStore';

/** Signs in with a token, on this device until the log-out. */
export async function saveAuthToken(token: string): Promise<void> {
  if (!token) throw new Error('No log-in token to save');
  gState.authToken = token;
  // The error may name what was to be stored.
  await tryAgain(() => tokenStore.set(token)).catch(() => report('saveAuthToken'));
}
