import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { type AssetCategory, getIfToStoreByVideoId } from './AssetCategory';

/** What a medium is asked for by: a unit, the id of its video, or for an illustration its own id. */
export type AssetOwner = LanguageUnit | string;

/** What names the file: the video id, or the concept id of an illustration, which units of one meaning share. */
export function getAssetKey(assetType: AssetCategory, luOrVideoId: AssetOwner): string {
  if (!assetType) throw new Error('37b7a41aad');
  if (!luOrVideoId) throw new Error('669f0b2860');
  if (getIfToStoreByVideoId(assetType)) return getVideoIdOf(luOrVideoId);
  const unit = getLU(luOrVideoId);
  if (!unit) throw new Error(`d81535a393, ${luOrVideoId}`);
  const conceptId = unit.getConceptId();
  if (!conceptId) throw new Error(`No concept-id for ${unit.getId()}`);
  return conceptId;
}

/** What the download state is kept under: the video id, or the unit's own id for an illustration. */
export function getAssetStateKey(assetType: AssetCategory, luOrVideoId: AssetOwner): string {
  if (typeof luOrVideoId === 'string') return luOrVideoId;
  if (luOrVideoId?.objectType !== 'LanguageUnit') throw new Error('5e8b2faea3');
  return getIfToStoreByVideoId(assetType) ? getVideoIdOf(luOrVideoId) : luOrVideoId.getId();
}

const getVideoIdOf = (luOrVideoId: AssetOwner): string =>
  typeof luOrVideoId === 'string' ? luOrVideoId : (luOrVideoId.getVideoId() ?? '');
