/*
 * Checks splitSharedCode on a tiny made-up export in a temporary folder, written before the test
 * starts. The test splits it, runs the results in a vm page whose `__d` just records what each
 * module needs, and then loads the parts one by one. Files named shared- arrive late there, so a
 * part that ran before them would fail the check.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { afterAll, expect, test } from 'vitest';
import { splitSharedCode } from './splitSharedCode.mjs';

const webDir = mkdtempSync(`${tmpdir()}/web-`);
afterAll(() => rmSync(webDir, { recursive: true }));

const js = '/_expo/static/js/web';
const hash = '0123456789abcdef0123456789abcdef';
/**
 * Longer than the 20,000 characters from which a shared group gets its own file.
 */
const big = `"${'x'.repeat(30_000)}"`;
/** @param {number} id @param {number[] | object} needs @param {string} [code] */
const module = (id, needs, code = '') => `__d(function(g,r){${code}\n},${id},${JSON.stringify(needs)});`;

mkdirSync(webDir + js, { recursive: true });
const paths = Object.fromEntries(['10:Home', '20:Quiz', '30:Sign'].map((part) => part.split(':')));
const files = {
  [`index-${hash}.js`]: [
    module(1, { 0: 2, 1: 40, ...paths, paths: mapPaths(paths) }),
    module(2, []),
    'globalThis.started = true;\n__r(1);',
  ],
  // 3: by all, 4 and 5: by two, 30: by one more part and loaded by itself, 40: by two and loaded, but no file is named.
  [`__common-${hash}.js`]: [module(3, [2], big), module(4, [3]), module(5, [], big), module(30, [3]), module(40, [5])],
  [`Home-${hash}.js`]: [module(10, [4, 11, 40]), module(11, [5])],
  [`Quiz-${hash}.js`]: [module(20, [4, 5, 30, 40])],
  [`Sign-${hash}.js`]: [],
};
for (const [name, lines] of Object.entries(files)) writeFileSync(`${webDir}${js}/${name}`, lines.join('\n'));
const tag = (/** @type {string} */ name) => `<script src="${js}/${name}-${hash}.js" defer></script>`;
// The entry's tag comes second, as the last script named in the page is taken for the entry.
writeFileSync(`${webDir}/index.html`, tag('__common') + tag('index'));

/** @param {Record<string, string>} names */
function mapPaths(names) {
  return Object.fromEntries(Object.entries(names).map(([id, name]) => [id, `${js}/${name}-${hash}.js`]));
}

test('each part brings what it needs, in an order that never leaves a module without its own', async () => {
  splitSharedCode(webDir);
  const html = readFileSync(`${webDir}/index.html`, 'utf8');
  const scripts = [...html.matchAll(/src="([^"]+)"/g)].map(([, path = '']) => path);
  expect(scripts.map((path) => path.replace(/.*\/|-.*/g, ''))).toEqual(['library', 'index']);

  const needs = new Map();
  // With the document hidden, the start code runs at once and wraps the loader below, without
  // waiting for `pageIsDrawn`.
  const page = createContext({
    __d: (/** @type {unknown} */ _code, /** @type {number} */ id, /** @type {object} */ list) =>
      needs.has(id) || needs.set(id, list),
    __r: () => {},
    document: { hidden: true, createElement: () => ({}), head: { append: () => {} } },
    __loadBundleAsync: async (/** @type {string} */ path) => {
      if (path.includes('shared-')) await new Promise((done) => setTimeout(done));
      runInContext(readFileSync(webDir + path, 'utf8'), page);
      for (const id of [10, 20, 30, 40]) {
        for (const need of Object.values(needs.get(id) ?? [])) expect(needs.has(need)).toBe(true);
      }
    },
  });
  for (const path of scripts) runInContext(readFileSync(webDir + path, 'utf8'), page);
  const parts = Object.entries(needs.get(1).paths);
  expect(parts).toHaveLength(4);

  for (const [id, path] of parts) {
    // Each part starts from the entry's modules alone. Otherwise module 3, brought by Home, would
    // hide that Sign lacks it.
    const known = new Map(needs);
    await page.__loadBundleAsync(path);
    expect(needs.has(Number(id))).toBe(true);
    for (const list of needs.values()) {
      if (!('paths' in list)) for (const need of Object.values(list)) expect(needs.has(need)).toBe(true);
    }
    // `__d` writes to this very map, so it is refilled, not replaced.
    needs.clear();
    for (const [key, list] of known) needs.set(key, list);
  }
  // Module 3 (for Home, Quiz and Sign) and module 5 (for Home, Quiz and part40) get files. Module
  // 4 is small and is repeated in Home and Quiz; 30 and 40 are loaded by themselves, so they stay
  // with their users.
  expect(readdirSync(dirname(webDir + scripts[0])).filter((name) => name.startsWith('shared-'))).toHaveLength(2);
});
