import type { ReactNode } from 'react';
import type { ImageProps, ImageSourcePropType, ImageStyle } from 'react-native';

export interface PictureProps {
  source?: ImageSourcePropType;
  /** The whole picture, as big as its place allows, unless this says otherwise. */
  resizeMode?: 'contain' | 'cover';
  onError?: ImageProps['onError'];
  style: ImageStyle;
}
/** Shows a picture. It says nothing to a screen reader. */
export type PictureView = (props: PictureProps) => ReactNode;
