import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { loadCurriculum } from '../curriculum/loadCurriculum.mjs';

const { modules, LUs, nonSignLUs } = await loadCurriculum();

/** Every meaning that the course shows as a picture. */
export const conceptIds = [
  ...new Set(Object.values({ ...LUs, ...nonSignLUs }).flatMap(({ conceptId }) => conceptId ?? [])),
];

/** The signs in the order in which learners meet them: their video ids, each with the name of its clip. */
export function signsByLesson() {
  const table = fileURLToPath(new URL('../../client/videoAssets/Germany/clips.json', import.meta.url));
  /** @type {Record<string, { videoIds: string[] }>} */
  const clips = existsSync(table) ? JSON.parse(readFileSync(table, 'utf8')) : {};
  const clipOf = new Map(Object.entries(clips).flatMap(([clip, { videoIds }]) => videoIds.map((id) => [id, clip])));

  /** What a part of the course shows, in its order: of a unit its main film, in a conversation the one that is named there. @returns {string[]} */
  const filmsIn = (/** @type {unknown} */ part) => {
    if (typeof part !== 'string') return Object.values(part ?? {}).flatMap(filmsIn);
    const unit = Object.hasOwn(LUs, part) ? LUs[part] : undefined;
    return [unit?.videoId ?? unit?.videoIds?.[0] ?? part].filter((id) => clipOf.has(id));
  };
  return [...new Set(filmsIn(Object.values(modules)))].map((id) => ({ id, clip: clipOf.get(id) }));
}
