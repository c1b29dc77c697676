/*
 * Picks the type of the next quiz task for a unit. It gathers how often and how long ago types
 * were answered, in this session and for this unit, drops unwanted and recent types, and takes the
 * first of the rest by priority, or a weighted random one if the session has no answers yet. The
 * steps share one Choice object, which they change as they go.
 */
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { getLUH } from '@/records/getLUH';
import { getIfTranslationCanBeWritten } from './generateAlternativeRows';
import { getTaskTypeDescriptor } from './getTaskTypeDescriptor';
import { pickRandom } from './pickRandom';
import { byTaskType, desiredFrequencyByTaskType, getTaskTypeNames } from './taskTypeDescriptors';
import type { AnyTaskTypeName } from './taskTypes';

type ByType<T> = { [T_ in TaskTypeName]?: T };

/** What the choice rests on, for the hook. */
interface Choice {
  languageUnit: LanguageUnit;
  typesLeftArr: TaskTypeName[];
  typesLeftObj: ByType<boolean>;
  numberOfUsesInSessionObj: ByType<number>;
  numberOfUsesInLuhObj: ByType<number>;
  desiredFrequencyObj: Record<TaskTypeName, number>;
  frequencySoFarObj: ByType<number>;
  fractionOfDesiredFrequencyObj: ByType<number>;
  /** 1 for the type answered last. */
  timesSinceShownInSessionObj: ByType<number>;
  timesSinceShownInLuhObj: ByType<number>;
}

const FALLBACK = 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS';

/** The type of the next quiz task about a unit: a fitting one that didn't come lately and comes about as often as it should. */
export function chooseTaskType(languageUnit: LanguageUnit, typeToAvoid?: AnyTaskTypeName): TaskTypeName {
  // Stands outside the try: a missing unit is thrown to the caller, while later errors are
  // reported and answered with FALLBACK.
  if (!languageUnit) throw new Error('a96d30e5f2');
  try {
    const varObj = getStartingPoint(languageUnit);
    filterTypes(varObj, typeToAvoid);
    const taskType = whichOneToShow(varObj);
    doEval('chooseTaskType: overwrite', { varObj, taskType });
    return taskType;
  } catch (error) {
    report('chooseTaskType', error);
    return FALLBACK;
  }
}

function getStartingPoint(languageUnit: LanguageUnit): Choice {
  const typesLeftArr = getTaskTypeNames().filter(
    (name) => getTaskTypeDescriptor(name)?.getifAllowed(languageUnit) && !languageUnit.getIfToAvoid(name),
  );
  const forTypes = <T>(getValue: (name: TaskTypeName) => T): ByType<T> =>
    Object.fromEntries(typesLeftArr.map((name) => [name, getValue(name)]));
  const inSession = gState.tasksRespondedToInSession.map((task): string => task.getTaskType());
  const forUnit =
    getLUH(languageUnit)
      ?.getTaskResponses()
      .map((response) => response.getTaskType()) ?? [];

  // Without answers the object stays empty, which avoids 0 / 0; the fractions below are then
  // undefined.
  const frequencySoFarObj = inSession.length ? forTypes((name) => countOf(name, inSession) / inSession.length) : {};
  return {
    languageUnit,
    typesLeftArr,
    typesLeftObj: forTypes(() => true),
    numberOfUsesInSessionObj: forTypes((name) => countOf(name, inSession)),
    numberOfUsesInLuhObj: forTypes((name) => countOf(name, forUnit)),
    desiredFrequencyObj: desiredFrequencyByTaskType,
    frequencySoFarObj,
    fractionOfDesiredFrequencyObj: byTaskType((name) => {
      const frequency = frequencySoFarObj[name];
      // 1 means just as often as desired; a share of 0.2 where 0.1 is desired gives 2.
      return frequency === undefined ? undefined : frequency / desiredFrequencyByTaskType[name];
    }),
    timesSinceShownInSessionObj: getDistances(inSession),
    timesSinceShownInLuhObj: getDistances(forUnit),
  };
}

const countOf = (name: string, names: string[]) => names.filter((other) => other === name).length;

/**
 * A later entry overwrites an earlier one, so the last time counts: A, B, A gives 1 for A and 2
 * for B. A type that never came has no entry, which typeWithHighestPriority() reads as new.
 */
