import { registry } from '@/core/registry';
import { getContentData } from '@/course/getContentData';
import type { SizingRecord } from '@/curriculum/contentTypes';
import { getSourceVidCategory } from './getSourceVidCategory';

/** By video id, then by the parameter's label. */
type SizingOverrides = Record<string, Record<string, unknown>>;

declare module '@/core/registry' {
  interface Registry {
    /** Set by hook code while the sizes of videos are being worked out. */
    sizingVideoId: SizingOverrides;
    sizingDefault: SizingOverrides;
  }
}

const shortKeys = { offTop: 'a', offBottom: 'b', width: 'c', leftSkew: 'd' } as const;

/** How a video is cut, in percent: the video's own number, else its category's, else the default. */
export function getSizingParam(name: keyof typeof shortKeys, videoId: string): number | undefined {
  if (!videoId) throw new Error('09831d5696');
  for (const overrides of [registry.sizingVideoId, registry.sizingDefault]) {
    const value = overrides && own(overrides, videoId)?.[`${name} (sizing-param)`];
    if (typeof value === 'number') return value;
  }
  const table: Record<string, SizingRecord> = getContentData().videoIdSizings ?? {};
  const category = getSourceVidCategory(videoId, true);
  const keys = [videoId, ...(category ? [category] : []), '(default)'];
  return keys.map((key) => own(table, key)?.[shortKeys[name]]).find((value) => value != null);
}

const own = <T>(table: Record<string, T>, key: string) => (Object.hasOwn(table, key) ? table[key] : undefined);
