import { assets } from '@/assets/assets';

/** How high a picture or animation is at a width, in the unit of the width. */
export function getAssetHeightForWidth(id: string, width: number): number | undefined {
  if (Object.hasOwn(assets.assets, id)) return assets.getHeight({ type: id, width });
  console.warn('pKJkEu', id);
  return undefined;
}