const getDistances = (names: string[]): ByType<number> =>
  Object.fromEntries(names.map((name, i) => [name, names.length - i]));

/** Each filter leaves at least one type. */
function filterTypes(choice: Choice, typeToAvoid: AnyTaskTypeName | undefined): void {
  const filterOut = (name: string | undefined) => {
    const left = choice.typesLeftArr.filter((candidate) => candidate !== name);
    // A name that is the sole one left stays, and undefined removes nothing.
    if (!left.length) return;
    for (const dropped of choice.typesLeftArr) choice.typesLeftObj[dropped] = left.includes(dropped);
    choice.typesLeftArr = left;
  };
  const answered = gState.tasksRespondedToInSession;
  // Allowed, but never made here, it would stay unused and so win every time.
  if (!getIfTranslationCanBeWritten()) filterOut('SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS');
  // The order matters when few types are left: with A and B, avoiding A leaves B, which then stays
  // even if it was answered last.
  filterOut(typeToAvoid);
  if (answered.length >= 2) filterOut(answered.at(-1)!.getTaskType());
  if (answered.length >= 3) filterOut(answered.at(-2)!.getTaskType());
}

function whichOneToShow(choice: Choice): TaskTypeName {
  const { typesLeftArr } = choice;
  try {
    if (!typesLeftArr.length) throw new Error(`No type of task for ${choice.languageUnit.getId()}`);
    if (!gState.tasksRespondedToInSession.length) return pickRandomTypeBasedOnDesiredFrequency(typesLeftArr);
    return typesLeftArr.sort((a, b) => typeWithHighestPriority(a, b, choice))[0]!;
  } catch (error) {
    report('chooseTaskType, whichOneToShow', error);
    // The list is empty if no type fits the unit; after another error the choice is among the
    // types that were left.
    if (!typesLeftArr.length) typesLeftArr.push('SEE_TRANSLATION_ANSWER_YES_OR_NO', FALLBACK);
    return pickRandom(typesLeftArr);
  }
}

function pickRandomTypeBasedOnDesiredFrequency(names: TaskTypeName[]): TaskTypeName {
  const sum = names.reduce((total, name) => total + desiredFrequencyByTaskType[name], 0);
  // With weights 1 and 3 the sum is 4: a draw below 1 takes the first name, any other the second.
  let rest = Math.random() * sum;
  for (const name of names) {
    rest -= desiredFrequencyByTaskType[name];
    if (rest < 0) return name;
  }
  // Reached if rounding leaves a rest of 0 or if all weights are 0.
  return names.at(-1)!;
}

/** Below 0 where the first type wins. New types come first, then those that are behind their frequency. */
function typeWithHighestPriority(a: TaskTypeName, b: TaskTypeName, choice: Choice): number {
  const { timesSinceShownInSessionObj, timesSinceShownInLuhObj, fractionOfDesiredFrequencyObj } = choice;
  const [sinceA, sinceB] = [timesSinceShownInSessionObj[a], timesSinceShownInSessionObj[b]];
  const [unitA, unitB] = [timesSinceShownInLuhObj[a], timesSinceShownInLuhObj[b]];
  if (!sinceA !== !sinceB) return sinceA ? 1 : -1;
  if (!unitA !== !unitB) return unitA ? 1 : -1;
  // Both are new to the session here. The one longer ago for this unit goes first; if both are new
  // to the unit too, 0 keeps their order.
  if (!sinceA || !sinceB) return (unitB ?? 0) - (unitA ?? 0);

  const [ratioA, ratioB] = [fractionOfDesiredFrequencyObj[a]!, fractionOfDesiredFrequencyObj[b]!];
  const isBalanced = ratioA / ratioB > 0.5 && ratioA / ratioB < 2;
  if (isBalanced) return sinceA - sinceB;
  const [older, newer] = sinceA > sinceB ? [a, b] : [b, a];
  const olderWins = desiredFrequencyByTaskType[older] <= desiredFrequencyByTaskType[newer];
  if (olderWins) return older === a ? -1 : 1;
  // Left for the case that the type shown longer ago is also the one desired more often: the one
  // further behind its frequency goes first.
  return ratioA - ratioB;
}
