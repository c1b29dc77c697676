/** What a visit waits for and notes the time of. @typedef {'firstPage' | 'firstMove'} First */

/** @typedef {(devTools: import('playwright-core').CDPSession) => Promise<unknown>} Handicap */

/** @type {Handicap} */
export const slowProcessor = (devTools) => devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

/** The same phone on the road: 1.6 Mbit/s, and 150 ms there and back. @type {Handicap} */
export const slowLine = async (devTools) => {
  await slowProcessor(devTools);
  await devTools.send('Network.enable');
  const line = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };
  await devTools.send('Network.emulateNetworkConditions', line);
};

/**
 * Opens an address in a phone's browser that was never there, and leaves the page alone until it has shown what is awaited.
 * @param {import('playwright-core').Browser} browser @param {string} url @param {Handicap} handicap @param {First} awaited
 */
export async function visit(browser, url, handicap, awaited) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'de-DE' });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await handicap(devTools);
  await page.addInitScript(watchPage);
  await page.goto(url);
  // Playwright's own waiting puts 300 KB of code into the page: a slow processor reads it for 80 ms, in the midst of the start.
  await devTools.send('Runtime.evaluate', { expression: `(${waitFor})('${awaited}')`, awaitPromise: true });
  return page;
}

/** Runs in the browser. @param {First} awaited @returns {Promise<void>} */
async function waitFor(awaited) {
  while (!(awaited in globalThis)) await new Promise((done) => setTimeout(done, 50));
}

/** Runs in the browser: notes what the page does, by ms since it was asked for. */
function watchPage() {
  const seen = /** @type {any} */ (globalThis);
  seen.longTasks = [];
  new PerformanceObserver((list) => seen.longTasks.push(...list.getEntries())).observe({ type: 'longtask' });
  const noteMove = (/** @type {Event} */ { target }) => {
    // The first frame is the still; with the second one the sign moves.
    const video = /** @type {HTMLVideoElement} */ (target);
    video.requestVideoFrameCallback(() =>
      video.requestVideoFrameCallback(() => (seen.firstMove ??= performance.now())),
    );
  };
  document.addEventListener('playing', noteMove, true);
  // Looking again in every frame would have the browser draw all of them, each for 10 ms on a slow processor.
  new MutationObserver((_, observer) => {
    if (!document.getElementById('root')?.textContent) return;
    observer.disconnect();
    requestAnimationFrame(() => {
      seen.firstPage = performance.now();
    });
  }).observe(document, { childList: true, subtree: true, characterData: true });
}

/** @param {import('playwright-core').Page} page */
export const getFirstText = (page) =>
  page.evaluate(
    () =>
      new Promise((/** @type {(ms: number) => void} */ done) => {
        const noteText = (/** @type {PerformanceObserverEntryList} */ list) => {
          for (const { startTime } of list.getEntriesByName('first-contentful-paint')) done(startTime);
        };
        new PerformanceObserver(noteText).observe({ type: 'paint', buffered: true });
      }),
  );

/** @param {import('playwright-core').Page} page @param {First} what @returns {Promise<number>} */
export const getFirst = (page, what) => page.evaluate((name) => /** @type {any} */ (globalThis)[name], what);
