/*
 * Runs the project's checks, adds up what passed and failed, and sets the exit code from that.
 * Types, lint and logic run side by side; then the web app is built, and the browser, phone and
 * bundle checks share the next round. A command that exits with an error is counted, not thrown,
 * so later ones still run.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildWeb, drawPictures, root } from './buildWeb.mjs';
import { findChromium } from './findChromium.mjs';

const scratch = mkdtempSync(join(tmpdir(), 'app-tests-'));
const counts = { passed: 0, failed: 0 };

/** Runs a command, shows what it printed if it failed, and counts it. @param {string} name @param {string[]} command */
async function check(name, command) {
  const start = Date.now();
  const [program = '', ...args] = command;
  const env = { ...process.env, EXPO_OFFLINE: '1', CI: '1', CHROMIUM: chromium };
  const child = spawn(program, args, { cwd: root, env, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  // 'close' comes after both output streams have ended, so `output` is whole. A child killed by a
  // signal gives null, which counts as failed.
  const status = await new Promise((done) => child.on('close', done));
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  console.log(`${status === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (status !== 0) console.log(output);
  return status === 0;
}

/** @param {string} name @param {string[]} command */
async function step(name, command) {
  // The await ends before the count is read, so steps that run side by side lose no increment.
  counts[(await check(name, command)) ? 'passed' : 'failed'] += 1;
}

const vitest = ['npx', 'vitest', 'run', '--reporter=default', '--reporter=json'];
const jest = ['npx', 'jest', '--json'];

/** Counts each test. @param {string} name @param {string[]} command */
async function tests(name, command) {
  const report = join(scratch, `${name.replace(/\W/g, '-')}.json`);
  const isFine = await check(name, [...command, `--outputFile=${report}`]);
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    counts.passed += numPassedTests;
    // A command can fail without a failed test: 0 failed tests and a bad exit status count as 1,
    // while 3 failed tests stay 3.
    counts.failed += Math.max(numFailedTests, isFine ? 0 : 1);
  } catch {
    counts.failed += 1;
  }
}

/**
 * `check` reads this for each command's environment, so it must be set before the first step.
 */
const chromium = findChromium();
drawPictures();
await Promise.all([
  step('types', ['npx', 'tsc', '--noEmit']),
  step('lint', ['npx', 'biome', 'check', '.']),
  tests('logic', vitest),
]);
await buildWeb();
await Promise.all([
  tests('roads in the browser', [...vitest, '--config', 'e2e/vitest.config.mjs']),
  tests('roads on phones', [...jest, '--config', 'e2e/phone/jest.config.cjs']),
  (async () => {
    // One platform after the other, while the tests above run.
    for (const platform of ['android', 'ios'])
      await step(`${platform} bundle`, [
        'env',
        'EXPO_PUBLIC_SERVER_ROOT=https://server.invalid',
        'npx',
        'expo',
        'export',
        '-p',
        platform,
        '--output-dir',
        join(scratch, platform),
      ]);
  })(),
]);

rmSync(scratch, { recursive: true, force: true });
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exitCode = counts.failed ? 1 : 0;
