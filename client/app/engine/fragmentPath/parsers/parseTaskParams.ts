import { copyPlain } from '@/course/copyPlain';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { StaticTaskParams, TaskTypeName } from '@/curriculum/contentTypes';

/** A whole task. Its type and the unit it asks for may be left to the place where it is written. */
export function parseTaskParams(value: unknown, taskLu: LanguageUnit, taskType: TaskTypeName): StaticTaskParams {
  if (!value || typeof value !== 'object') throw new Error(`a2c7f9053b, ${taskType}`);
  const params: Partial<StaticTaskParams> = copyPlain(value);
  const mainLu = params.mainLu || params.lu1 ? {} : { mainLu: taskLu.getId() };
  return { ...params, ...mainLu, taskType: params.taskType || taskType };
}
