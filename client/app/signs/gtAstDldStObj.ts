import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import { ensureObjectClass } from '@/course/ensureObjectClass';
import type { AssetCategory } from './AssetCategory';
import { AssetDownloadState } from './AssetDownloadState';
import { type AssetOwner, getAssetStateKey } from './getAssetKey';

/** The download state of a medium, or null when it was never asked for. */
export function gtAstDldStObj(assetType: AssetCategory, luOrVideoId: AssetOwner): AssetDownloadState | null {
  trackObj.IN('gtAstDldStObj');
  try {
    const key = luOrVideoId && getAssetStateKey(assetType, luOrVideoId);
    if (!key) throw new Error(`Um3fUMdA, ${key}`);
    const all = gState.assetDownloadStateObjects;
    if (!all) throw new Error('eb5417ee71');
    if (!all[assetType]) {
      report('84a9afbe2d');
      all[assetType] = {};
    }
    const states = all[assetType];
    if (!Object.hasOwn(states, key)) return null;
    // What was stored is a plain record until someone looks.
    const state = ensureObjectClass(states[key], AssetDownloadState);
    if (!state) return null;
    states[key] = state;
    return state;
  } catch (error) {
    report('31fe33a48e', error);
    return null;
  } finally {
    trackObj.OUT('gtAstDldStObj');
  }
}
