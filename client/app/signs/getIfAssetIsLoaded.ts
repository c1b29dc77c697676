import { registry } from '@/core/registry';
import { report } from '@/core/report';
import type { AssetCategory } from './AssetCategory';
import type { AssetOwner } from './getAssetKey';
import { getIfStorable } from './getFilePath';
import { getPreloadedAssetFun } from './getPreloadedAssetFun';
import { gtAstDldStObj } from './gtAstDldStObj';

declare module '@/core/registry' {
  interface Registry {
    getIfAssetIsLoaded: typeof getIfAssetIsLoaded;
  }
}

/** Whether a medium can be shown without the network. */
export function getIfAssetIsLoaded(assetType: AssetCategory, luOrVideoId: AssetOwner): boolean {
  try {
    return getIfOnDevice(assetType, luOrVideoId) || !!getPreloadedAssetFun(assetType, luOrVideoId);
  } catch (error) {
    report('2db964b47b', error);
    return false;
  }
}
registry.getIfAssetIsLoaded = getIfAssetIsLoaded;

/** Whether there is a downloaded copy that may be used. */
export const getIfOnDevice = (assetType: AssetCategory, luOrVideoId: AssetOwner): boolean =>
  !!gtAstDldStObj(assetType, luOrVideoId)?.getIfAssumedValid() && getIfStorable(assetType, luOrVideoId);
