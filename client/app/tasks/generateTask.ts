import { isDevMode } from '@/core/isDevMode';
import { settings } from '@/core/settings';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { isWebBuild } from '@/platform/os';
import type { Task } from './Task';
import { generatorsByTaskType } from './taskTypeDescriptors';

interface Request {
  languageUnit: LanguageUnit;
  taskType: TaskTypeName;
}

/** A new task of a type about a unit. One that can't be made becomes a choice of two signs; false: there is no such maker. */
export function generateTask(request: Request): Task | false {
  if (isDevMode && !settings.goThroughEasyMode) return generateActualTask(request);
  try {
    return generateActualTask(request);
  } catch (error) {
    if (isDevMode) console.log(request, error);
    return generateActualTask({ ...request, taskType: 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS' });
  }
}

function generateActualTask(request: Request): Task | false {
  const { languageUnit, taskType } = isDevMode ? withDeveloperChoice(request) : request;
  if (languageUnit?.objectType !== 'LanguageUnit') throw new Error('f7a1d8026c');
  if (!taskType || typeof taskType !== 'string') {
    console.log(request);
    throw new Error(`2e5c9b70fd, ${languageUnit.getId()}, ${taskType}`);
  }
  const generator = Object.hasOwn(generatorsByTaskType, taskType) && generatorsByTaskType[taskType];
  if (generator) return generator(languageUnit);
  if (isWebBuild) throw new Error(`84a67a69dd, ${taskType}`);
  return false;
}

/** Settings can force a type or a unit. */
function withDeveloperChoice({ languageUnit, taskType }: Request): Request {
  const unit = settings.lu && getLU(settings.lu);
  return { languageUnit: unit || languageUnit, taskType: (settings.taskType as TaskTypeName | null) || taskType };
}
