import { readFileSync, writeFileSync } from 'node:fs';
import { getFirstAddresses } from './curriculum/loadCurriculum.mjs';

/**
 * Has the page say when it was built, and fetch what a newcomer's first lesson needs before the app's code can ask for it.
 * In the code the date would give all files new addresses, and browsers would fetch again what they have.
 *
 * @param {string} webDir
 */
export async function helpNewcomers(webDir) {
  const page = `${webDir}/index.html`;
  // The app tells the server, too.
  const codeDateMs = Date.now();
  Object.assign(globalThis, { codeDateMs });
  const script = `codeDateMs=${codeDateMs};(${fetchAhead})(${JSON.stringify(await getFirstAddresses())});`;
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `<script>${script}</script></head>`));
}

/**
 * Runs in the browser.
 * @param {{ content: string, film?: string }} addresses
 */
async function fetchAhead({ content, film }) {
  // Whoever was here before has a store, and asks for other things.
  const stores = await globalThis.indexedDB?.databases?.().catch(() => undefined);
  if (stores?.length !== 0) return;
  const add = (/** @type {Partial<HTMLLinkElement>} */ hint) =>
    document.head.append(Object.assign(document.createElement('link'), hint));
  add({ rel: 'preload', as: 'fetch', crossOrigin: '', href: content });
  if (!film) return;
  addEventListener('DOMContentLoaded', async () => {
    await /** @type {any} */ (globalThis).partsHaveArrived;
    add({ rel: 'prefetch', href: film });
  });
}
