/*
 * Has Expo generate the Android project in a temporary folder, then follows the manifest to the
 * backup rules and compares their tags with the expected list. Paths are resolved from the working
 * directory, which must be the root of the repository.
 */
import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { resolve } from 'node:path';
import { afterAll, expect, test } from 'vitest';

const folder = mkdtempSync(`${tmpdir()}/android-`);
// Removes the links themselves, not the folders they point to.
afterAll(() => rmSync(folder, { recursive: true }));

test('Android’s backup takes the device’s store along, and nothing beside it', () => {
  for (const name of ['client', 'node_modules', 'tools']) symlinkSync(resolve(name), `${folder}/${name}`);
  // Copies, not links: what prebuild changes in them stays out of the repository.
  for (const name of ['app.json', 'package.json']) copyFileSync(name, `${folder}/${name}`);
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1' };
  execFileSync('npx', ['expo', 'prebuild', '-p', 'android', '--no-install'], { cwd: folder, env, stdio: 'pipe' });

  const main = `${folder}/android/app/src/main`;
  const manifest = readFileSync(`${main}/AndroidManifest.xml`, 'utf8');
  const readRules = (/** @type {string} */ attribute) => {
    const [, name] = manifest.match(`android:${attribute}="@xml/(\\w+)"`) ?? [];
    const rules = readFileSync(`${main}/res/xml/${name}.xml`, 'utf8');
    // Closing tags don't match, as a slash follows their bracket. What remains are the opening
    // tags in order, so one more include fails the test.
    return [...rules.matchAll(/<(\w.*?)\/?>/g)].map(([, tag]) => tag);
  };
  const store = ['ExpoSQLiteStorage', 'ExpoSQLiteStorage-journal'].map(
    (file) => `include domain="file" path="SQLite/${file}"`,
  );
  expect(readRules('fullBackupContent')).toEqual(['full-backup-content', ...store]);
  expect(readRules('dataExtractionRules')).toEqual([
    'data-extraction-rules',
    ...['cloud-backup', ...store],
    ...['device-transfer', ...store],
  ]);
});
