import { registry } from '@/core/registry';
import { generatorsByTaskType } from './generatorsByTaskType';
import { generateSeeTextSentenceSpecifySignSequence } from './optionGenerators';
import { TaskTypeDescriptor } from './TaskTypeDescriptor';
import { taskClassesByType } from './taskClassesByType';
import { taskHeaders } from './taskHeaders';
import { taskTypeRules } from './taskTypeRules';
import { byTaskType, getShare, taskTypes } from './taskTypes';

declare module '@/core/registry' {
  interface Registry {
    taskTypeDescriptors: typeof taskTypeDescriptors;
  }
}

/** Every type of task by name, in the order in which lessons and quizzes go through them. */
export const taskTypeDescriptors = byTaskType(
  (name) =>
    new TaskTypeDescriptor({
      header: taskHeaders[name],
      objectClass: taskClassesByType[name],
      desiredFrequency: getShare(name, 'frequency') ?? 0,
      desiredFrequencySignTasks: getShare(name, 'signFrequency'),
      desiredFrequencySentenceTasks: getShare(name, 'sentenceFrequency'),
      generator: generatorsByTaskType[name],
      plentyOfVerticalSpace: !taskTypes[name].fillsScreen,
      hardToGuess: !!taskTypes[name].hardToGuess,
      isAllowed: taskTypeRules[name] ?? (() => false),
    }),
);
// Lessons may ask for one, though no quiz does.
taskTypeDescriptors.SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE.generator = generateSeeTextSentenceSpecifySignSequence;
registry.taskTypeDescriptors = taskTypeDescriptors;
