/*
 * Checks that the media routes find a file for what the course refers to, and refuse other
 * addresses. Each path goes through findRoute, so the choice of route is tested along with its
 * answer. answerTo turns the outcome into one value to compare: a file name, 'no file' or the
 * status of a refusal.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { loadCurriculum } from '../../tools/curriculum/loadCurriculum.mjs';
import { findRoute } from '../routes.mjs';
import { routes } from './bucket.mjs';

/** The file that answers an address, or the status of a refusal. @param {string} path */
function answerTo(path) {
  const { answer, rest } = /** @type {any} */ (findRoute(routes, 'GET', path));
  try {
    const { path: file } = answer({ rest });
    return existsSync(file) ? file.split('/').at(-1) : 'no file';
  } catch (error) {
    return /** @type {any} */ (error).status;
  }
}

test('every film, still and picture of the course has a file', async () => {
  const { LUs, nonSignLUs } = await loadCurriculum();
  const units = Object.values({ ...LUs, ...nonSignLUs });
  const addresses = units.flatMap(({ videoId, videoIds, conceptId }) => [
    ...[videoId ?? [], videoIds ?? []]
      .flat()
      .flatMap((id) => [`/signs/medium-size/mp4-videos/${id}.mp4`, `/signs/medium-size/jpg-images/${id}.jpg`]),
    ...(conceptId ? [`/lu-illustrations/png-images/${conceptId}.png`] : []),
  ]);
  // An empty list would pass the next check without testing anything.
  expect(addresses.length).toBeGreaterThan(2000);
  expect(addresses.filter((path) => !/\.(mp4|jpg|png)$/.test(String(answerTo(path))))).toEqual([]);
});

// 'constructor' would be found in a plain object but not in a Map; the last two try to climb out
// of the folder and to name the folder itself.
test.each([
  '/signs/medium-size/mp4-videos/nobody_g1_lk[2s].mp4',
  '/signs/medium-size/mp4-videos/constructor.mp4',
  '/signs/medium-size/mp4-images/hello_g1_lk[2s].mp4',
  '/lu-illustrations/png-images/Nothing.png',
  '/lu-illustrations/png-images/../../../../../package.json',
  '/lu-illustrations/png-images/',
])('%s is not found', (path) => expect(answerTo(path)).toBe(404));
