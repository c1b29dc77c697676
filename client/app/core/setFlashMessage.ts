/*
 * Keeps one banner text and its colour flags in `gState` and notifies subscribers after a change.
 * A new text replaces the one before.
 */
import { isWebBuild } from '@/platform/os';
import { gState } from './gState';
import { notify } from './notify';
import { registry } from './registry';
import { settings } from './settings';

declare module './registry' {
  interface Registry {
    setFlashMessage: typeof setFlashMessage;
    /** Every text ever asked for in this run. */
    flashMessageLog: (string | null | undefined)[];
  }
}

/** Shows a banner over the page, for a time or until it is tapped; an empty text takes it away. */
export function setFlashMessage(text?: string | null, ms?: number, isGreen?: boolean, isBlue?: boolean): void {
  // Here the text goes to the console only, and neither the banner nor the log changes.
  if (isWebBuild && (settings.devHeight || gState.activePage === 'PageListPage')) {
    console.warn(`Flash message: ${text}`, text, gState.activePage);
    return;
  }
  // Read before `show` overwrites it: clearing a visible banner must notify, an empty text over an
  // empty banner need not.
  const before = gState.flashMessage;
  show(text ?? null, isGreen ?? null, isBlue ?? null);
  if (before || text) notify('Flash-message updated');
  if (ms || settings.permanentAppContainerPage) {
    setTimeout(() => {
      // Timers are not cancelled, so each one checks that its text is still the one on show.
      if (!text || gState.flashMessage !== text) return;
      show('', null, null);
      notify('Flash-message updated');
    }, ms || 6000);
  }
  registry.flashMessageLog ??= [];
  registry.flashMessageLog.push(text);
}
registry.setFlashMessage = setFlashMessage;

function show(text: string | null, isGreen: boolean | null, isBlue: boolean | null): void {
  gState.flashMessage = text;
  gState.flashMessageIsGreen = isGreen;
  gState.flashMessageIsBlue = isBlue;
}

export function dismissFlashMessage(): void {
  gState.flashMessage = null;
  notify('Flash-message updated');
}
