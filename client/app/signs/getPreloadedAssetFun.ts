import { logToDevConsole } from '@/core/logToDevConsole';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { getLU } from '@/course/getLU';
import type { AssetCategory } from './AssetCategory';
import { type AssetOwner, getAssetKey } from './getAssetKey';

/** Gives a medium of the package in the form that players and pictures take. */
export type AssetLoader = () => number | { uri: string };

/** The loader of the copy that came with the app, if there is one; false when looking failed. */
export function getPreloadedAssetFun(
  assetType: AssetCategory,
  luOrVideoId: AssetOwner,
): AssetLoader | undefined | false {
  try {
    switch (assetType) {
      case 'SIGN-JPG-IMAGE':
        return find(settings.jpgSources, getAssetKey(assetType, luOrVideoId));
      case 'SIGN-MP4-VIDEO':
        return find(settings.mp4Sources, getAssetKey(assetType, luOrVideoId));
      case 'LU-ILLUSTRATION-PNG-IMAGE':
        return findIllustration(luOrVideoId);
      default:
        throw new Error('sWSzQ');
    }
  } catch (error) {
    report('7ff7414c0f', error);
    return false;
  }
}

function findIllustration(luOrId: AssetOwner): AssetLoader | undefined {
  const unit = getLU(luOrId);
  const id = typeof luOrId === 'string' ? luOrId : luOrId.getId();
  const conceptId = unit?.getConceptId();
  const loader =
    find(settings.pngIllustrations, id) ?? (conceptId ? find(settings.pngIllustrations, conceptId) : undefined);
  if (!loader && settings.clSignLoad) logToDevConsole({ id, conceptId });
  return loader;
}

const find = (table: Record<string, unknown> | undefined, key: string) =>
  table && Object.hasOwn(table, key) ? (table[key] as AssetLoader) : undefined;
