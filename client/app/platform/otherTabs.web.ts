import type { OtherTabs, TabNews } from './otherTabs.types';

const channel = typeof document === 'undefined' ? null : new BroadcastChannel('learner');

export const otherTabs: OtherTabs = {
  tell: (what) => channel?.postMessage(what),
  listen: (listener) =>
    channel?.addEventListener('message', ({ data }: MessageEvent<TabNews>) => {
      listener(data);
      if (data !== 'wrote records') location.reload();
    }),
};
