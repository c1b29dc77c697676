import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const root = fileURLToPath(new URL('../../', import.meta.url));

/** @typedef {import('../../client/app/curriculum/contentTypes').ContentData} ContentData */

/** Node alone can't read the app's TypeScript. */
async function load(file) {
  const { module } = await runnerImport(`${root}client/app/${file}`, {
    root,
    logLevel: 'error',
    resolve: {
      tsconfigPaths: true,
      alias: { 'react-native': fileURLToPath(new URL('platform.mjs', import.meta.url)) },
      extensions: ['.web.ts', '.ts'],
    },
  });
  return module;
}

/** What the browser asks the server first where the app was never opened. @returns {Promise<string>} */
export async function getFirstContentAddress() {
  const [{ getContentAddress }, { msUpdate }] = await Promise.all([
    load('start/getContentAddress.ts'),
    loadCurriculum(),
  ]);
  return getContentAddress(msUpdate);
}

/** @returns {Promise<ContentData>} The built-in course, for scripts. */
export const loadCurriculum = async () => (await load('curriculum/contentData.ts')).contentData;

/** @returns {Promise<ContentData>} The made-up course that a local server can send in its place. */
export const loadEverythingContent = async () => (await load('course/testing/everythingContent.ts')).everythingContent;
