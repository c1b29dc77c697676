import { getCourse } from './getCourse';
import { getModuleProgress } from './getModuleProgress';

/** Its place among the available modules; nothing when every module has been started. */
export function getIndexOfFirstUnstartedModule(): number | undefined {
  const index = getCourse()
    .getModules()
    .findIndex((module) => getModuleProgress(module) === 0);
  return index < 0 ? undefined : index;
}
