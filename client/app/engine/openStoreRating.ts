import { getIfRundo } from '@/core/getIfRundo';
import { isDevUser } from '@/core/isDevUser';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { alert } from '@/platform/alert';
import { isAndroid } from '@/platform/os';
import { openStorePage, requestStoreReview } from '@/platform/storeReview';

/** Lets the learner rate the app. `way`, or the setting of the edition, says how. */
export async function openStoreRating(way = settings.rateSetting): Promise<void> {
  try {
    if (way === 'OFF') return;
    if (way === 'BY-URL') await openPage();
    else if (way === 'BY-THIRD-LIB') await requestAndTell();
    else if (!(await requestStoreReview().catch(() => false))) await openPage();
  } catch (error) {
    report('openStoreRating', error);
  }
}

async function openPage(): Promise<void> {
  const url = isAndroid ? settings.playStoreUrl : settings.appStoreUrl;
  if (!url) throw new Error('93ad0c7e5b');
  await openStorePage(url);
}

/** For trying it out: developers see how it went. */
async function requestAndTell(): Promise<void> {
  try {
    const wasShown = await requestStoreReview();
    if (getIfRundo()) await alert(`Review requested: ${wasShown}`);
  } catch (error) {
    if (isDevUser()) await alert(`Review failed: ${error}`);
  }
}
