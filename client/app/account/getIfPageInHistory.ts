/*
 * Looks a page's name up in gState.pageHistory; an empty name throws.
 */
import { gState } from '@/core/gState';

export function getIfPageInHistory(pageName: string): boolean {
  if (!pageName) throw new Error('2f3b7abcb6');
  return gState.pageHistory.includes(pageName);
}
