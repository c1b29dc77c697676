import { editionConfig } from '@/core/editionConfig';
import { files } from '@/platform/files';
import { type AssetCategory, getCategoryFolder, getFileExtension } from './AssetCategory';
import { type AssetOwner, getAssetKey } from './getAssetKey';

/** The folder of this edition's media. Not the setting, which the server may change during a run. */
export const getMediaFolder = () => `${files?.cacheDirectory}${editionConfig.signLanguage}/`;

/** Where a medium is on the device, with its name as it is. */
export const getFilePath = (assetType: AssetCategory, luOrVideoId: AssetOwner): string =>
  getMediaFolder() + getCategoryFolder(assetType) + getFileKey(assetType, luOrVideoId) + getFileExtension(assetType);

/** The same place as an address for players and pictures. */
export const getFileUri = (assetType: AssetCategory, luOrVideoId: AssetOwner): string =>
  getFilePath(assetType, luOrVideoId).replace(/[^/]+$/, encodeURIComponent);

/** Keys are the server's texts: one that leads to another folder gets no copy on the device and is streamed. */
export const getIfStorable = (assetType: AssetCategory, luOrVideoId: AssetOwner): boolean =>
  !/[/\\]|^\.\.$/.test(getAssetKey(assetType, luOrVideoId));

function getFileKey(assetType: AssetCategory, luOrVideoId: AssetOwner): string {
  if (!getIfStorable(assetType, luOrVideoId)) throw new Error('5d1f70c2ab');
  return getAssetKey(assetType, luOrVideoId);
}
