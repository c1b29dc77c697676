import type { FindNewerBuild } from './findNewerBuild.types';

const LONGEST_WAIT_MS = 3000;

/** A release takes away the files that a tab opened before it has yet to load. */
export const findNewerBuild: FindNewerBuild = async () => {
  try {
    const reply = await fetch('/', { cache: 'no-cache', signal: AbortSignal.timeout(LONGEST_WAIT_MS) });
    const start = await reply.text();
    const own = document.querySelector<HTMLScriptElement>('script[src][defer]')!;
    const isNewer = reply.ok && start.includes('<script src=') && !start.includes(own.getAttribute('src')!);
    return isNewer ? () => location.reload() : undefined;
  } catch {
    return undefined;
  }
};
findNewerBuild satisfies FindNewerBuild;
