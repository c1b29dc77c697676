/*
 * Looks back through the page history, taking its last entry as the current page.
 */
import { gState } from '@/core/gState';

function getPageBefore(steps: number, problem: string): string | null {
  if (!Array.isArray(gState.pageHistory)) throw new Error(problem);
  // One step back reads at(-2); a history that is too short gives null.
  return gState.pageHistory.at(-1 - steps) ?? null;
}

export const getPreviousPage = (): string | null => getPageBefore(1, '5a03995053');
export const getSecondPreviousPage = (): string | null => getPageBefore(2, 'c2fb442229');
