/*
 * Adds to the global state the table of signs and, for each asset category, the records of
 * downloading and preloading; a category may be absent until something fills it.
 */
import type { AssetCategory } from './AssetCategory';
import type { AssetDownloadState } from './AssetDownloadState';
import type { SignState } from './SignState';

/** Media of one kind, by video id or concept id. */
type ByCategory<T> = { [C in AssetCategory]?: Record<string, T> };

declare module '@/core/gState' {
  interface GState {
    signStates: Record<string, SignState>;

    assetDownloadStateObjects: ByCategory<AssetDownloadState>;
    lessonsWhereAssetLoadingIsFinished: ByCategory<boolean>;
    preloadedLuAssets: ByCategory<unknown>;
    imageObjectsOfPreloadedLuAssets: ByCategory<unknown>;
  }
}
