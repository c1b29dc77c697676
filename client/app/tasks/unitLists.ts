/*
 * Filters the course's units into lists by what they are or have. Lists with a fixed test go
 * through `unitsThat` and so `perRun`; those that depend on a digit count or a kind go through
 * `perKey`. Which images and videos are on the device can change while the app runs, so those two
 * lists are made anew once they are a second old.
 */
import { registry } from '@/core/registry';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getCourseLessons } from '@/course/getCourseLessons';
import { getIfLooksLikeFingerspelling } from '@/course/getIfLooksLikeFingerspelling';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { perRun } from '@/course/resetCaches';
import { isWebBuild } from '@/platform/os';
import { countChar } from '@/texts/countChar';
import { perKey } from './perKey';
import { getDigitCount, getKind, luIsLetter, luIsNumber, type UnitKind } from './unitKinds';

// Where wrong options come from: lists that don't depend on the right one. Pass copies to what sorts or shuffles.

export type Units = readonly LanguageUnit[];

const unitsThat = (test: (unit: LanguageUnit) => unknown) => perRun((): Units => getAllLUsArr().filter(test));

export const getAllWordLus = unitsThat((unit) => unit.getIfWord());
export const getAllSentenceLus = unitsThat((unit) => unit.getIfSentence());
export const getAllLusWithGlossButtons = unitsThat((unit) => unit.getGlossButtonTexts());
export const getLUsThatAreLetters = unitsThat(luIsLetter);
export const getLUsThatAreNumbers = unitsThat(luIsNumber);
export const getLUsThatLookLikeFingerspelling = unitsThat(getIfLooksLikeFingerspelling);
/**
 * `getHyphenCount` gets its value further down, so this test must not run while the module is
 * still loading.
 */
export const getLUsWith3OrMoreHyphens = unitsThat((unit) => getHyphenCount(unit) >= 3);
export const lusWithConceptId = unitsThat((unit) => unit.getConceptId());
export const lusWithCustomGloss = unitsThat((unit) => unit.getCustomGloss());
export const lusWithoutCustomGloss = unitsThat((unit) => !unit.getCustomGloss());
export const getLUsWithMissingVideo = unitsThat((unit) => unit.getIfVideoIsMissing());
export const getLusToAvoidAsAlternative = unitsThat((unit) => unit.getIfToAvoidAsTaskAlternative());
export const getSensitiveLus = unitsThat((unit) => unit.getIfSensitive());

export const getLUsWithDigitCount = perKey(
  (count: number): Units => getLUsThatAreNumbers().filter((unit) => getDigitCount(unit) === count),
);

/** Letters, numbers and all the rest don't go together. */
export const getLUsOfOtherKind = perKey(
  (kind: UnitKind): Units => getAllLUsArr().filter((unit) => getKind(unit) !== kind),
);

/**
 * The fallback matters, since `countChar` throws on anything but a string. "A-B-C-D" gives 3.
 */
export const getHyphenCount = (unit: LanguageUnit): number => countChar(unit.getTranslation() ?? '', '-');

/** The units whose signs some lesson shows. */
export const getLUsThatAreInSomeLesson = perRun(
  () => new Set(getCourseLessons().flatMap((lesson) => [...lesson.getLUs()])),
);

export const getLUsWithLoadedJPGs = (): Units => getUnitsOnDevice('SIGN-JPG-IMAGE');
export const getLUsWithLoadedMP4s = (): Units => getUnitsOnDevice('SIGN-MP4-VIDEO');

const KEPT_MS = 1000;
/**
 * One entry per category, so images and videos age independently.
 */
const getListsOnDevice = perRun(() => new Map<string, { ms: number; units: Units }>());

/** Making a lesson asks for them again and again within a moment. */
function getUnitsOnDevice(category: 'SIGN-JPG-IMAGE' | 'SIGN-MP4-VIDEO'): Units {
  const getIfAssetIsLoaded = registry.getIfAssetIsLoaded;
  // This empty list isn't kept, so a check that gets registered later counts from the next call
  // on.
  if (isWebBuild || !getIfAssetIsLoaded) return [];
  const kept = getListsOnDevice().get(category);
  // A list 999 ms old is returned as it is, one of 1000 ms is rebuilt. An asset loaded in between
  // can therefore be missing for up to a second.
  if (kept && Date.now() - kept.ms < KEPT_MS) return kept.units;
  const units = getAllLUsArr().filter((unit) => unit.getVideoId() && getIfAssetIsLoaded(category, unit));
  // The time is taken after filtering, so a slow pass doesn't use up the list's own second.
  getListsOnDevice().set(category, { ms: Date.now(), units });
  return units;
}
