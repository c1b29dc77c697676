// How fast the app starts and answers, next to an empty page built with the same libraries. Measures a new build, or the
// one whose folder is named.
import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { startServer } from '../server/startServer.mjs';
import { getFetchedCodeSize, getStartCodeSize } from './bench/codeSize.mjs';
import { showTable } from './bench/showTable.mjs';
import { takeRoad } from './bench/takeRoad.mjs';
import { getFirst, getFirstText, visit } from './bench/visit.mjs';
import { buildWeb, exportWeb, webDir } from './buildWeb.mjs';
import { findChromium } from './findChromium.mjs';

const VISITS = 9;
/** So many of them take the lesson to its end and go on. */
const ROADS = 3;

const [, , appDir = webDir] = process.argv;
const scratch = mkdtempSync(join(tmpdir(), 'bench-'));
const emptyDir = join(scratch, 'emptyPage');
if (appDir === webDir) buildWeb();
exportWeb(fileURLToPath(new URL('bench/emptyPage', import.meta.url)), emptyDir);

const browser = await chromium.launch({ executablePath: findChromium() });
const appUrl = await serve(appDir);
const emptyUrl = await serve(emptyDir);
/** @type {import('./bench/showTable.mjs').Results} */
const app = {};
/** @type {import('./bench/showTable.mjs').Results} */
const empty = {};
// In turns, so that a busy moment of the machine meets both.
for (let i = 0; i < VISITS; i++) {
  await lookAtEmptyPage();
  await lookAtApp(i < ROADS);
}
showTable(app, empty);
const load = `${loadavg()[0]?.toFixed(1)} on ${availableParallelism()} cores`;
console.log(`\nMedians, the processor slowed four times. Load of the machine: ${load}.`);
await browser.close();
rmSync(scratch, { recursive: true });
process.exit();

async function lookAtEmptyPage() {
  const page = await visit(browser, emptyUrl);
  note(empty, 'First text', await getFirstText(page));
  note(empty, 'First page', await getFirst(page, 'firstPage'));
  note(empty, 'Code before the first drawing', getStartCodeSize(emptyDir));
  note(empty, 'Code until a sign moves', await getFetchedCodeSize(emptyDir, page));
  await page.context().close();
}

/** @param {boolean} goesOn */
async function lookAtApp(goesOn) {
  const page = await visit(browser, appUrl);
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
