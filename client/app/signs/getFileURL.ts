/*
 * Joins a category's bucket folder, a medium's key and the file extension into one address.
 */
import { type AssetCategory, getBucketFolder, getFileExtension } from './AssetCategory';
import { type AssetOwner, getAssetKey } from './getAssetKey';

/** Where a medium is in the edition's bucket. */
export function getFileURL(assetType: AssetCategory, luOrVideoId: AssetOwner): string {
  if (!assetType) throw new Error('62f0218f60');
  if (!luOrVideoId) throw new Error('2a1bb14c3d');
  // Only the key is encoded: a slash in it becomes %2F and opens no folder.
  const name = encodeURIComponent(getAssetKey(assetType, luOrVideoId));
  return getBucketFolder(assetType) + name + getFileExtension(assetType);
}
