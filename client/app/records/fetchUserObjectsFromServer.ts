/*
 * Fetches the signed-in learner's records, checks that both history lists are arrays and hands
 * everything on as plain stored data, without classes. Whatever throws on the way, a missing token
 * included, goes to noteFailedFetch and ends as undefined, so callers test the result instead of
 * catching.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { noteFailedFetch } from './noteFailedFetch';
import type { Stats } from './Stats';
import type { Stored } from './Stored';
import { RECORDS_TIMEOUT_MS, requestInSession } from './session';
import type { StoredUserObjects } from './UserObject';

type Reply = Omit<StoredUserObjects, 'statsObject'> & { statsObject?: Stored<Stats> | Stored<Stats>[] | null };

/** All records of the signed-in learner as the server keeps them; nothing when they could not be fetched. */
export async function fetchUserObjectsFromServer(): Promise<Required<StoredUserObjects> | undefined> {
  try {
    if (!gState.authToken) throw new Error('c0bd6130b4');
    const reply = await requestInSession<Reply>('/api/mobile/getUserObjects', {
      signedIn: true,
      timeoutMs: RECORDS_TIMEOUT_MS,
    });
    const { languageUnitHistoryObjects, lessonHistoryObjects } = reply;
    if (!Array.isArray(languageUnitHistoryObjects)) throw new Error('9937ea1f79');
    if (!Array.isArray(lessonHistoryObjects)) throw new Error('c2b15ec706');
    // A single record, a list and null all become a list here: [a, b] gives a as statsObject and
    // leaves b in others.
    const [statsObject, ...others] = [reply.statsObject].flat();
    if (others.length) report('fetchUserObjectsFromServer, statsObject.length >= 2');
    gState.lastObjectFetchFailed = false;
    // A learner without statistics gets {}, which is truthy, so giveClassesToUserObjects still
    // makes a Stats of it.
    return { languageUnitHistoryObjects, lessonHistoryObjects, statsObject: statsObject ?? {} };
  } catch (error) {
    noteFailedFetch('fetchUserObjectsFromServer', error);
    return undefined;
  }
}
