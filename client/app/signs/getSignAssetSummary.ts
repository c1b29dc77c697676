/*
 * Builds one text from a sign's state: the playback summary first, then a section on the video and
 * one on the still, both looked up by the same video id. The caller passes describe a function
 * that words the heading around the verdict.
 */
import type { AssetCategory } from './AssetCategory';
import { getSummaryStr, getSummaryStrType2 } from './getSummaryStr';
import { gtAstDldStObj } from './gtAstDldStObj';
import type { SignState } from './SignState';

/** A sign's playback and what is known of its files, for reports. */
export function getSignAssetSummary(signState: SignState): string {
  const id = signState.getVideoId();
  const video = describe('SIGN-MP4-VIDEO', id, (verdict) => `\n\nSIGN-MP4-VIDEO ${id} ${verdict}\n`);
  const still = describe('SIGN-JPG-IMAGE', id, (verdict) => `\nSIGN-JPG-IMAGE ${id} (${verdict})\n`);
  return getSummaryStrType2(signState) + video + still;
}

function describe(assetType: AssetCategory, id: string, getTitle: (verdict: string) => string): string {
  const state = gtAstDldStObj(assetType, id);
  // A medium without a download state still gets a line, and getTitle is not called for it.
  if (!state) return `\n\nno download-state-obj ${id} ${assetType}`;
  const verdict = state.getIfAssumedValid() ? 'assumed downladed' : 'assumed NOT downladed';
  return getTitle(verdict) + getSummaryStr({ obj: state, truthyParamsOnly: true, dontShowObjInternals: true });
}
