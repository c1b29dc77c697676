import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { Page } from './Page';

export type PageClass = new (props: object) => Page;
/** Loads a page's code; its default export is the page. */
export type PageLoading = () => Promise<{ default: PageClass }>;
export type PagesByCategory = Record<string, Record<string, PageLoading>>;

declare module '@/core/registry' {
  interface Registry {
    getPageCategory: typeof getPageCategory;
    getPageSource: typeof getPageSource;
  }
}

/** Every page's loader by name, in the order of the list. Hooks may add to it. */
export const pageSources = new Map<string, PageLoading>();
const categories = new Map<string, string>();

/** Called once with the list of all pages. */
export function registerPages(pagesByCategory: PagesByCategory): void {
  for (const [category, pages] of Object.entries(pagesByCategory)) {
    for (const [name, load] of Object.entries(pages)) {
      if (!load) throw new Error(`${category} ${name} !innerObj`);
      pageSources.set(name, load);
      categories.set(name, category);
    }
  }
}

const findSource = (name: string): PageLoading | undefined =>
  pageSources.get(name) ?? [...pageSources].find(([other]) => other.toLowerCase() === String(name).toLowerCase())?.[1];

export const pageExists = (name: string): boolean => !!findSource(name);

/** Starts loading a page's code. */
export function getPageSource(name: string, quiet?: boolean): ReturnType<PageLoading> | undefined {
  const load = findSource(name);
  if (load) return load();
  if (quiet) return undefined;
  throw new Error(`Didn't find source for ${name}`);
}

export const getPageCategory = (name: string = gState.activePage): string | undefined => categories.get(name);

registry.getPageCategory = getPageCategory;
registry.getPageSource = getPageSource;
