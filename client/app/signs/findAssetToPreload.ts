import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { settings } from '@/core/settings';
import { getCourseLessons } from '@/course/getCourseLessons';
import { getLU } from '@/course/getLU';
import { getNextLesson } from '@/course/getNextLesson';
import type { Lesson } from '@/course/Lesson';
// Lessons written by hand consist of tasks.
import '@/tasks/taskTypeDescriptors';
import type { AssetCategory } from './AssetCategory';
import type { AssetOwner } from './getAssetKey';

/** Stills come first: a sign without its still is an empty box. */
const categories = ['SIGN-JPG-IMAGE', 'LU-ILLUSTRATION-PNG-IMAGE', 'SIGN-MP4-VIDEO'] as const;
type Category = (typeof categories)[number];

export interface AssetToPreload {
  assetType: Category;
  owner: AssetOwner;
  /** How soon the learner will need it. */
  urgency: 'ACTIVE' | 'NEXT' | 'LATER';
}

type IsAbsent = (assetType: AssetCategory, owner: AssetOwner) => boolean;

/** The medium that the learner will need soonest and that isn't there yet. */
export function findAssetToPreload(isAbsent: IsAbsent): AssetToPreload | null {
  const active = gState.activeLesson;
  const next = getNextLesson(active);
  const lessons = new Set([
    active,
    next,
    next?.getNextLesson(),
    ...(gState.activeModule?.getLessons() ?? []),
    ...getCourseLessons(),
  ]);
  for (const lesson of lessons) {
    if (!lesson) continue;
    if (settings.clSignLoad) logToDevConsole(`Checking through lesson ${lesson.getId()}`);
    const urgency = lesson === active ? 'ACTIVE' : lesson === next ? 'NEXT' : 'LATER';
    const found = (urgency !== 'LATER' && findFirstThing(lesson, isAbsent)) || findInLesson(lesson, isAbsent);
    if (found) return { ...found, urgency };
  }
  return null;
}

type Found = Omit<AssetToPreload, 'urgency'> | undefined;

/** What the lesson starts with. */
function findFirstThing(lesson: Lesson, isAbsent: IsAbsent): Found {
  const extra = lesson.getVideoIdsExtraPreloads() ?? [];
  return (
    findInCategories(categories, (category) => getOwners(lesson, category, true), isAbsent) ??
    findInCategories(['SIGN-JPG-IMAGE', 'SIGN-MP4-VIDEO'], () => extra, isAbsent)
  );
}

/** A category of which all is there is noted, and not looked at again in this run. */
function findInLesson(lesson: Lesson, isAbsent: IsAbsent): Found {
  const finished = gState.lessonsWhereAssetLoadingIsFinished;
  const open = categories.filter((category) => !finished[category]?.[lesson.getId()]);
  for (const category of open) {
    const found = findInCategories([category], () => getOwners(lesson, category), isAbsent);
    if (found) return found;
    finished[category] = { ...finished[category], [lesson.getId()]: true };
  }
  return undefined;
}

function findInCategories(
  some: readonly Category[],
  getSome: (category: Category) => AssetOwner[],
  isAbsent: IsAbsent,
): Found {
  for (const assetType of some) {
    const owner = getSome(assetType).find((candidate) => isAbsent(assetType, candidate));
    if (owner) return { assetType, owner };
  }
  return undefined;
}

function getOwners(lesson: Lesson, category: Category, firstOnly?: boolean): AssetOwner[] {
  if (category !== 'LU-ILLUSTRATION-PNG-IMAGE') return [...lesson.getVideoIdsForSignsInLesson(firstOnly)];
  // Without a concept there is no picture; such units are shown as text.
  return [...lesson.getLUsForLuIllustrationsInLesson(firstOnly)].filter((unit) => getLU(unit)?.getConceptId());
}
