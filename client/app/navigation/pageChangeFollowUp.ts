import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { prodWrap } from '@/core/prodWrap';
import { trackObj } from '@/core/trackObj';
import { logPageVisit } from './logPageVisit';
import { PageLoader } from './PageLoader';
import type { PageSettings } from './PageSettings';
import { pageExists } from './pageRegistry';

const DELAY_MS = 150;
const LONGEST_LOAD_MS = 30_000;

/** Shortly after a move: the new page's own work, the visit's count and event, and word to the page left. */
export function followPageChange(name: string, settingsOfPageLeft?: PageSettings): void {
  const start = Date.now();
  const isLoading = () =>
    pageExists(name) && !PageLoader.getPage(name) && gState.activePage === name && Date.now() < start + LONGEST_LOAD_MS;

  // Until its code is there and the page was made, the active settings are still those of the page left.
  let waits = isLoading();
  const step = () => {
    const waitedSoFar = waits;
    waits = isLoading();
    if (waitedSoFar) setTimeout(step, DELAY_MS);
    else handlePostPageChangeStuff(name, settingsOfPageLeft);
  };
  setTimeout(step, DELAY_MS);
}

export function handlePostPageChangeStuff(name: string, settingsOfPageLeft?: PageSettings): void {
  prodWrap(() => {
    trackObj.IN('handlePostPageChangeStuff');
    try {
      if (doEval('handlePostPageChangeStuff: before')) return;
      if (gState.activePageSettings) gState.activePageSettings.onPostMount?.();
      else if (isDevMode) logToDevConsole(`No settings-obj for ${gState.activePage}`);
      logPageVisit(name);
      gState.statsObject!.registerPageVisit(name);
      settingsOfPageLeft?.onLeaveForNewPage?.(name);
    } finally {
      trackObj.OUT('handlePostPageChangeStuff');
    }
  }, 'goPage stuffAfterwards');
}
