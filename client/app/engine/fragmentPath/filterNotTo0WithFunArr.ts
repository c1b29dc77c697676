import { filterNotTo0 } from './filterNotTo0';
import type { FilterLog } from './LessonVarObj';

export type Filter<T> = [description: string, keep: (item: T) => boolean, warning?: string];

/** Wishes in order of their weight. They end where one would leave a single item, so that chance keeps a choice. */
export function filterNotTo0WithFunArr<T>(items: Iterable<T>, ...filters: Filter<T>[]) {
  let arr = [...items];
  const logArr: FilterLog<T> = [];
  for (const [Description, keep, warning] of filters) {
    const newArr = filterNotTo0(arr, keep, warning);
    if (newArr.length <= 1) break;
    logArr.push({ Description, newArr, removed: arr.filter((item) => !newArr.includes(item)) });
    arr = newArr;
  }
  return logArr.length ? { arr, logArr } : { arr };
}
