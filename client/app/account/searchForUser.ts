import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { request } from '@/core/request';
import { trackObj } from '@/core/trackObj';

/** Who has pressed "Continue" waits for the answer. Without one a code is sent, which does for both. */
const LONGEST_WAIT_MS = 5000;

/** Asks the server whether an address has an account. The answer lands in `gState.userSearches`. */
export function searchForUser(email: string): void {
  if (!email) throw new Error('No address to look up');
  // After a log-out there is a new record, and this answer is nobody's.
  const searches = gState.userSearches;
  searches.initiated[email] = true;
  if (searches.found[email]) return;

  trackObj.IN('searchForUser');
  request<{ foundUser?: string }>('/api/searchForUser', { body: { email }, timeoutMs: LONGEST_WAIT_MS })
    .then((reply) => {
      const answers = new Map([
        ['YES', searches.found],
        ['NO', searches.notFound],
      ]);
      (answers.get(reply?.foundUser ?? '') ?? searches.failed)[email] = true;
    })
    .catch((error) => {
      searches.failed[email] = true;
      report('searchForUser', error);
    })
    .finally(() => {
      trackObj.OUT('searchForUser');
      const listener = searches.listener[email];
      delete searches.listener[email];
      listener?.();
    });
}
