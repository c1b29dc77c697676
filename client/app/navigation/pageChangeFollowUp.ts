import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { prodWrap } from '@/core/prodWrap';
import { trackObj } from '@/core/trackObj';
import { logPageVisit } from './logPageVisit';
import { loadPage, PageLoader } from './PageLoader';
import type { PageSettings } from './PageSettings';

const DELAY_MS = 150;

/** Shortly after a move: the new page's own work, the visit's count and event, and word to the page left. */
export async function followPageChange(name: string, settingsOfPageLeft?: PageSettings): Promise<void> {
  if (!PageLoader.getPage(name)) {
    // Until its code is there and the page was made, the active settings are still those of the page left.
    const wasLoaded = await loadPage(name).catch(() => false);
    if (!wasLoaded || gState.activePage !== name) return;
  }
  setTimeout(() => handlePostPageChangeStuff(name, settingsOfPageLeft), DELAY_MS);
}

export function handlePostPageChangeStuff(name: string, settingsOfPageLeft?: PageSettings): void {
  prodWrap(() => {
    trackObj.IN('handlePostPageChangeStuff');
    try {
      if (doEval('handlePostPageChangeStuff: before')) return;
      // Who has gone on already may have begun what the page left would reset.
      if (gState.activePage === name) startPage(name);
      logPageVisit(name);
      // There is none between two users.
      gState.statsObject?.registerPageVisit(name);
      settingsOfPageLeft?.onLeaveForNewPage?.(name);
    } finally {
      trackObj.OUT('handlePostPageChangeStuff');
    }
  }, 'goPage stuffAfterwards');
}

function startPage(name: string): void {
  const { activePageSettings } = gState;
  if (activePageSettings) activePageSettings.onPostMount?.();
  else if (isDevMode) logToDevConsole(`No settings-obj for ${name}`);
}
