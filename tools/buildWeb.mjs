import { spawnSync } from 'node:child_process';
import { readdirSync, statSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { helpNewcomers } from './helpNewcomers.mjs';
import { packFiles } from './packFiles.mjs';
import { readCourseAhead } from './readCourseAhead.mjs';
import { shortenNames } from './shortenNames.mjs';
import { splitSharedCode } from './splitSharedCode.mjs';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const webDir = `${root}dist`;
/** Written last: a build that was broken off isn't taken for a whole one. */
const stamp = `${webDir}/.built`;
const sources = ['client', 'public', 'tools', 'metro.config.js', 'app.json', 'package-lock.json', 'tsconfig.json'];

export const drawPictures = () => run(process.execPath, ['tools/art/make.mjs']);

/** Draws the pictures that changed and builds the web app when something is newer than the last build. */
export async function buildWeb() {
  drawPictures();
  if (sources.every((path) => newest(root + path) <= changed(stamp))) return;
  console.log('Building the web app …');
  exportWeb(root, webDir);
  await readCourseAhead(webDir);
  splitSharedCode(webDir);
  shortenNames(webDir);
  await helpNewcomers(webDir);
  await packFiles(webDir);
  writeFileSync(stamp, '');
}

/** @param {string} project @param {string} outputDir */
export const exportWeb = (project, outputDir) =>
  run('npx', ['expo', 'export', '-p', 'web', '--output-dir', outputDir], project);

/** Quiet unless it fails: the bundler names every file. @param {string} command @param {string[]} args */
function run(command, args, cwd = root) {
  const env = { ...process.env, EXPO_OFFLINE: '1', CI: '1', PAGE_HAS_CODE_DATE: '1' };
  const { status, stdout, stderr } = spawnSync(command, args, { cwd, env, encoding: 'utf8', maxBuffer: 2 ** 26 });
  if (status !== 0) throw new Error(`${command} ${args.join(' ')} failed\n${stdout}${stderr}`);
}

/** @param {string} path */
const changed = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/**
 * Folders count too: they change when a file goes. What measures the app is no part of it, and the bundler writes its log there.
 * @param {string} path @returns {number}
 */
function newest(path) {
  if (path === `${root}tools/bench`) return 0;
  if (!statSync(path).isDirectory()) return changed(path);
  return Math.max(changed(path), ...readdirSync(path).map((name) => newest(`${path}/${name}`)));
}
