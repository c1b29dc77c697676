/*
 * Makes a sign the active one of the open collection, has the page redrawn, and then fetches
 * images and videos of the signs around it. The fetching is spread over time and stops once the
 * learner has left the collection. Errors from any of these steps end in one report.
 */
import { getNextCyclic } from '@/core/getNextCyclic';
import { getPreviousCyclic } from '@/core/getPreviousCyclic';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { sleep } from '@/core/sleep';
import { trackObj } from '@/core/trackObj';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { fetchAhead } from '@/signs/fetchAhead';
import { prepareForLuAssetLoading } from '@/signs/prepareForLuAssetLoading';
import { stillInCollection } from './stillInCollection';

/** Shows a sign of the open collection and loads its neighbours ahead. */
export async function openCollectionSign(sign: LanguageUnit | null | undefined): Promise<void> {
  if (!sign) {
    report('openCollectionSign !lu');
    return;
  }
  trackObj.IN('openCollectionSign');
  try {
    gState.activeCollectionSign = sign;
    gState.activeCollectionState = 'DROP-UP-CLOSED';
    notify('Update collection-page');
    await prepareForLuAssetLoading();
    trackObj.INCR('openCollectionSign');
    await loadNeighbours(sign);
  } catch (error) {
    report('openCollectionSign', error);
  } finally {
    trackObj.OUT('openCollectionSign');
  }
}

/**
 * Order of loading: the next sign at once, the previous after 200 ms, the one after the next 500
 * ms later.
 */
async function loadNeighbours(sign: LanguageUnit): Promise<void> {
  // Held from before the waits, so each check afterwards asks about the collection that was open
  // at the start.
  const collection = gState.activeCollection;
  const signs = collection?.getLuArr() ?? [];
  const next = getNextCyclic(signs, sign);
  load(next, 'c4ffef5c29b');
  await sleep(200);
  if (!stillInCollection(collection)) return;
  load(getPreviousCyclic(signs, sign, true), '673bd539632');
  await sleep(500);
  if (!stillInCollection(collection)) return;
  load(getNextCyclic(signs, next!), '6451f28ba80');
}

function load(sign: LanguageUnit | undefined, errorId: string): void {
  // The id tells in the report which of the three neighbours was missing.
  if (!sign) throw new Error(errorId);
  for (const category of ['SIGN-JPG-IMAGE', 'SIGN-MP4-VIDEO'] as const) fetchAhead(category, sign);
}
