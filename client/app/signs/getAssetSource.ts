import { isWebBuild } from '@/platform/os';
import type { AssetCategory } from './AssetCategory';
import type { AssetOwner } from './getAssetKey';
import { getFileUri } from './getFilePath';
import { getFileURL } from './getFileURL';
import { getIfOnDevice } from './getIfAssetIsLoaded';
import { getPreloadedAssetFun } from './getPreloadedAssetFun';

/** Where a sign's still or video comes from now, and what to give a player or picture for it. */
export function getAssetSource(assetType: AssetCategory, owner: AssetOwner) {
  const loader = !isWebBuild && getPreloadedAssetFun(assetType, owner);
  if (loader) return { origin: 'getPreloadedAssetFun', source: loader() } as const;
  if (!isWebBuild && getIfOnDevice(assetType, owner)) {
    return { origin: 'getFilePath', source: { uri: getFileUri(assetType, owner) } } as const;
  }
  return { origin: 'getFileURL', source: { uri: getFileURL(assetType, owner) } } as const;
}
