import type { CSSProperties } from 'react';
import type { PictureProps, PictureView } from './Picture.types';

/** The browser's own element: the toolkit's draws each picture twice, which a page full of them shows. */
export function Picture({ source, style }: PictureProps) {
  const { uri } = (source ?? {}) as { uri?: string };
  const whole = { flexShrink: 0, objectFit: 'contain', ...style } as CSSProperties;
  return <img src={uri} alt="" draggable={false} style={whole} />;
}
Picture satisfies PictureView;
