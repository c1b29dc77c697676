import { type CSSProperties, type SyntheticEvent, useRef } from 'react';
import type { ImageErrorEvent } from 'react-native';
import type { PictureProps, PictureView } from './Picture.types';
import { whenLineMayBeBetter } from './whenLineMayBeBetter';

type ImageEvent = SyntheticEvent<HTMLImageElement>;

/** The browser's own element: the toolkit's draws each picture twice, which a page full of them shows. */
export function Picture({ source, resizeMode = 'contain', onError, style }: PictureProps) {
  const failures = useRef(0);
  const { uri } = (source ?? {}) as { uri?: string };
  const whole = { flexShrink: 0, objectFit: resizeMode, ...style } as CSSProperties;

  /** The browser draws a torn page for what it couldn't load, and never asks again. */
  const handleError = (event: ImageEvent) => {
    const image = event.currentTarget;
    image.style.visibility = 'hidden';
    const load = () => {
      if (image.isConnected) image.setAttribute('src', image.src);
    };
    whenLineMayBeBetter(load, ++failures.current);
    onError?.(event as unknown as ImageErrorEvent);
  };
  const handleLoad = (event: ImageEvent) => {
    failures.current = 0;
    event.currentTarget.style.removeProperty('visibility');
  };

  return <img src={uri} alt="" draggable={false} style={whole} onError={handleError} onLoad={handleLoad} />;
}
Picture satisfies PictureView;
