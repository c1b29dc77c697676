import { loadCode, MANY_TRIES } from '@/core/loadCode';
import { registry } from '@/core/registry';
import { sleep } from '@/core/sleep';
import { getPageSource, type PageClass } from './pageRegistry';

declare module '@/core/registry' {
  interface Registry {
    PageLoader: typeof PageLoader;
  }
}

const loadedPageClassesByName = new Map<string, PageClass>();

/** The pages whose code has arrived, under the names they were asked for. */
export const PageLoader = {
  getPage: (name: string): PageClass | undefined => loadedPageClassesByName.get(name),

  loadPage(name: string): Promise<PageClass> {
    if (!name) throw new Error('7d0831b865');
    if (typeof name !== 'string') throw new Error('0e1bb06660');
    return load(name);
  },
};
registry.PageLoader = PageLoader;

async function load(name: string, tries?: number): Promise<PageClass> {
  const page = (await loadCode(() => getPageSource(name)!, tries)).default;
  loadedPageClassesByName.set(name, page);
  return page;
}

export const loadPage = PageLoader.loadPage;

/** Loads a page's code ahead. The connection may come back before the page is needed. Never rejects. */
export async function preloadPage(name: string, delayMs?: number): Promise<void> {
  await sleep(delayMs || 250);
  await load(name, MANY_TRIES).catch(() => {});
}
