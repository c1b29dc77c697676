/** The preloader waits for each medium. On a bad line some never come. */
const LONGEST_LOAD_MS = 60_000;

const warm = new Set<string>();

/** Whether the browser has loaded an address in this run, or found that there is nothing. */
export const getIfWarm = (url: string) => warm.has(url);

/** Has the browser load a medium before it is needed. Without a connection nothing happens. */
export async function warmBrowserCache(url: string): Promise<void> {
  try {
    const reply = await fetch(url, { priority: 'low', signal: AbortSignal.timeout(LONGEST_LOAD_MS) });
    await reply.arrayBuffer();
    if (reply.status < 500) warm.add(url);
  } catch {
    // It stays cold; the preloader comes back to it.
  }
}
