/*
 * Opens a collection: it sets the shared state, changes the page, shows the first sign and then
 * loads the sign images one after another in the background. The state has to be set before
 * goPage, since the page reads it. The promise settles only when the image loop ends or the
 * learner has left the collection.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { sleep } from '@/core/sleep';
import { trackObj } from '@/core/trackObj';
import type { Collection } from '@/course/Collection';
import { goPage } from '@/navigation/goPage';
import { onSessionEnd } from '@/records/session';
import { getIfAssetIsLoaded } from '@/signs/getIfAssetIsLoaded';
import { loadLuAsset } from '@/signs/loadLuAsset';
import { prepareForLuAssetLoading } from '@/signs/prepareForLuAssetLoading';
import { logEnteredCollection } from './logEnteredCollection';
import { openCollectionSign } from './openCollectionSign';
import { stillInCollection } from './stillInCollection';

const PAUSE_MS = 50;

onSessionEnd(() => {
  delete gState.activePageParams?.collectionId;
});

/** Shows a collection, from its first sign on. */
export async function enterCollection(collection: Collection): Promise<void> {
  trackObj.IN('enterCollection');
  try {
    // Practising ends with no open collection: this is how the page finds back.
    gState.activePageParams = { ...gState.activePageParams, collectionId: collection.getId() };
    // Clearing the sign here is what lets the check further down tell whether the page has opened
    // one in the meantime.
    Object.assign(gState, { activeCollection: collection, activeCollectionSign: null, activeCollectionState: null });
    goPage('CollectionPage');
    notify('Update collection-page');
    await prepareForLuAssetLoading();
    trackObj.INCR('enterCollection');
    logEnteredCollection(collection);
    const signs = collection.getLuArr();
    // The page may have opened it already.
    if (signs[0] && !gState.activeCollectionSign) openCollectionSign(signs[0]);
    // Images start at least 50 ms apart, so 20 missing ones take about a second to start; those
    // already loaded cost no pause. Whether the collection is still open is checked after each
    // sign, so leaving it stops the rest.
    for (const sign of signs) {
      if (!getIfAssetIsLoaded('SIGN-JPG-IMAGE', sign)) {
        loadLuAsset('SIGN-JPG-IMAGE', sign);
        await sleep(PAUSE_MS);
      }
      if (!stillInCollection(collection)) return;
    }
  } catch (error) {
    report('enterCollection', error);
  } finally {
    // Runs on the early return in the loop as well, which keeps IN and OUT paired.
    trackObj.OUT('enterCollection');
  }
}
