import type { OtherTabs, TabNews } from './otherTabs.types';

const channel = openChannel();
/** Pages without encryption and old browsers have none. */
const locks = typeof document === 'undefined' ? undefined : navigator.locks;
/** A tab that the browser has put to sleep may never end. */
const LONGEST_WAIT_MS = 2000;
/** What was just learned here is stored or sent before the tab loads anew. */
const LONGEST_FAREWELL_MS = 5000;

const listeners: Parameters<OtherTabs['listen']>[0][] = [];
channel?.addEventListener('message', async ({ data }: MessageEvent<TabNews>) => {
  const farewells = Promise.allSettled(listeners.map(async (listener) => listener(data)));
  if (data === 'wrote records') return;
  // The page still shows what is over: a tap on it would end on the error screen.
  document.body.inert = true;
  await Promise.race([farewells, new Promise((done) => setTimeout(done, LONGEST_FAREWELL_MS))]);
  location.reload();
});

/** Firefox refuses it where cookies are blocked. Tabs then share nothing that they could tell each other of. */
function openChannel(): BroadcastChannel | null {
  try {
    return typeof document === 'undefined' ? null : new BroadcastChannel('learner');
  } catch {
    return null;
  }
}

export const otherTabs: OtherTabs = {
  tell: (what) => channel?.postMessage(what),
  listen: (listener) => void listeners.push(listener),
  async alone(work) {
    if (!locks) return work();
    let hasBegun = false;
    const begin = () => {
      hasBegun = true;
      return work();
    };
    try {
      await locks.request('learner', { signal: AbortSignal.timeout(LONGEST_WAIT_MS) }, begin);
    } catch (error) {
      if (hasBegun) throw error;
      await work();
    }
  },
};
