import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    tsconfigPaths: true,
    alias: { 'react-native': 'react-native-web' },
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
  },
  test: {
    silent: 'passed-only',
    setupFiles: ['tools/art/requirePictures.mjs'],
    include: ['client/**/*.test.{ts,tsx}', 'server/**/*.test.mjs', 'tools/**/*.test.mjs'],
  },
});
