import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { registry } from '@/core/registry';
import type { Page } from './Page';

export type PageClass = new (props: object) => Page;
/** Loads a page's code; its default export is the page. */
export type PageLoading = () => Promise<{ default: PageClass }>;
export type PagesByCategory = Record<string, Record<string, PageLoading>>;

// biome-ignore lint/suspicious/noEmptyInterface: filled by the list of pages, from where it stands
export interface PageList {}

type NamesIn<Categories> = { [Category in keyof Categories]: keyof Categories[Category] }[keyof Categories];

/** A page that is in the list. */
export type PageName = NamesIn<PageList['pagesByCategory']>;

declare module '@/core/registry' {
  interface Registry {
    getPageCategory: typeof getPageCategory;
    getPageSource: typeof getPageSource;
  }
}

/** Every page's loader by name, in the order of the list. Hook code adds and replaces some, as in any record. */
export const pageSources: Record<string, PageLoading> = Object.create(null);
const categories = new Map<string, string>();

/** Called once with the list of all pages. */
export function registerPages(pagesByCategory: PagesByCategory): void {
  for (const [category, pages] of Object.entries(pagesByCategory)) {
    for (const [name, load] of Object.entries(pages)) {
      if (!load) throw new Error(`${category} ${name} !innerObj`);
      pageSources[name] = load;
      categories.set(name, category);
    }
  }
}

/** For anyone but developers their pages don't exist, whatever asks for them: a link, a typed name, a hook. */
const isHidden = (name: string): boolean =>
  /^(Dev-pages|signRecognition)/.test(categories.get(name) ?? '') && !isDevUser();

/** The name as it was registered. */
export function getPageNameCaseInsensitive(text: string): string | undefined {
  const lower = String(text).toLowerCase();
  const name = text in pageSources ? text : Object.keys(pageSources).find((other) => other.toLowerCase() === lower);
  return name && !isHidden(name) ? name : undefined;
}

export const pageExists = (name: string): boolean => !!getPageNameCaseInsensitive(name);

/** Starts loading a page's code. */
export function getPageSource(name: string, quiet?: boolean): ReturnType<PageLoading> | undefined {
  const found = getPageNameCaseInsensitive(name);
  if (found) return pageSources[found]!();
  if (quiet) return undefined;
  throw new Error(`Didn't find source for ${name}`);
}

export const getPageCategory = (name: string = gState.activePage): string | undefined => categories.get(name);

registry.getPageCategory = getPageCategory;
registry.getPageSource = getPageSource;
