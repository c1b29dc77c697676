const { readFileSync } = require('node:fs');
const { resolve } = require('node:path');

const SCRIPTS = '\\.[jt]sx?$';
const plugin = require.resolve('./dynamicImport.cjs');
// Jest keeps what it has translated until the options change.
const plugins = [[plugin, { code: readFileSync(plugin, 'utf8') }]];
const babel = { configFile: false, presets: ['babel-preset-expo'], plugins };

/** The phones' half of the app over React Native's and Expo's own code. @param {'android' | 'ios'} os */
function onPhone(os) {
  const { watchPlugins, ...preset } = require(`jest-expo/${os}/jest-preset`);
  const { caller } = preset.transform[SCRIPTS][1];
  const toHermes = ['babel-jest', { ...babel, caller: { ...caller, engine: 'hermes' } }];
  return {
    ...preset,
    rootDir: resolve(__dirname, '../..'),
    testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
    transform: { ...preset.transform, [SCRIPTS]: toHermes, '\\.mjs$': toHermes },
    setupFiles: [...preset.setupFiles, '<rootDir>/e2e/phone/native/install.ts'],
    moduleNameMapper: {
      ...preset.moduleNameMapper,
      '^@/(.*)$': '<rootDir>/client/app/$1',
      // Its built form leaves out the files for phones.
      '^react-native-safe-area-context$': '<rootDir>/node_modules/react-native-safe-area-context/src/index.tsx',
    },
  };
}

module.exports = {
  projects: [onPhone('android'), onPhone('ios')],
  // One for each system: two would translate the same code twice.
  maxWorkers: 2,
  globalSetup: require.resolve('./startServer.mjs'),
  globalTeardown: require.resolve('./stopServer.mjs'),
  silent: true,
  // The first test waits for the code to be translated.
  testTimeout: 180_000,
  // The app never ends by itself.
  forceExit: true,
};
