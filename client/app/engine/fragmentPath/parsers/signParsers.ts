/*
 * Turns raw values from static task content into the parameters of five task types. Each parser
 * takes a value of unknown shape and the unit that the task is written for, throws on the first
 * thing that doesn't fit, and otherwise returns a plain object whose taskType says which task to
 * build. Apart from the matching task, they take the unit's own id as mainLu, the unit that the
 * task is about.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LuId, StaticTaskParams } from '@/curriculum/contentTypes';

/** Another unit: two signs and their two pictures. */
export function parseMatch(value: unknown, taskLu: LanguageUnit): StaticTaskParams {
  const lu1 = taskLu.getId();
  const lu2 = asText(value);
  if (lu1 === lu2) throw new Error(`68a3fd1e07, ${lu1}`);
  return { taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1, lu2 };
}

/** The unit whose sign is the wrong one. */
export function parsePickFrom2Signs(value: unknown, taskLu: LanguageUnit): StaticTaskParams {
  const mainLu = getMainLuId(taskLu);
  const wrong = asText(value);
  if (mainLu === wrong) throw new Error('mainLu and value must be different');
  // The right and the wrong sign are shuffled, so their places don't give the answer away.
  return { taskType: 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', mainLu, options: shuffleInPlace([mainLu, wrong]) };
}

/** The units of the wrong signs. */
export function parsePickFrom4Signs(value: unknown, taskLu: LanguageUnit): StaticTaskParams {
  const mainLu = getMainLuId(taskLu);
  if (!Array.isArray(value)) throw new Error('value must be an array');
  if (value.includes(mainLu)) throw new Error('mainLu should not be in value array');
  // The spread makes a new array, so shuffling in place leaves the order in the content itself
  // alone.
  const ids: LuId[] = shuffleInPlace([mainLu, ...value]);
  // Cuts the shuffled ids into rows of two. Even indexes start a row and odd ones add nothing, so
  // [a, b, c, d] becomes [[a, b], [c, d]]. With an odd number of ids the last row holds one.
  const optionRows = ids.flatMap((_, i) => (i % 2 ? [] : [ids.slice(i, i + 2)]));
  return { taskType: 'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS', mainLu, optionRows };
}

/** All units to choose from, in rows as they are shown. */
export function parseManyAlternatives(value: unknown, taskLu: LanguageUnit): StaticTaskParams {
  const mainLu = getMainLuId(taskLu);
  if (!Array.isArray(value)) throw new Error('manyAlternatives must be an array');
  if (!value.every(Array.isArray)) throw new Error('manyAlternatives must be an array of arrays');
  const optionRows: LuId[][] = value;
  // Rows stay as written, without a shuffle, so the right unit has to stand in one of them
  // already.
  if (!optionRows.flat().includes(mainLu)) {
    throw new Error('mainLu must be among the alternatives in manyAlternatives');
  }
  return { taskType: 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS', mainLu, optionRows };
}

/** The unit that the sign may or may not mean. */
export function parseYesOrNo(value: unknown, taskLu: LanguageUnit): StaticTaskParams {
  const mainLu = getMainLuId(taskLu);
  // Both units may be the same here, unlike in parsePickFrom2Signs: that is the case where the
  // answer is yes.
  const luOfText = getLU(asText(value));
  if (!luOfText) throw new Error(`Did not find luOfText ${value}`);
  return { taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu, luOfText: luOfText.getId() };
}

function getMainLuId({ id }: LanguageUnit): LuId {
  if (!id) throw new Error('mainLu could not be determined from taskLu');
  return id;
}

function asText(value: unknown): string {
  if (typeof value !== 'string') throw new Error('value must be a string');
  return value;
}
