/*
 * Collects which videos and illustrations were used, once for the whole run and once each by
 * lesson and module. Both exported functions pass their value and their own three collections to
 * the same helper, which reads the active lesson and module from gState at that moment.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LessonId, ModuleId, VideoId } from '@/curriculum/contentTypes';

declare module '@/core/registry' {
  /** What was shown in this run, for developers. */
  interface Registry {
    videoIdSet: Set<VideoId>;
    videoIdSetByLessonId: Map<LessonId, Set<VideoId>>;
    videoIdSetByModuleId: Map<ModuleId, Set<VideoId>>;
    luIllustrationSet: Set<LanguageUnit>;
    luIllustrationSetByLessonId: Map<LessonId, Set<LanguageUnit>>;
    luIllustrationSetByModuleId: Map<ModuleId, Set<LanguageUnit>>;
  }
}

/**
 * The registry and these constants hold the same objects, so additions show up in the registry at
 * once. Putting a new set or map into the registry would cut that tie.
 */
const videoIdSet = (registry.videoIdSet = new Set());
const videoIdSetByLessonId = (registry.videoIdSetByLessonId = new Map());
const videoIdSetByModuleId = (registry.videoIdSetByModuleId = new Map());
const luIllustrationSet = (registry.luIllustrationSet = new Set());
const luIllustrationSetByLessonId = (registry.luIllustrationSetByLessonId = new Map());
const luIllustrationSetByModuleId = (registry.luIllustrationSetByModuleId = new Map());

export const registerUsedVideoId = (videoId?: VideoId): void =>
  register(videoId, videoIdSet, videoIdSetByLessonId, videoIdSetByModuleId);

export const registerUsedLuIllustration = (unit?: LanguageUnit): void =>
  register(unit, luIllustrationSet, luIllustrationSetByLessonId, luIllustrationSetByModuleId);

function register<T>(value: T | undefined, all: Set<T>, byLesson: Map<string, Set<T>>, byModule: Map<string, Set<T>>) {
  // Callers may pass undefined; it isn't recorded.
  if (!value) return;
  all.add(value);
  // Outside a lesson or module the id is undefined, and only the set for the whole run grows.
  addTo(byLesson, gState.activeLesson?.getId(), value);
  addTo(byModule, gState.activeModule?.getId(), value);
}

function addTo<T>(sets: Map<string, Set<T>>, id: string | undefined, value: T): void {
  // Set.add returns the set itself, so a new set and a known one are stored by the same
  // expression. Adding a value again changes nothing.
  if (id) sets.set(id, (sets.get(id) ?? new Set()).add(value));
}
