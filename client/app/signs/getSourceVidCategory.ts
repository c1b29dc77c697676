import { registry } from '@/core/registry';
import { getContentData } from '@/course/getContentData';
import { perRun } from '@/course/resetCaches';

declare module '@/core/registry' {
  interface Registry {
    getSourceVidCategory: typeof getSourceVidCategory;
  }
}

/** Recording to its group; the copy of the content at first use counts for the whole run. */
const getTable = perRun(() => getContentData().sourceVidCategories);
const found = perRun(() => new Map<string, string>());

/** The group of the recording that a video was cut from. Without the quiet flag every recording must have one. */
export function getSourceVidCategory(videoId: string, quiet?: boolean): string | undefined {
  if (!getTable()) return undefined;
  if (!videoId) throw new Error('bbc2ca631d');
  const known = found().get(videoId);
  if (known) return known;
  const sourceVid = videoId.split('[')[0]!;
  const category = getCategoryOfSourceVid(sourceVid);
  if (category) found().set(videoId, category);
  else if (!quiet) throw new Error(`!getSourceVidCategory(sourceVid) ${sourceVid}`);
  return category;
}
registry.getSourceVidCategory = getSourceVidCategory;

export function getCategoryOfSourceVid(sourceVidName: string): string | undefined {
  const table = getTable();
  return table && Object.hasOwn(table, sourceVidName) ? table[sourceVidName] : undefined;
}
