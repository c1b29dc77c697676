import { gState } from './gState';

/** The page among the given ones that was visited last. */
export function getMostRecentOfPages(...names: string[]): string | null {
  if (!names[0] || !names[1]) throw new Error('c8a54b2f80');
  return gState.pageHistory.findLast((page) => page && names.includes(page)) ?? null;
}
