import type { FindNewerBuild } from './findNewerBuild.types';

const LONGEST_WAIT_MS = 3000;

/** The address that the learner sees stays; `getOpeningLink` reads the path. */
const reloadAt = (path: string) => {
  history.replaceState({ ...history.state, reloadedAt: path }, '');
  location.reload();
};

/** A release takes away the files that a tab opened before it has yet to load. */
export const findNewerBuild: FindNewerBuild = async () => {
  try {
    const reply = await fetch('/', { cache: 'no-cache', signal: AbortSignal.timeout(LONGEST_WAIT_MS) });
    const start = await reply.text();
    const own = document.querySelector<HTMLScriptElement>('script[src][defer]')!;
    const isNewer = reply.ok && start.includes('<script src=') && !start.includes(own.getAttribute('src')!);
    return isNewer ? reloadAt : undefined;
  } catch {
    return undefined;
  }
};
findNewerBuild satisfies FindNewerBuild;
