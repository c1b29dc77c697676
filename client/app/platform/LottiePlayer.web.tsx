/*
 * Plays an animation through lottie-web, whose code is imported on demand. The effect fetches
 * player and document side by side, draws the animation as SVG into the box, and hands a failure
 * of either to whenLineMayBeBetter for another try.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps, LottiePlayerView } from './LottiePlayer.types';
import { whenLineMayBeBetter } from './whenLineMayBeBetter';

const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/**
 * A failure is swallowed here because show imports the player again and handles failures itself.
 */
export const preloadLottiePlayer = async () => void (await loadPlayer().catch(() => {}));

/**
 * A frame callback runs before that frame is painted; the timeout set within it lets the painting
 * go first.
 */
const nextFrameIsDrawn = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));

export function LottiePlayer({ load, width, height }: LottiePlayerProps) {
  const box = useRef<View>(null);
  useEffect(() => {
    let isShown = true;
    let animation: AnimationItem | undefined;
    // Making the animation's shapes takes a while. The page is drawn first.
    const show = async (failures = 0) => {
      try {
        const [{ default: player }, animationData] = await Promise.all([loadPlayer(), load(), nextFrameIsDrawn()]);
        // The view may have gone, or got another load function, during the wait. The cleanup has
        // then already run and couldn't destroy an animation made now.
        if (!isShown) return;
        const container = box.current as unknown as Element;
        animation = player.loadAnimation({ container, renderer: 'svg', loop: true, autoplay: true, animationData });
      } catch {
        // Meanwhile the page says all it has to say.
        whenLineMayBeBetter(() => isShown && show(failures + 1), failures + 1);
      }
    };
    show();
    return () => {
      isShown = false;
      animation?.destroy();
    };
  }, [load]);
  return <View ref={box} aria-hidden style={{ width, height }} />;
}
LottiePlayer satisfies LottiePlayerView;
