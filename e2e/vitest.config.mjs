/*
 * Runs the tests under e2e against an app that globalSetup starts once before them all.
 */
import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    dir: 'e2e',
    include: ['**/*.test.ts'],
    globalSetup: 'e2e/support/startApp.mjs',
    testTimeout: 120_000,
    hookTimeout: 60_000,
    // The roads run side by side.
    expect: { poll: { timeout: 15_000 } },
    maxWorkers: 4,
  },
});
