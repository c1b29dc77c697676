import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { prodWrap } from '@/core/prodWrap';
import { trackObj } from '@/core/trackObj';
import { logPageVisit } from './logPageVisit';
import type { PageSettings } from './PageSettings';

const DELAY_MS = 150;

/** The last move, until its page is on screen. */
let move: { name: string; settingsOfPageLeft?: PageSettings } | undefined;

/** Shortly after the new page is on screen: its own work, the visit's count and event, and word to the page left. */
export function followPageChange(name: string, settingsOfPageLeft?: PageSettings): void {
  // Where the page of the move before never came, the one left is still the same.
  move = { name, settingsOfPageLeft: move?.settingsOfPageLeft ?? settingsOfPageLeft };
}

/** Until the page host says so, the active settings are those of the page left. */
export function pageWasDrawn(name: string): void {
  if (move?.name !== name) return;
  const { settingsOfPageLeft } = move;
  move = undefined;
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
