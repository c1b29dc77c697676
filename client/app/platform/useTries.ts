import { useEffect, useRef, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { VideoSource } from './VideoPlayer.types';
import { whenLineMayBeBetter } from './whenLineMayBeBetter';

/**
 * For a view that a phone gives up for good when the line breaks. Gives a number that the view takes as its key, so that a
 * new one takes its place at the next try, and what to call at a failure.
 */
export function useTries(source?: ImageSourcePropType | VideoSource) {
  const [failures, setFailures] = useState(0);
  const stopWaiting = useRef(() => {});
  const { uri } = (source ?? {}) as { uri?: string };

  useEffect(() => () => stopWaiting.current(), [uri]);

  const tryLater = () => {
    stopWaiting.current();
    stopWaiting.current = whenLineMayBeBetter(() => setFailures(failures + 1), failures + 1, uri);
  };
  return [failures, tryLater] as const;
}
