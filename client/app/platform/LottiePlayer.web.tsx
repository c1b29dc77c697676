import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps, LottiePlayerView } from './LottiePlayer.types';

const loadPlayer = () => import('lottie-web/build/player/lottie_light');

export const preloadLottiePlayer = () => void loadPlayer().catch(() => {});

const nextFrameIsDrawn = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));

export function LottiePlayer({ load, width, height }: LottiePlayerProps) {
  const box = useRef<View>(null);
  useEffect(() => {
    let isShown = true;
    let animation: AnimationItem | undefined;
    // Making the animation's shapes takes a while. The page is drawn first.
    Promise.all([loadPlayer(), load(), nextFrameIsDrawn()]).then(
      ([{ default: player }, animationData]) => {
        if (!isShown) return;
        const container = box.current as unknown as Element;
        animation = player.loadAnimation({
          container,
          renderer: 'svg',
          loop: true,
          autoplay: true,
          animationData,
        });
      },
      // Without a connection the page still says all it has to say.
      () => {},
    );
    return () => {
      isShown = false;
      animation?.destroy();
    };
  }, [load]);
  return <View ref={box} aria-hidden style={{ width, height }} />;
}
LottiePlayer satisfies LottiePlayerView;
