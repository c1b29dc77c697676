import { type CSSProperties, type SyntheticEvent, useLayoutEffect, useRef } from 'react';
import type { ImageErrorEvent } from 'react-native';
import { LONGEST_SILENCE_MS } from './longestSilence';
import { getOtherAddress } from './otherAddress';
import type { PictureProps, PictureView } from './Picture.types';
import { whenLineMayBeBetter } from './whenLineMayBeBetter';

type ImageEvent = SyntheticEvent<HTMLImageElement>;

/** The browser's own element: the toolkit's draws each picture twice, which a page full of them shows. */
export function Picture({ source, resizeMode = 'contain', onError, style }: PictureProps) {
  const image = useRef<HTMLImageElement>(null);
  const failures = useRef(0);
  const stopWaiting = useRef(() => {});
  const { uri } = (source ?? {}) as { uri?: string };
  const whole = { flexShrink: 0, objectFit: resizeMode, ...style } as CSSProperties;

  useLayoutEffect(() => {
    const element = image.current!;
    if (!element.complete) {
      awaited.add(element);
      watchLine();
    }
    return () => {
      awaited.delete(element);
      stopWaiting.current();
    };
  }, [uri]);

  /** The browser draws a torn page for what it couldn't load, and never asks again. */
  const handleError = (event: ImageEvent) => {
    const image = event.currentTarget;
    awaited.delete(image);
    image.style.visibility = 'hidden';
    const retry = () => {
      awaited.add(image);
      watchLine();
      askAgain(image);
    };
    stopWaiting.current = whenLineMayBeBetter(retry, ++failures.current, image.src);
    onError?.(event as unknown as ImageErrorEvent);
  };
  const handleLoad = (event: ImageEvent) => {
    failures.current = 0;
    event.currentTarget.style.removeProperty('visibility');
    awaited.delete(event.currentTarget);
    patienceMs = LONGEST_SILENCE_MS;
    watchLine();
  };

  return <img ref={image} src={uri} alt="" draggable={false} style={whole} onError={handleError} onLoad={handleLoad} />;
}
Picture satisfies PictureView;

/** The pictures on their way. While one after the other comes, the line is only slow. */
const awaited = new Set<HTMLImageElement>();
let silence: ReturnType<typeof setTimeout> | undefined;
/** For how long none may come. It grows until one does: a slow line may bring nothing but a single big picture all the time. */
let patienceMs = LONGEST_SILENCE_MS;

function watchLine(): void {
  clearTimeout(silence);
  if (!awaited.size) {
    patienceMs = LONGEST_SILENCE_MS;
    return;
  }
  silence = setTimeout(() => {
    patienceMs += LONGEST_SILENCE_MS / 2;
    for (const image of awaited) askAgain(image);
    watchLine();
  }, patienceMs);
}

const CANCELLED_MS = 100;

/** Without a source for a moment: only then Chromium ends the first request, and few may run at the same time. */
function askAgain(image: HTMLImageElement): void {
  if (!image.src) return;
  const address = getOtherAddress(image.src);
  image.removeAttribute('src');
  setTimeout(() => {
    // Unless it shows something else by now.
    if (!image.src) image.src = address;
  }, CANCELLED_MS);
}
