/*
 * Maps video ids to units and looks them up, as written first and then with brackets decoded. The
 * map is built from all units on first use, and their order settles who gets a shared video.
 * Function and map are both offered on the registry.
 */
import { registry } from '@/core/registry';
import type { VideoId } from '@/curriculum/contentTypes';
import { getAllLUsArr } from './getAllLUsArr';
import type { LanguageUnit } from './LanguageUnit';
import { perRun } from './resetCaches';
import { toArray } from './toArray';

declare module '@/core/registry' {
  interface Registry {
    getLUFromVideoId: typeof getLUFromVideoId;
    lusByVideoId: Map<VideoId, LanguageUnit>;
  }
}

const lusByVideoId = perRun(() => {
  const units = new Map<VideoId, LanguageUnit>();
  for (const unit of getAllLUsArr()) {
    // Overwrites without asking, so the last owner of a video wins, even over an earlier unit that
    // listed it as a variant or as missing.
    for (const videoId of unit.getVideoIds()) units.set(videoId, unit);
    const others = [...(unit.getVariants() ?? []), ...(toArray(unit.getMissingVideos()) ?? [])];
    for (const videoId of others) if (!units.has(videoId)) units.set(videoId, unit);
  }
  return units;
});
// A getter, so the map isn't built when this module loads and each reader gets the current one.
Object.defineProperty(registry, 'lusByVideoId', { get: lusByVideoId, enumerable: true, configurable: true });

/** The unit that owns a video; its id may come with encoded brackets, as links have it. */
export function getLUFromVideoId(videoId: VideoId): LanguageUnit | undefined {
  if (!videoId) throw new Error('7biepJk');
  return lusByVideoId().get(videoId) ?? lusByVideoId().get(videoId.replaceAll('%5B', '[').replaceAll('%5D', ']'));
}
registry.getLUFromVideoId = getLUFromVideoId;
