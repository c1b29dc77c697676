/*
 * Shows pages by name, 2.5 seconds apiece, with the name in a flash message. It begins the tour
 * first, and takes back the carousel setting once the last page has had its time.
 */
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { goPage } from '@/navigation/goPage';
import { pageSources } from '@/navigation/pageRegistry';
import { beginTour } from '../beginTour';

const PAGE_MS = 2500;
const specialPages = ['FinishedLessonPage', 'FinishedRepetitionPage', 'BrowsePage'];
const skippedPages = new Set(['DevPage', 'LogPage', 'DataPage', 'SwoopPage']);

/** Shows all pages, or a few special ones, one after another. */
export async function runPageCarousel(kind?: 'SPECIAL'): Promise<void> {
  await beginTour();
  for (const name of kind === 'SPECIAL' ? specialPages : Object.keys(pageSources)) {
    // A skipped page is not opened, but its notice takes the same 2.5 seconds.
    if (skippedPages.has(name)) setFlashMessage(`Skipping ${name}`);
    else {
      setFlashMessage(name);
      goPage(name);
    }
    await sleep(PAGE_MS);
  }
  setFlashMessage('Finished carousell');
  settings.inCarousell = false;
}
