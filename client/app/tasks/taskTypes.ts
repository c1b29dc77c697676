import { registry } from '@/core/registry';
import type { TaskTypeName } from '@/curriculum/contentTypes';

declare module '@/core/registry' {
  interface Registry {
    taskTypesWhetherHardToGuess: typeof taskTypesWhetherHardToGuess;
  }
}

/** With the task that puts the signs of a sentence in order inside a conversation, which is never generated. */
export type AnyTaskTypeName = TaskTypeName | 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE';

interface TaskTypeData {
  /** How often the type comes, against the others: overall, among tasks on single signs and among those on sentences. */
  frequency: number;
  signFrequency?: number;
  sentenceFrequency?: number;
  /** A right answer is hardly luck. */
  hardToGuess?: true;
  /** The screen has no vertical room to spare. */
  fillsScreen?: true;
}

/** Every type that lessons and quizzes can show, in the order in which everything goes through them. */
export const taskTypes: Record<TaskTypeName, TaskTypeData> = {
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: { frequency: 0 },
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: { frequency: 1, sentenceFrequency: 1.5 },
  FILL_IN_GLOSS_HOLE: { frequency: 3, sentenceFrequency: 3 },
  MATCH_SIGNS_WITH_IMAGES: { frequency: 1, signFrequency: 2 },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: { frequency: 1, signFrequency: 2 },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: { frequency: 0.2, signFrequency: 0.5 },
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: { frequency: 0 },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: { frequency: 0, fillsScreen: true },
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: { frequency: 1, signFrequency: 0.5 },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: { frequency: 1 },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: { frequency: 1, hardToGuess: true, fillsScreen: true },
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: { frequency: 1, hardToGuess: true, fillsScreen: true },
  SEE_TRANSLATION_ANSWER_YES_OR_NO: { frequency: 1, signFrequency: 1 },
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: { frequency: 1, signFrequency: 1 },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: { frequency: 1, signFrequency: 1 },
  SPELL_FROM_VIDEO: { frequency: 0, hardToGuess: true, fillsScreen: true },
};

const names = Object.keys(taskTypes) as TaskTypeName[];

export const getTaskTypeNames = (): TaskTypeName[] => [...names];

/** One value for each type, in their order. */
export const byTaskType = <T>(getValue: (name: TaskTypeName) => T) =>
  Object.fromEntries(names.map((name) => [name, getValue(name)])) as Record<TaskTypeName, T>;

/** A type's part of the sum over all types; nothing where the type has no such frequency. */
export function getShare(name: TaskTypeName, kind: 'frequency' | 'signFrequency' | 'sentenceFrequency') {
  const sum = names.reduce((total, other) => total + (taskTypes[other][kind] ?? 0), 0);
  const frequency = taskTypes[name][kind];
  return frequency === undefined ? undefined : frequency / sum;
}

export const desiredFrequencyByTaskType = byTaskType((name) => getShare(name, 'frequency') ?? 0);

/** What the recall score of a sign looks up by the type of a stored answer. */
export const taskTypesWhetherHardToGuess: Record<string, boolean> = byTaskType((name) => !!taskTypes[name].hardToGuess);
registry.taskTypesWhetherHardToGuess = taskTypesWhetherHardToGuess;
