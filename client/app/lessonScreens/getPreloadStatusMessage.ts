/*
 * Sums up in one line where the media of a step stand. The step is first turned into sets of signs
 * and illustrations, these into a flat list with one status per medium, and the list into a text.
 * One shared status gives a short sentence, mixed ones give counts by kind and status.
 */
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { getSignsAndIllustrationsForThing } from '@/engine/getSignsAndIllustrationsForThing';
import type { LearnElement } from '@/engine/LearnElement';
import { isWebBuild } from '@/platform/os';
import type { AssetCategory } from '@/signs/AssetCategory';
import type { AssetOwner } from '@/signs/getAssetKey';
import { getIfAssetIsLoaded } from '@/signs/getIfAssetIsLoaded';
import { getPreloadedAssetFun } from '@/signs/getPreloadedAssetFun';

type Status = 'pre-loaded' | 'loaded' | 'non-loaded';

/**
 * This order and that of `kinds` set the order of the counts in the message.
 */
const statuses: Status[] = ['pre-loaded', 'loaded', 'non-loaded'];
const kinds: [name: string, category: AssetCategory][] = [
  ['JPG', 'SIGN-JPG-IMAGE'],
  ['MP4', 'SIGN-MP4-VIDEO'],
  ['illustration', 'LU-ILLUSTRATION-PNG-IMAGE'],
];

/** For developers, in a line: whether the media of a step are on the device. */
export function getPreloadStatusMessage(thing: LearnElement): string {
  const media = getMedia(thing);
  if (!media) return 'function failed';
  // JPG and MP4 both go through the same video ids, so one sign yields two entries.
  const found = kinds.flatMap(([kind, category]) =>
    [...(kind === 'illustration' ? media.lusForIllustrations : media.videoIdsForSigns)].map((owner) => ({
      kind,
      owner,
      status: getStatus(category, owner),
    })),
  );
  if (isDevMode) console.log(found);

  const [first] = found;
  // A step without media gives an empty text. Leaving here also keeps `every` from being true for
  // an empty list.
  if (!first) return '';
  if (found.every(({ status }) => status === first.status))
    return { 'pre-loaded': '✅ All pre-loaded', loaded: 'All loaded', 'non-loaded': '⚠️ None loaded' }[first.status];
  // Combinations with a count of 0 become empty strings and vanish in the join.
  const parts = kinds.flatMap(([kind]) =>
    statuses.map((status) => {
      const count = found.filter((medium) => medium.kind === kind && medium.status === status).length;
      return count ? `${status === 'non-loaded' ? '⚠️ ' : ''}${count} ${status} ${kind} ` : '';
    }),
  );
  return parts.join('');
}

function getMedia(thing: LearnElement) {
  try {
    return getSignsAndIllustrationsForThing(thing);
  } catch (error) {
    // The message is a mere aid, so a failure is reported and shown as 'function failed' instead
    // of breaking the caller.
    report('getSignsAndIllustrationsForThing', error);
    return undefined;
  }
}

/** Browsers keep their own store. */
function getStatus(category: AssetCategory, owner: AssetOwner): Status {
  if (isWebBuild) return 'non-loaded';
  // Pre-loaded is asked first, so a medium that is also loaded counts as pre-loaded.
  if (getPreloadedAssetFun(category, owner)) return 'pre-loaded';
  return getIfAssetIsLoaded(category, owner) ? 'loaded' : 'non-loaded';
}
