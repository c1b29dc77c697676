import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { files } from '@/platform/files';
import type { AssetCategory } from './AssetCategory';
import type { AssetOwner } from './getAssetKey';
import { getFileUri, getIfStorable } from './getFilePath';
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
  !!gtAstDldStObj(assetType, luOrVideoId)?.getIfAssumedValid() &&
  getIfStorable(assetType, luOrVideoId) &&
  getIfThere(getFileUri(assetType, luOrVideoId));

/** The system removes files between two runs: one look at each is enough, and making a lesson asks for hundreds. */
const found = new Set<string>();

function getIfThere(file: string): boolean {
  if (!found.has(file) && files?.exists(file)) found.add(file);
  return found.has(file);
}
