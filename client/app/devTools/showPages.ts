import { dismissFlashMessage, setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { goPage } from '@/navigation/goPage';
import { closeOverlays } from '@/navigation/overlays';
import { beginTour } from './beginTour';

/** Long enough to read a name. */
const NAMED_MS = 2000;

/** Opens pages one after another. Slow ones say their name in the first half of their time. */
export async function showPages(pages: Iterable<string>, ms: number, onShown?: (page: string) => void): Promise<void> {
  await beginTour();
  for (const page of pages) {
    goPage(page);
    if (ms > NAMED_MS) setFlashMessage(page, undefined, true);
    await sleep(ms / 2);
    dismissFlashMessage();
    await sleep(ms / 2);
    onShown?.(page);
    closeOverlays();
  }
  settings.inCarousell = false;
}
