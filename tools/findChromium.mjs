import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The system's Chromium: named by `CHROMIUM`, on the PATH, or installed now where that is possible. */
export function findChromium() {
  const found = process.env.CHROMIUM || onPath();
  if (found) return found;
  console.log('Installing Chromium …');
  try {
    execFileSync('apt-get', ['update'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
  } catch {
    // Said below, where it is still missing.
  }
  const installed = onPath();
  if (!installed) throw new Error('Chromium is missing. Install it, or name it in CHROMIUM.');
  return installed;
}

function onPath() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => names.map((name) => join(folder, name))).find(isProgram);
}

/** @param {string} path */
function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
