import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getSizeParams } from './getSizeParams';

interface Props {
  /** Less where the screen hasn't as much. */
  height?: number;
  putContentCenter?: boolean;
  children: ReactNode;
}

const OUTLINES = 2;

/** Holds what stands under the main sign, so that the sign stays in its place whatever comes and goes there. */
export function UnderMainSign({ height = Number.POSITIVE_INFINITY, putContentCenter, children }: Props) {
  const left = getAvailableLearnContentHeight() - (getSizeParams().getHeightMainSign() ?? 0) - OUTLINES;
  return (
    <View
      style={{
        minHeight: Math.min(height, left),
        alignItems: 'center',
        justifyContent: putContentCenter ? 'center' : undefined,
      }}
    >
      {children}
    </View>
  );
}
