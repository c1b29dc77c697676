import { settings } from '@/core/settings';

/** The kinds of media that signs and their meanings are shown with. */
export type AssetCategory = 'SIGN-JPG-IMAGE' | 'SIGN-MP4-VIDEO' | 'SIGN-MP4-IMAGE' | 'LU-ILLUSTRATION-PNG-IMAGE';

interface CategoryInfo {
  extension: string;
  deviceFolder: string;
  /** Below the folder of the signs, or of the illustrations. */
  bucketFolder: string;
  isOfSign: boolean;
}

const categories = new Map<string, CategoryInfo>(
  Object.entries({
    'SIGN-JPG-IMAGE': {
      extension: '.jpg',
      deviceFolder: 'SIGN-JPG-IMAGES/',
      bucketFolder: 'jpg-images/',
      isOfSign: true,
    },
    'SIGN-MP4-VIDEO': {
      extension: '.mp4',
      deviceFolder: 'SIGN-MP4-VIDEOS/',
      bucketFolder: 'mp4-videos/',
      isOfSign: true,
    },
    'SIGN-MP4-IMAGE': {
      extension: '.mp4',
      deviceFolder: 'SIGN-MP4-IMAGES/',
      bucketFolder: 'mp4-images/',
      isOfSign: true,
    },
    'LU-ILLUSTRATION-PNG-IMAGE': {
      extension: '.png',
      deviceFolder: 'LU-ILLUSTRATION-PNG-IMAGES/',
      bucketFolder: 'png-images/',
      isOfSign: false,
    },
  } satisfies Record<AssetCategory, CategoryInfo>),
);

export const deviceFolders = ['LU-ILLUSTRATION-PNG-IMAGES', 'SIGN-JPG-IMAGES', 'SIGN-MP4-VIDEOS', 'SIGN-MP4-IMAGES'];

function getInfo(assetType: AssetCategory, errorId: string): CategoryInfo {
  const info = categories.get(assetType);
  if (!info) throw new Error(errorId);
  return info;
}

export const getFileExtension = (assetType: AssetCategory) => getInfo(assetType, 'e2b7cd2bc9').extension;

export const getCategoryFolder = (assetType: AssetCategory) => getInfo(assetType, 'd3374c2908').deviceFolder;

/** Illustrations belong to a meaning, everything else to one recording of a sign. */
export const getIfToStoreByVideoId = (assetType: AssetCategory) => getInfo(assetType, 'b8f15a6bbc').isOfSign;

/** Where the media of a category are in the edition's bucket. */
export function getBucketFolder(assetType: AssetCategory): string {
  const { bucketRoot, signFolderIncrement = '' } = settings;
  if (!bucketRoot) throw new Error('ab3f64786a');
  const { isOfSign, bucketFolder } = getInfo(assetType, '0f5df615ec');
  const parent = isOfSign ? `signs${signFolderIncrement}/medium-size` : 'lu-illustrations';
  return `${bucketRoot}/${parent}/${bucketFolder}`;
}
