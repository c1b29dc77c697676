import { registry } from '@/core/registry';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { Task_Options } from './Task_Options';
import { TaskTypeDescriptor } from './TaskTypeDescriptor';
import { taskTypes } from './taskTypes';

// What others look up by type. All of it follows from `taskTypes`.

declare module '@/core/registry' {
  interface Registry {
    taskTypeDescriptors: typeof taskTypeDescriptors;
    taskClassesByType: typeof taskClassesByType;
    taskTypesWhetherHardToGuess: typeof taskTypesWhetherHardToGuess;
    taskTypeLogAbbreviations: typeof taskTypeLogAbbreviations;
  }
}

const names = Object.keys(taskTypes) as TaskTypeName[];

export const getTaskTypeNames = (): TaskTypeName[] => [...names];

/** One value for each type, in their order. */
export const byTaskType = <T>(getValue: (name: TaskTypeName) => T) =>
  Object.fromEntries(names.map((name) => [name, getValue(name)])) as Record<TaskTypeName, T>;

/** A type's part of the sum over all types; nothing where the type has no such frequency. */
function getShare(name: TaskTypeName, kind: 'overall' | 'signs' | 'sentences') {
  const sum = names.reduce((total, other) => total + (taskTypes[other].frequency[kind] ?? 0), 0);
  const frequency = taskTypes[name].frequency[kind];
  return frequency === undefined ? undefined : frequency / sum;
}

/** What a teacher's task is made of. */
export const taskClassesByType = byTaskType((name): TaskTypeDescriptor['objectClass'] => {
  const type = taskTypes[name];
  return 'objectClass' in type ? type.objectClass : Task_Options;
});

export const taskTypeDescriptors = byTaskType((name) => {
  const { header, generator, fillsScreen, hardToGuess, isAllowed } = taskTypes[name];
  return new TaskTypeDescriptor({
    header,
    objectClass: taskClassesByType[name],
    desiredFrequency: getShare(name, 'overall')!,
    desiredFrequencySignTasks: getShare(name, 'signs'),
    desiredFrequencySentenceTasks: getShare(name, 'sentences'),
    generator,
    plentyOfVerticalSpace: !fillsScreen,
    hardToGuess: !!hardToGuess,
    isAllowed,
  });
});

/** What lessons and quizzes may ask for. A sentence to be put into signs has a generator, too, but they leave it to teachers. */
export const generatorsByTaskType = {
  ...byTaskType((name) => taskTypes[name].generator),
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: undefined,
};

export const desiredFrequencyByTaskType = byTaskType((name) => taskTypeDescriptors[name].desiredFrequency);

/** What the recall score of a sign looks up by the type of a stored answer. */
export const taskTypesWhetherHardToGuess: Record<string, boolean> = byTaskType((name) => !!taskTypes[name].hardToGuess);

export const taskTypeLogAbbreviations: Record<string, string> = byTaskType((name) => taskTypes[name].abbreviation);

registry.taskTypeDescriptors = taskTypeDescriptors;
registry.taskClassesByType = taskClassesByType;
registry.taskTypesWhetherHardToGuess = taskTypesWhetherHardToGuess;
registry.taskTypeLogAbbreviations = taskTypeLogAbbreviations;
