import { ensureObjectClass } from '@/course/ensureObjectClass';
import { AssetDownloadState } from './AssetDownloadState';

/** By category and media id. */
export type AssetDownloadStates = Record<string, Record<string, AssetDownloadState> | undefined>;

/** The download state of a medium in a map of them, which gets a new one where it has none. */
export function getOrCreateAssetDownloadState(
  assetDownloadStateObjects: AssetDownloadStates,
  assetType: string,
  key: string,
): AssetDownloadState {
  const states = (assetDownloadStateObjects[assetType] ??= {});
  states[key] = ensureObjectClass(states[key], AssetDownloadState) ?? new AssetDownloadState({});
  return states[key];
}
