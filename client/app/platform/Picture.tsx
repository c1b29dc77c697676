/*
 * Shows a native image that can be loaded anew. An error calls tryLater before the caller's own
 * handler, and a changed count, used as key, mounts a fresh image.
 */
import { Image } from 'react-native';
import type { PictureProps, PictureView } from './Picture.types';
import { useTries } from './useTries';

export function Picture({ onError, ...props }: PictureProps) {
  const [tries, tryLater] = useTries(props.source);
  const handleError: PictureProps['onError'] = (event) => {
    tryLater();
    onError?.(event);
  };
  return <Image key={tries} resizeMode="contain" {...props} onError={handleError} />;
}
Picture satisfies PictureView;
