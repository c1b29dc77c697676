/*
 * Finds a module's picture by building names from its two prefixes and a suffix for progress, then
 * looking them up in one table.
 */
import type { ImageSourcePropType } from 'react-native';
import { moduleIconTable } from '@/assets/drawn/moduleIconTable';
import { editionConfig } from '@/core/editionConfig';
import type { Module } from '@/course/Module';
import { perRun } from '@/course/resetCaches';

type Pictures = Record<string, ImageSourcePropType | (() => ImageSourcePropType)>;

/**
 * Pictures in `editionConfig` replace the built-in table as a whole; names they lack aren't looked
 * up there.
 */
const getPictures = perRun(() => (editionConfig.contentData?.moduleImages as Pictures | undefined) ?? moduleIconTable);

/** A module's icon: grey until something in it was learnt. `progress` is 0 to 1. */
export function getModuleIconSource(module: Module, progress: number) {
  if (module?.objectType !== 'Module') throw new Error('f7a48c1dd8');
  const pictures = getPictures();
  const suffix = progress === 0 ? '_default' : '_active';
  // The new prefix is tried first. `hi` with progress 0.1 looks for `hi_active`, and if neither
  // prefix has an entry the result is undefined.
  const name = [module.getIconFilenamePredixNew(), module.getIconFilenamePredix()]
    .map((prefix) => prefix + suffix)
    .find((candidate) => Object.hasOwn(pictures, candidate));
  return name === undefined ? undefined : pictures[name];
}
