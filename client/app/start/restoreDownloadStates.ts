import { gState } from '@/core/gState';
import { isRecord } from '@/core/isRecord';
import { AssetDownloadState } from '@/signs/AssetDownloadState';
import { type AssetDownloadStates, getOrCreateAssetDownloadState } from '@/signs/getOrCreateAssetDownloadState';

type Vars = Record<string, unknown>;

const usedCategories = ['SIGN-JPG-IMAGE', 'SIGN-MP4-VIDEO', 'LU-ILLUSTRATION-PNG-IMAGE'];

/**
 * The stored variables with what is known of each downloaded file as an `AssetDownloadState`. Older builds kept the
 * files' hashes and the numbers of tries apart.
 */
export function restoreDownloadStates(stored: Vars): Vars {
  const { assetDownloadStateObjects, hashesOfDownloadedLuAssets, numberOfDownloadAttempts, ...vars } = stored;
  const states: AssetDownloadStates = Object.fromEntries(usedCategories.map((category) => [category, {}]));

  forEachMedium(assetDownloadStateObjects, (category, id, values) =>
    Object.assign(getOrCreateAssetDownloadState(states, category, id), new AssetDownloadState(values ?? {})),
  );
  forEachMedium(hashesOfDownloadedLuAssets, (category, id, hash) =>
    getOrCreateAssetDownloadState(states, category, id).setHash(isRecord(hash) ? '[object]' : String(hash)),
  );
  forEachMedium(numberOfDownloadAttempts, (category, id, count) =>
    getOrCreateAssetDownloadState(states, category, id).setDownloadTryCount(Number(count)),
  );
  // After a log-in during the run, more is known of some files than the store has heard of.
  for (const [category, live] of Object.entries(gState.assetDownloadStateObjects)) {
    states[category] = { ...states[category], ...live };
  }
  return { ...vars, assetDownloadStateObjects: states };
}

function forEachMedium(byCategory: unknown, step: (category: string, id: string, value: unknown) => void): void {
  for (const [category, byId] of Object.entries(byCategory ?? {})) {
    for (const [id, value] of Object.entries(byId ?? {})) step(category, id, value);
  }
}
