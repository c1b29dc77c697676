import { useCallback } from 'react';
import { registry } from '@/core/registry';
import { LottiePlayer } from '@/platform/LottiePlayer';

export interface LottieAnimationProps {
  /** The id of an animation. */
  sourceId: string;
  widthNum: number;
  /** Without it the animation keeps its proportions. */
  heightNum?: number;
}

/** Plays one of the app's animations, again and again. */
export function LottieAnimationMobile({ sourceId, widthNum, heightNum }: LottieAnimationProps) {
  const assets = registry.assets!;
  if (!assets.getIfLottieId(sourceId)) throw new Error(`5be8c1d07a, ${sourceId}`);
  if (!widthNum) throw new Error('!width lottie');
  const { height } = assets.getHeightAndWidth({ width: widthNum, height: heightNum, type: sourceId });
  const load = useCallback(() => assets.get(sourceId as `Lottie_${string}`), [assets, sourceId]);
  return <LottiePlayer load={load} width={widthNum} height={height} />;
}
