import type { ImageSourcePropType } from 'react-native';
import { registry } from '@/core/registry';
import type { AnimationAsset, LottieDocument, ScreenAsset } from './assetTypes';
import { lottieRegistry } from './drawn/lottieRegistry';
import { screenAssetRegistry } from './drawn/screenAssetRegistry';

declare module '@/core/registry' {
  interface Registry {
    assets: typeof assets;
  }
}

export interface SizeRequest {
  type: string;
  width?: number;
  height?: number;
  maxWidth?: number;
  maxHeight?: number;
}

const merged: Record<string, ScreenAsset | AnimationAsset> = { ...screenAssetRegistry, ...lottieRegistry };
const entryOf = (id: string) => (Object.hasOwn(merged, id) ? merged[id] : undefined);

/** What to draw for an id: a picture's source, or, once it has arrived, an animation document where `getIfLottieId` says so. */
function get(id: `Lottie_${string}`): Promise<LottieDocument>;
function get(id: string): ImageSourcePropType;
function get(id: string) {
  const entry = entryOf(id);
  if (!entry) {
    console.log(assets);
    throw new Error(`Didn't find asset ${id}`);
  }
  const source = entry.s();
  return source instanceof Promise ? source.then((file) => file.default) : source;
}

function getWidthToHeightRatio(id: string) {
  const entry = entryOf(id);
  if (!entry) throw new Error(`!assetObj ${id}`);
  return entry.w / entry.h;
}

/** The size to draw at, in the caller's unit. A side of 0 counts as not given; the bounds only shrink. */
function getHeightAndWidth({ type, width, height, maxWidth, maxHeight }: SizeRequest) {
  const ratio = getWidthToHeightRatio(type);
  if (!width && !height) {
    if (maxWidth) width = maxWidth;
    else height = maxHeight;
  }
  let w = width || (height ?? 0) * ratio;
  let h = height || w / ratio;
  if (maxWidth && w > maxWidth) [w, h] = [maxWidth, (h * maxWidth) / w];
  if (maxHeight && h > maxHeight) [w, h] = [(w * maxHeight) / h, maxHeight];
  return { height: h, width: w };
}

/** The pictures and animations packaged with the app, by id. */
export const assets = {
  assets: merged,
  get,
  getIfLottieId: (id: string) => Object.hasOwn(lottieRegistry, id),
  getWidthToHeightRatio,
  getHeightAndWidth,
  getHeight: (request: SizeRequest) => getHeightAndWidth(request).height,
  getWidth: (request: SizeRequest) => getHeightAndWidth(request).width,
};
registry.assets = assets;
