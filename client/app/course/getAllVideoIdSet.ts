import type { VideoId } from '@/curriculum/contentTypes';
import { getAllLUsArr } from './getAllLUsArr';
import { perRun } from './resetCaches';

/** Every video id that a unit owns, or has for a variant. */
export const getAllVideoIdSet = perRun(
  () => new Set<VideoId>(getAllLUsArr().flatMap((unit) => [...unit.getVideoIds(), ...(unit.getVariants() ?? [])])),
);
