import { gState } from '@/core/gState';
import { setFlashMessage } from '@/core/setFlashMessage';
import { alert } from '@/platform/alert';
import { applyServerOverwrites, type ServerOverwrites } from './applyServerOverwrites';
import { noteFailedFetch } from './noteFailedFetch';
import type { Stats } from './Stats';
import type { Stored } from './Stored';
import { requestInSession } from './session';

interface StatsReply extends ServerOverwrites {
  statsObject?: Stored<Stats> | null;
  alertMessage?: string;
  flashMessage?: string;
}

/** The server's statistics record, if it has one. What else the reply brings is applied on the way. */
export function fetchStatsObjectFromServer(): Promise<Stored<Stats> | null | undefined> {
  const stats = fetchStats();
  // Guests ask only for what comes along and don't wait for it.
  stats.catch(() => {});
  return stats;
}

async function fetchStats(): Promise<Stored<Stats> | null | undefined> {
  try {
    const signedIn = !!gState.authToken;
    const path = signedIn ? '/api/auth/getStatsObject' : '/api/non-auth/getStatsObject';
    const reply = await requestInSession<StatsReply>(path, { signedIn });
    if (!reply || typeof reply !== 'object') throw new Error('The statistics reply is unreadable');
    gState.lastObjectFetchFailed = false;
    applyServerOverwrites(reply);
    // The caller goes on before the learner reads the messages.
    setTimeout(() => showMessages(reply));
    return reply.statsObject;
  } catch (error) {
    noteFailedFetch('fetchStatsObjectFromServer', error);
    throw error;
  }
}

function showMessages({ alertMessage, flashMessage }: StatsReply): void {
  if (alertMessage) alert(alertMessage);
  if (flashMessage) setFlashMessage(flashMessage);
}
