import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const root = fileURLToPath(new URL('../../', import.meta.url));

/** @typedef {import('../../client/app/curriculum/contentTypes').ContentData} ContentData */

/** Node alone can't read the app's TypeScript. */
async function load(file) {
  const { NODE_ENV } = process.env;
  const { module } = await runnerImport(`${root}client/app/${file}`, {
    root,
    logLevel: 'error',
    resolve: {
      tsconfigPaths: true,
      alias: { 'react-native': fileURLToPath(new URL('platform.mjs', import.meta.url)) },
      extensions: ['.web.ts', '.ts'],
    },
  });
  // Vite sets it for whatever this process starts afterwards.
  if (!NODE_ENV) delete process.env.NODE_ENV;
  return module;
}

/** What the app asks the server for where it was never opened: newer content, and the film of the first sign. */
export async function getFirstAddresses() {
  const [{ getContentAddress }, { getFileURL }, { modules, lessons, LUs, msUpdate }] = await Promise.all([
    load('start/getContentAddress.ts'),
    load('signs/getFileURL.ts'),
    loadCurriculum(),
  ]);
  const [module] = Object.values(modules);
  const lesson = lessons[module?.lessonIds[0] ?? ''];
  const [step] = lesson?.lessonType === 'STATIC_LESSON' ? lesson.staticFlow : [];
  const videoId = step && 'mainLu' in step && LUs[String(step.mainLu)]?.videoId;
  return {
    /** @type {string} */ content: getContentAddress(msUpdate),
    film: videoId ? new URL(getFileURL('SIGN-MP4-VIDEO', String(videoId))).pathname : undefined,
  };
}

/** @returns {Promise<ContentData>} The built-in course, for scripts. */
export const loadCurriculum = async () => (await load('curriculum/contentData.ts')).contentData;

/** @returns {Promise<ContentData>} The made-up course that a local server can send in its place. */
export const loadEverythingContent = async () => (await load('course/testing/everythingContent.ts')).everythingContent;
