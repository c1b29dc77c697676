import type { ReactNode } from 'react';
import type { ImageSourcePropType, ImageStyle } from 'react-native';

export interface PictureProps {
  source?: ImageSourcePropType;
  style: ImageStyle;
}
/** Shows the whole picture, as big as its place allows. It says nothing to a screen reader. */
export type PictureView = (props: PictureProps) => ReactNode;
