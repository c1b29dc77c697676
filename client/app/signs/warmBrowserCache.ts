import { fetchWhole } from '@/platform/fetchWhole';

const warm = new Set<string>();

/** Whether the browser has loaded an address in this run, or found that there is nothing. */
export const getIfWarm = (url: string) => warm.has(url);

/** Has the browser load a medium before it is needed. Without a connection nothing happens. */
export async function warmBrowserCache(url: string): Promise<void> {
  try {
    const { status } = await fetchWhole(url, { priority: 'low' });
    if (status < 500) warm.add(url);
  } catch {
    // It stays cold; the preloader comes back to it.
  }
}
