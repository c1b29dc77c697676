import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const root = fileURLToPath(new URL('../../', import.meta.url));

/** @typedef {import('../../client/app/curriculum/contentTypes').ContentData} ContentData */

/** Node alone can't read the app's TypeScript. */
async function load(file) {
  const { module } = await runnerImport(`${root}client/app/${file}`, {
    root,
    logLevel: 'error',
    resolve: { tsconfigPaths: true },
  });
  return module;
}

/** @returns {Promise<ContentData>} The built-in course, for scripts. */
export const loadCurriculum = async () => (await load('curriculum/contentData.ts')).contentData;

/** @returns {Promise<ContentData>} The made-up course that a local server can send in its place. */
export const loadEverythingContent = async () => (await load('course/testing/everythingContent.ts')).everythingContent;
