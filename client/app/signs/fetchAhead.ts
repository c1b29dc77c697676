import { files } from '@/platform/files';
import type { AssetCategory } from './AssetCategory';
import type { AssetOwner } from './getAssetKey';
import { getFileURL } from './getFileURL';
import { loadLuAsset } from './loadLuAsset';
import { getIfWarm, warmBrowserCache } from './warmBrowserCache';

/** Gets a medium before it is needed. A browser keeps no files, but its cache serves as well. */
export function fetchAhead(assetType: AssetCategory, owner: AssetOwner): Promise<void> {
  if (files) return loadLuAsset(assetType, owner);
  const url = getFileURL(assetType, owner);
  return getIfWarm(url) ? Promise.resolve() : warmBrowserCache(url);
}
