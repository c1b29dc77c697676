import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { SizeParams } from './SizeParams';

/** The lengths of the step on screen, worked out now if nobody did yet. */
export function getSizeParams(): SizeParams {
  if (!gState.sizeParams) registry.calculateSizeParams?.();
  if (!gState.sizeParams) throw new Error('6fa6215ba7');
  return gState.sizeParams;
}

export const getLearnContentHeaderHeight = () => getSizeParams().getLearnContentHeader();
