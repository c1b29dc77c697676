/*
 * Keeps the folders of the app in layers: the table in README.md gives their order, and code may
 * load only from its own folder or from those listed before it. The test reads imports as text
 * with patterns, so it depends on how they are written. Paths are relative, so it must run from
 * the root of the repository.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, normalize } from 'node:path';
import { expect, test } from 'vitest';

const app = 'client/app';
const readme = readFileSync('README.md', 'utf8');
/**
 * One row can name several folders in its first cell: `a/`, `b/` gives a and then b.
 */
const order = [...readme.matchAll(/^\| (`.+?) \| .+\|$/gm)].flatMap(([, cell]) =>
  [...cell.matchAll(/`(\w+)\/`/g)].map(([, folder]) => folder),
);

/** The folders whose code a file loads. Types cost nothing, so they may come from anywhere. @param {string} file */
function getUsedFolders(file) {
  const code = readFileSync(join(app, file), 'utf8');
  // The first pattern takes static imports and re-exports, also over several lines, and the second
  // takes import() calls.
  const paths = [
    ...code.matchAll(/^(?:import|export) (?!type )(?:[^;']*? from )?'([^']+)'/gm),
    ...code.matchAll(/\bimport\('([^']+)'\)/g),
  ].map(([, path]) => path);
  return paths.flatMap((path) => {
    if (path.startsWith('@/')) return path.split('/')[1];
    // Relative paths are resolved from the file's own folder; packages give nothing.
    return path.startsWith('.') ? normalize(join(file, '..', path)).split('/')[0] : [];
  });
}

test('each folder uses only those above it in the list of README.md', () => {
  // A folder missing from the list would get place -1 below and never count as too low.
  expect([...order].sort()).toEqual(readdirSync(app).sort());
  const files = readdirSync(app, { recursive: true }).map(String);
  const isCode = (/** @type {string} */ file) => /\.tsx?$/.test(file) && !/\.test\.|\/testing\//.test(file);
  const upwards = files.filter(isCode).flatMap((file) => {
    const own = order.indexOf(file.split('/')[0]);
    return getUsedFolders(file).flatMap((used) => (order.indexOf(used) > own ? `${file} uses ${used}/` : []));
  });
  expect(upwards).toEqual([]);
});
