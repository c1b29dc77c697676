import { readFileSync, statSync } from 'node:fs';

/** The KB of these files as they travel. @param {string} webDir @param {Iterable<string>} paths */
const getSize = (webDir, paths) =>
  [...new Set(paths)].reduce((sum, path) => sum + statSync(`${webDir}${path}.br`).size / 1000, 0);

/** What runs before the app can draw anything of its own. @param {string} webDir */
export function getStartCodeSize(webDir) {
  const html = readFileSync(`${webDir}/index.html`, 'utf8');
  return getSize(
    webDir,
    [...html.matchAll(/<script src="([^"]+)"/g)].map(([, path = '']) => path),
  );
}

/** All code that a page has asked for. @param {string} webDir @param {import('playwright-core').Page} page */
export async function getFetchedCodeSize(webDir, page) {
  const paths = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname),
  );
  return getSize(
    webDir,
    paths.filter((path) => path.endsWith('.js')),
  );
}
