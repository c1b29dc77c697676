// How fast the app starts and answers, next to an empty page built with the same libraries: on a slow processor, and over
// a slow line. Measures a new build, or the one whose folder is named.
import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { startServer } from '../server/startServer.mjs';
import { getFetchedCodeSize, getStartCodeSize } from './bench/codeSize.mjs';
import { showTable } from './bench/showTable.mjs';
import { takeRoad } from './bench/takeRoad.mjs';
import { getFirst, getFirstText, slowLine, slowProcessor, visit } from './bench/visit.mjs';
import { buildWeb, exportWeb, webDir } from './buildWeb.mjs';
import { findChromium } from './findChromium.mjs';
import { packFiles } from './packFiles.mjs';

const VISITS = 9;
/** So many of them take the lesson to its end and go on. */
const ROADS = 3;

const [, , appDir = webDir] = process.argv;
const scratch = mkdtempSync(join(tmpdir(), 'bench-'));
const emptyDir = join(scratch, 'emptyPage');
if (appDir === webDir) await buildWeb();
exportWeb(fileURLToPath(new URL('bench/emptyPage', import.meta.url)), emptyDir);
await packFiles(emptyDir);

const browser = await chromium.launch({ executablePath: findChromium() });
const appUrl = await serve(appDir);
const emptyUrl = await serve(emptyDir);
/** @returns {{ app: import('./bench/showTable.mjs').Results, empty: import('./bench/showTable.mjs').Results }} */
const noResults = () => ({ app: {}, empty: {} });
const byProcessor = noResults();
const byLine = noResults();
// In turns, so that a busy moment of the machine meets both.
for (let i = 0; i < VISITS; i++) {
  await compareStarts(slowProcessor, byProcessor, i < ROADS);
  await compareStarts(slowLine, byLine);
}
showTable(byProcessor, byLine);
const load = `${loadavg()[0]?.toFixed(1)} on ${availableParallelism()} cores`;
console.log(`\nMedians. Load of the machine: ${load}.`);
await browser.close();
rmSync(scratch, { recursive: true });
process.exit();

/** @param {import('./bench/visit.mjs').Handicap} handicap @param {ReturnType<typeof noResults>} results @param {boolean} [goesOn] */
async function compareStarts(handicap, { app, empty }, goesOn) {
  const emptyPage = await visit(browser, emptyUrl, handicap, 'firstPage');
  note(empty, 'First text', await getFirstText(emptyPage));
  note(empty, 'First page', await getFirst(emptyPage, 'firstPage'));
  note(empty, 'Code before the first drawing', getStartCodeSize(emptyDir));
  note(empty, 'Code until a sign moves', await getFetchedCodeSize(emptyDir, emptyPage));
  await emptyPage.context().close();

  const page = await visit(browser, appUrl, handicap, 'firstMove');
  note(app, 'First text', await getFirstText(page));
  note(app, 'First page', await getFirst(page, 'firstPage'));
  note(app, 'First sign moves', await getFirst(page, 'firstMove'));
  note(app, 'Code before the first drawing', getStartCodeSize(appDir));
  note(app, 'Code until a sign moves', await getFetchedCodeSize(appDir, page));
  if (goesOn) await takeRoad(page, (what, ms) => note(app, what, ms));
  await page.context().close();
}

/** @param {import('./bench/showTable.mjs').Results} results @param {string} what @param {number} value */
function note(results, what, value) {
  (results[what] ??= []).push(value);
}

/** @param {string} dir */
async function serve(dir) {
  const server = await startServer({ port: 0, dataDir: mkdtempSync(join(scratch, 'data-')), webDir: dir });
  const { port } = /** @type {import('node:net').AddressInfo} */ (server.address());
  return `http://localhost:${port}`;
}
