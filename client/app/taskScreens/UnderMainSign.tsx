import type { ReactNode } from 'react';
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getHeightOfWords } from './getHeightOfWords';
import { getSizeParams } from './getSizeParams';

interface Props {
  /** Less where the screen hasn't as much, more where the words need it. */
  height?: number;
  putContentCenter?: boolean;
  children: ReactNode;
}

const OUTLINES = 2;

/** Holds what stands under the main sign, so that the sign stays in its place whatever comes and goes there. */
export function UnderMainSign({ height = Number.POSITIVE_INFINITY, putContentCenter, children }: Props) {
  const sizes = getSizeParams();
  const left = getAvailableLearnContentHeight() - (sizes.getHeightMainSign() ?? 0) - OUTLINES;
  const needed = getHeightOfWords(gState.activeTask!, sizes);
  return (
    <View
      style={{
        minHeight: Math.min(Math.max(height, needed), left),
        alignItems: 'center',
        justifyContent: putContentCenter ? 'center' : undefined,
      }}
    >
      {children}
    </View>
  );
}
