import type { OtherTabs, TabNews } from './otherTabs.types';

const channel = typeof document === 'undefined' ? null : new BroadcastChannel('learner');
/** Pages without encryption and old browsers have none. */
const locks = typeof document === 'undefined' ? undefined : navigator.locks;
/** A tab that the browser has put to sleep may never end. */
const LONGEST_WAIT_MS = 2000;

export const otherTabs: OtherTabs = {
  tell: (what) => channel?.postMessage(what),
  listen: (listener) =>
    channel?.addEventListener('message', ({ data }: MessageEvent<TabNews>) => {
      listener(data);
      if (data !== 'wrote records') location.reload();
    }),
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
