/*
 * Ties each name that can be written for a unit to a reader that checks the value. A reader either
 * returns task params for its caller, or returns undefined and leaves its result in the shared
 * varObj, as those for instructOption and replacementTask do. The names of the task types are
 * added last, so one that equals an earlier name would take its place in the map.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { leaveOutUnreadable } from '@/course/leaveOutUnreadable';
import type { OneOrList, StaticTaskParams, TaskTypeName } from '@/curriculum/contentTypes';
import { getTaskTypeNames } from '@/tasks/taskTypeDescriptors';
import { generateShuffledTask } from './generateShuffledTask';
import type { LessonVarObj } from './LessonVarObj';
import { parseGlossHole } from './parsers/parseGlossHole';
import { parseSignSequence } from './parsers/parseSignSequence';
import { parseSpell } from './parsers/parseSpell';
import { parseTaskParams } from './parsers/parseTaskParams';
import { parseTextOptions } from './parsers/parseTextOptions';
import {
  parseManyAlternatives,
  parseMatch,
  parsePickFrom2Signs,
  parsePickFrom4Signs,
  parseYesOrNo,
} from './parsers/signParsers';

export interface HandwrittenKind {
  /** Tasks of the lesson, if the value makes any. */
  read(value: unknown, taskLu: LanguageUnit, varObj: LessonVarObj): OneOrList<StaticTaskParams> | undefined;
  /** A list holds several values. */
  isPerItem?: true;
}

/** What teachers can write for a unit of a lesson. */
export const handwrittenKinds = new Map<string, HandwrittenKind>([
  ['glossHole', { read: (value, taskLu) => parseGlossHole(value, taskLu), isPerItem: true }],
  ['signSequence', { read: readSignSequence }],
  ['spell', { read: parseSpell, isPerItem: true }],
  ['match', { read: parseMatch, isPerItem: true }],
  ['pickFrom2Signs', { read: parsePickFrom2Signs, isPerItem: true }],
  ['pickFrom4Signs', { read: parsePickFrom4Signs }],
  ['manyAlternatives', { read: parseManyAlternatives }],
  ['yesOrNo', { read: parseYesOrNo, isPerItem: true }],
  ['textOption', { read: parseTextOptions }],
  ['textOptions', { read: parseTextOptions }],
  ['instructOption', { read: keepInstructOption, isPerItem: true }],
  ['instructOptions', { read: keepInstructOption, isPerItem: true }],
  ['replacementTask', { read: keepReplacementTask }],
  // These have a step of their own.
  ['infoScreen', { read: () => undefined }],
  ['infoScreens', { read: () => undefined }],
  ...getTaskTypeNames().map((taskType): [string, HandwrittenKind] => [
    taskType,
    { read: (value, taskLu) => parseTaskParams(value, taskLu, taskType), isPerItem: true },
  ]),
]);

/**
 * A unit whose signs don't cover its gloss is noted as an issue and makes no task, rather than
 * throwing, so parseSignSequence is reached only by units in that set.
 */
function readSignSequence(value: unknown, taskLu: LanguageUnit, varObj: LessonVarObj) {
  if (varObj.lusWith_glossLUsCoverTheGloss.has(taskLu)) return parseSignSequence(value, taskLu, varObj);
  varObj.issueArr.push(`"${taskLu.id}" not in lusWith_glossLUsCoverTheGloss, but signSequence-task was handcrafted`);
  return undefined;
}

/**
 * Collects wrong answers under the unit's id and makes no task. An empty value, one that isn't
 * text, or one that would count as correct throws before anything is stored.
 */
function keepInstructOption(value: unknown, taskLu: LanguageUnit, { customInstructOptions }: LessonVarObj): undefined {
  if (!value || typeof value !== 'string') throw new Error('8e05b7c2fd');
  if (taskLu.isDeemedCorrect(value)) throw new Error(`"${value}" isn't wrong`);
  const id = taskLu.getId();
  // The list is extended, not replaced, because the reader runs once per item: "a" and then "b"
  // leave ["a", "b"].
  customInstructOptions.set(id, [...(customInstructOptions.get(id) ?? []), value]);
}

/** Of several the last one counts. */
function keepReplacementTask(value: unknown, taskLu: LanguageUnit, varObj: LessonVarObj): undefined {
  const { lesson, luId_replacementTask_nonHard } = varObj;
  // A missing value counts as an empty object, so the loop doesn't run and no replacement is set.
  for (const [taskType, item] of Object.entries(value ?? {})) {
    // Each task type is wrapped on its own, so one that throws leaves the others standing. The map
    // is set last, after parsing and generating, so a failure keeps the replacement stored before
    // it.
    leaveOutUnreadable(lesson, `replacementTask ${taskType}, ${taskLu.id}`, () => {
      const params = parseTaskParams(item, taskLu, taskType as TaskTypeName);
      luId_replacementTask_nonHard.set(taskLu.getId(), generateShuffledTask(params, lesson));
    });
  }
}
