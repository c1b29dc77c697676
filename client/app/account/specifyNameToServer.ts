import { gState } from '@/core/gState';
import { requestInSession } from '@/records/session';

/** Tells the server the first name as soon as there are both a name and an account. Nothing depends on it. */
export async function specifyNameToServer(): Promise<void> {
  const firstName = gState.nameGivenInAuthFlow;
  if (!gState.authToken || !firstName) return;
  gState.nameOfUser = firstName;
  await requestInSession('/api/specifyName', { body: { firstName }, signedIn: true, timeoutMs: 5000 }).catch(() => {});
}
