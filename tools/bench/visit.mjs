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
 * Opens an address in a phone's browser that was never there.
 * @param {import('playwright-core').Browser} browser @param {string} url @param {Handicap} handicap
 */
export async function visit(browser, url, handicap) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'de-DE' });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await handicap(devTools);
  await page.addInitScript(watchPage);
  await page.goto(url);
  return page;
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
  const lookForPage = () => {
    if (document.getElementById('root')?.textContent) seen.firstPage = performance.now();
    else requestAnimationFrame(lookForPage);
  };
  lookForPage();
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

/** @param {import('playwright-core').Page} page @param {'firstPage' | 'firstMove'} what @returns {Promise<number>} */
export async function getFirst(page, what) {
  await page.waitForFunction((name) => name in globalThis, what);
  return page.evaluate((name) => /** @type {any} */ (globalThis)[name], what);
}
