/*
 * Draws a text over the box with the load status of its illustration and video and a dump of its
 * sign state. It polls, since nothing tells it of changes: each redraw raises a counter, which
 * starts the next timer.
 */
import { useEffect, useReducer } from 'react';
import { getLogStr } from '@/core/getLogStr';
import { registry } from '@/core/registry';
import { isWebBuild } from '@/platform/os';
import { Div } from '@/view/Div';
import type { AssetCategory } from './AssetCategory';
import type { SignLayerProps } from './BoxProps';
import type { AssetOwner } from './getAssetKey';
import { getIfAssetIsLoaded } from './getIfAssetIsLoaded';
import { getPreloadedAssetFun } from './getPreloadedAssetFun';

declare module '@/core/registry' {
  interface Registry {
    /** Switched in the developer panel. */
    devBoxLayer: boolean;
  }
}

/** For developers: where the media of a box come from, and how its playback stands, kept up to date. */
export function BoxDevLayer({ width, height, languageUnit, videoId, signState }: SignLayerProps) {
  const [count, redraw] = useReducer((drawn: number) => drawn + 1, 0);
  useEffect(() => {
    // The first redraw comes after 500 ms, later ones every 250 ms. The timer runs on while the
    // layer is switched off, so switching it back on shows without a new box.
    const timer = setTimeout(redraw, count ? 250 : 500);
    return () => clearTimeout(timer);
  }, [count]);
  if (!registry.devBoxLayer) return null;
  const text = [
    `🌉 ${getStatus('LU-ILLUSTRATION-PNG-IMAGE', languageUnit)}`,
    `📼 ${getStatus('SIGN-MP4-VIDEO', videoId)}`,
    `signState ${getLogStr(signState)}`,
  ].join('\n');
  return <Div text={text} fontSizeFS={10} widthNum={width} heightNum={height} color="#011E2B" />;
}

/**
 * A preloaded asset is reported as such even if it is loaded too; the platform matters only when
 * neither holds.
 */
function getStatus(assetType: AssetCategory, owner: AssetOwner): string {
  if (getPreloadedAssetFun(assetType, owner)) return 'pre-loaded 🟢';
  if (getIfAssetIsLoaded(assetType, owner)) return 'loaded 🟢';
  return isWebBuild ? 'browser (so no pre-loading) 🟢' : 'not loaded 🔘';
}
