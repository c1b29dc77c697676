import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { loadCurriculum } from '../curriculum/loadCurriculum.mjs';

const { modules, LUs, nonSignLUs } = await loadCurriculum();

/** Every meaning that the course shows as a picture. */
export const conceptIds = [
  ...new Set(Object.values({ ...LUs, ...nonSignLUs }).flatMap(({ conceptId }) => conceptId ?? [])),
];

/** The units that a part of the course names, in its order. @returns {string[]} */
const unitsIn = (/** @type {unknown} */ part) =>
  typeof part === 'string' ? [part].filter((id) => Object.hasOwn(LUs, id)) : Object.values(part ?? {}).flatMap(unitsIn);

/** The signs in the order in which learners meet them: their video ids, each with the name of its clip. */
export function signsByLesson() {
  const table = fileURLToPath(new URL('../../client/videoAssets/Germany/clips.json', import.meta.url));
  /** @type {Record<string, { videoIds: string[] }>} */
  const clips = existsSync(table) ? JSON.parse(readFileSync(table, 'utf8')) : {};
  const clipOf = new Map(Object.entries(clips).flatMap(([clip, { videoIds }]) => videoIds.map((id) => [id, clip])));
  const videoIds = new Set(
    unitsIn(Object.values(modules)).flatMap((id) => LUs[id]?.videoId ?? LUs[id]?.videoIds?.[0] ?? []),
  );
  return [...videoIds].flatMap((id) => (clipOf.has(id) ? { id, clip: clipOf.get(id) } : []));
}
