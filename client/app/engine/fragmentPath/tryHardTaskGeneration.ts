/*
 * Sees to it that a lesson ends with up to two hard tasks. Entries are walked from the last one
 * back until two have a hard task, be it one that they already carry or one generated here. If an
 * entry was passed over on the way, the found ones move to the end of the lesson. What fails is
 * noted in issueArr and doesn't stop the walk.
 */
import { reportLocal } from '@/core/reportLocal';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { generateTask } from '@/tasks/generateTask';
import { getTaskTypeDescriptor } from '@/tasks/getTaskTypeDescriptor';
import type { Task } from '@/tasks/Task';
import type { EntryObj, LessonVarObj } from './LessonVarObj';

const HARD_TASK_COUNT = 2;
export const hardTaskGenerationTypes: TaskTypeName[] = [
  'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE',
  'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS',
  'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS',
];

/** Where teachers wrote too few hard tasks, the last entries that can have one get one, and go to the end. */
export function tryHardTaskGeneration(varObj: LessonVarObj): void {
  const { entryArr, issueArr, lesson } = varObj;
  const found: EntryObj[] = [];
  let passedOver = false;
  // The copy is needed because reverse works in place and would turn the lesson itself around.
  for (const entry of [...entryArr].reverse()) {
    if (found.length === HARD_TASK_COUNT) break;
    if (entry.isInstruction || !entry.taskLu) {
      passedOver = true;
      continue;
    }
    entry.hardTask ??= generateHardTask(entry.taskLu);
    // Both places may ask for the same unit, for which there is one hard task.
    if (found.some((other) => other.hardTask?.getHash() === entry.hardTask?.getHash())) entry.hardTask = undefined;
    if (entry.hardTask) {
      // Putting each find in front undoes the backward walk, so found keeps the order of the
      // lesson.
      found.unshift(entry);
      continue;
    }
    passedOver = true;
    issueArr.push(`Hard-task-generation failed for "${entry.taskLu.getId()}"`);
  }
  // With nothing passed over, the found entries already are the last ones and nothing has to move.
  if (!passedOver) return;
  if (found.length < 2) issueArr.push(`!success1 ${lesson.getId()}`);
  if (!found.length) issueArr.push(`!success2 ${lesson.getId()}`);
  varObj.entryArr = [...entryArr.filter((entry) => !found.includes(entry)), ...found];
}

function generateHardTask(languageUnit: LanguageUnit): Task | undefined {
  // The order of the types is their rank: the first one that is allowed and yields a task wins,
  // and one that throws only hands over to the next.
  for (const taskType of hardTaskGenerationTypes) {
    if (!getTaskTypeDescriptor(taskType)?.isAllowed(languageUnit)) continue;
    try {
      const task = generateTask({ languageUnit, taskType });
      if (task) return task;
    } catch (error) {
      reportLocal(`No ${taskType} for ${languageUnit.getId()}`, error);
    }
  }
  return undefined;
}
