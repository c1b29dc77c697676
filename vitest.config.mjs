/*
 * Sets up the test run so that app code resolves as on the web: `.web` files win over plain ones,
 * and react-native becomes react-native-web.
 */
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    tsconfigPaths: true,
    alias: { 'react-native': 'react-native-web' },
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
  },
  test: {
    silent: 'passed-only',
    setupFiles: ['tools/art/requirePictures.mjs', 'client/app/core/testing/fixChance.ts'],
    // A busy machine is no fault of the app.
    testTimeout: 30_000,
    hookTimeout: 30_000,
    include: ['client/**/*.test.{ts,tsx}', 'server/**/*.test.mjs', 'tools/**/*.test.mjs'],
  },
});
