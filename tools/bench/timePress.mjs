/**
 * Gives the ms from a press until the page has drawn something else to read.
 * @param {import('playwright-core').Page} page @param {() => Promise<unknown>} press
 * @returns {Promise<number>}
 */
export async function timePress(page, press) {
  await page.evaluate(watchNextPress);
  await press();
  return page.evaluate(() => /** @type {any} */ (globalThis).msToDrawing);
}

/**
 * The ms for which the last press kept the page from doing anything else, at the longest. What came before it is the
 * search for the button.
 * @param {import('playwright-core').Page} page @returns {Promise<number>}
 */
export const getLongestTask = (page) =>
  page.evaluate(() => {
    const { longTasks, pressedAt } = /** @type {{ longTasks: PerformanceEntry[], pressedAt: number }} */ (
      /** @type {unknown} */ (globalThis)
    );
    const tasks = longTasks.filter(({ startTime, duration }) => startTime + duration > pressedAt);
    return Math.max(0, ...tasks.map(({ duration }) => duration));
  });

/** Runs in the browser. */
function watchNextPress() {
  const getText = () => document.getElementById('root')?.textContent;
  const before = getText();
  const isDrawn = () => getText() !== before && !document.querySelector('[role=progressbar]:not([aria-valuenow])');

  const seen = /** @type {any} */ (globalThis);
  seen.msToDrawing = new Promise((done) => {
    const look = () => {
      if (!isDrawn()) return requestAnimationFrame(look);
      // What is there now gets painted before the next message arrives.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done(performance.now() - seen.pressedAt);
      port2.postMessage(null);
    };
    const notePress = (/** @type {Event} */ { timeStamp }) => {
      seen.pressedAt = timeStamp;
      requestAnimationFrame(look);
    };
    addEventListener('click', notePress, { capture: true, once: true });
  });
}
