import { Image } from 'react-native';
import type { PictureProps, PictureView } from './Picture.types';

export const Picture = (props: PictureProps) => <Image resizeMode="contain" {...props} />;
Picture satisfies PictureView;
