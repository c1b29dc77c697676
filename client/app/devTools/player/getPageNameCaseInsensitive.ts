/*
 * Finds a page's registered spelling from text in other capitals, through a map built on first
 * use.
 */
import { pageSources } from '@/navigation/pageRegistry';

let namesByLowerCase: Map<string, string> | undefined;

export function getPageNameCaseInsensitive(text: string): string | undefined {
  namesByLowerCase ??= new Map([...pageSources.keys()].map((name) => [name.toLowerCase(), name]));
  return namesByLowerCase.get(text.toLowerCase());
}
