import { gState } from '@/core/gState';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getIfLooksLikeFingerspelling } from '@/course/getIfLooksLikeFingerspelling';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getLUHs } from '@/records/getLUHs';
import { getFragmentAlternative } from './getFragmentAlternative';
import { getIfOutOfPlace } from './getIfOutOfPlace';
import { meansTheSame } from './meansTheSame';
import {
  getFirstVideoIdWithSourceVidCategory,
  getLUsInSameModule,
  getLuCollectionNeighbours,
  lusInSameLesson,
  lusNotMuchLonger,
} from './relatedUnits';
import { sortLusByWeightedLists, type WeightedList } from './sortLusByWeightedLists';
import { lusWithMatchingGroups } from './taskGroups';
import type { AnyTaskTypeName } from './taskTypes';
import { getDigitCount, getKind, luIsLetter, luIsNumber } from './unitKinds';
import {
  getHyphenCount,
  getLUsOfOtherKind,
  getLUsThatAreInSomeLesson,
  getLUsThatAreLetters,
  getLUsThatAreNumbers,
  getLUsThatLookLikeFingerspelling,
  getLUsWith3OrMoreHyphens,
  getLUsWithDigitCount,
  getLUsWithLoadedJPGs,
  getLUsWithLoadedMP4s,
  getLUsWithMissingVideo,
  getLusToAvoidAsAlternative,
  getSensitiveLus,
  lusWithConceptId,
  lusWithCustomGloss,
  lusWithoutCustomGloss,
} from './unitLists';

interface Request {
  taskType: AnyTaskTypeName;
  /** The right option. */
  lu: LanguageUnit;
  /** How many wrong ones are wanted. */
  n: number;
}

/** So many more are chosen first, from which those fall out that were seen beside the right one already. */
const SPARE_COUNT = 4;
const HISTORIES_FOR_KNOWN_ALTERNATIVES = 40;

/** Wrong options for a task, the best first: near the right one in meaning and form, and never right themselves. */
export function getAlternatives(request: Request): LanguageUnit[] {
  const { taskType, lu, n } = request;
  if (!lu) throw new Error('e70b2c94d8');
  if (!n) throw new Error('19d5f3ae60');
  if (!taskType) throw new Error('8cb147e2f9');
  const known = isAboutFragment(request) && getFragmentAlternative(lu);
  if (known) return [known];

  const chosen = choose(sortLusByWeightedLists(getWeightedLists(request)), request);
  if (chosen.length < n) {
    throw new Error(`Found only ${chosen.length} alternatives out of ${n} for ${taskType} ${lu.getId()}`);
  }
  return filterOutLessDesirableLUs(chosen, request);
}

/** In lessons with fragments, for a learner who knows enough signs to choose among. */
const isAboutFragment = ({ taskType, n }: Request): boolean =>
  n === 1 &&
  taskType === 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS' &&
  !!gState.activeLesson?.getFragmentsByLuId() &&
  getLUHs().length > HISTORIES_FOR_KNOWN_ALTERNATIVES;

function getWeightedLists({ taskType, lu }: Request): WeightedList[] {
  const { activeLesson, activeRepSession } = gState;
  const chance = (most: number) => most * Math.random();
  const lusOfModule = getLUsInSameModule(lu);
  const lists: WeightedList[] = [
    [getAllLUsArr(), 1],
    [getFirstVideoIdWithSourceVidCategory(lu), 16],
    [activeRepSession?.getCollection()?.getLuArr(), 8],
    [getLUsWithLoadedJPGs(), 20],
    [getLUsWithLoadedMP4s(), 20],
    // A sign that no lesson teaches has its theme from the collections.
    [getLuCollectionNeighbours(lu), chance(2) + (lusOfModule ? 0 : 4)],
    [getLUsThatAreInSomeLesson(), chance(2)],
    [lusNotMuchLonger(lu), 1.5],
    [lu.getCustomGloss() ? lusWithCustomGloss() : lusWithoutCustomGloss(), 3],
    [lusOfModule, activeLesson ? 4 : chance(3)],
    [getLUsWithMissingVideo(), -99],
    [getLUsThatLookLikeFingerspelling(), getIfLooksLikeFingerspelling(lu) ? 15 : -15],
    [getLUsOfOtherKind(getKind(lu)), -15],
  ];
  if (luIsLetter(lu)) lists.push([getLUsThatAreLetters(), chance(8)]);
  else if (luIsNumber(lu)) {
    lists.push([getLUsThatAreNumbers(), chance(4)], [getLUsWithDigitCount(getDigitCount(lu)), chance(4)]);
  }
  if (getHyphenCount(lu) < 3) lists.push([getLUsWith3OrMoreHyphens(), -3]);
  if (!activeLesson) lists.push([lusInSameLesson(lu), chance(5)]);
  if (isImageTaskType(taskType)) {
    if (lu.getConceptId()) lists.push([lusWithConceptId(), 1]);
    lists.push([lusWithMatchingGroups(lu, taskType), 25 + chance(1)]);
  }
  return lists;
}

export const isImageTaskType = (taskType: AnyTaskTypeName): boolean =>
  taskType === 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS' || taskType === 'MATCH_SIGNS_WITH_IMAGES';

/** Words stand beside words. No two of the options mean the same. */
function choose(ranked: LanguageUnit[], { lu, n }: Request): LanguageUnit[] {
  const toAvoid = determineSpecificLusToAvoid();
  const chosen: LanguageUnit[] = [];
  for (const unit of ranked) {
    if (chosen.length === n + SPARE_COUNT) break;
    if (toAvoid.has(unit) || unit.getIfWord() !== lu.getIfWord()) continue;
    if (![lu, ...chosen].some((other) => meansTheSame(other, unit))) chosen.push(unit);
  }
  return chosen;
}

const determineSpecificLusToAvoid = (): Set<LanguageUnit> =>
  new Set([
    ...getLusToAvoidAsAlternative(),
    ...getSensitiveLus().filter(getIfOutOfPlace),
    ...gState.LUsRepeatedDuringSession.slice(-1),
  ]);

/** Drops what the learner saw beside the right option in this session, the latest first, while enough are left. */
function filterOutLessDesirableLUs(chosen: LanguageUnit[], { lu, n }: Request): LanguageUnit[] {
  const left = new Set(chosen);
  const tasks = gState.tasksRespondedToInSession;
  for (let i = tasks.length - 1; i >= 0 && left.size > n; i--) {
    const pair = [tasks[i]!.getMainLu(), tasks[i]!.getSecondaryLu()];
    const partner = pair.includes(lu) ? pair.find((unit) => unit !== lu) : undefined;
    if (partner) left.delete(partner);
  }
  return [...left].slice(0, n);
}
