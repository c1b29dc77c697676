import type { VideoSource } from 'expo-video';
import type { ImageSourcePropType } from 'react-native';

/** Gives the packaged picture; nothing is loaded until it is called. */
export type PictureLoader = () => ImageSourcePropType;
export type VideoLoader = () => VideoSource;

/** An animation document in the Lottie format. */
export interface LottieDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  ddd?: number;
  assets: unknown[];
  layers: unknown[];
}

/** Width and height count only by their ratio. */
interface Asset<Source> {
  w: number;
  h: number;
  s: () => Source;
}

export type ScreenAsset = Asset<ImageSourcePropType>;
export type AnimationAsset = Asset<Promise<{ default: LottieDocument }>>;
