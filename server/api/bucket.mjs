import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { fileIn, Refusal } from '../replies.mjs';

const client = fileURLToPath(new URL('../../client/', import.meta.url));
const clipFolder = `${client}videoAssets/Germany/`;
const longCaching = { cacheControl: 'public, max-age=604800' };

/** @type {Map<string, string> | undefined} Video id to the name of its clip */
let clipNames;

function clipNameOf(/** @type {string} */ videoId) {
  if (!clipNames) {
    const clips = JSON.parse(readFileSync(`${clipFolder}clips.json`, 'utf8'));
    clipNames = new Map(
      Object.keys(clips).flatMap((name) => clips[name].videoIds.map((/** @type {string} */ id) => [id, name])),
    );
  }
  return clipNames.get(videoId);
}

/** The sign's film or still, asked for by video id. @param {string} folder @param {string} kind */
const signMedia =
  (folder, kind) =>
  (/** @type {import('../routes.mjs').Call} */ { rest }) => {
    const name = rest.endsWith(kind) && clipNameOf(rest.slice(0, -kind.length));
    return name ? fileIn(`${clipFolder}${folder}`, name + kind, longCaching) : notFound();
  };

/** A picture that a designer laid beside the drawn ones wins. @param {import('../routes.mjs').Call} call */
function meaningPicture({ rest }) {
  const folder = ['meanings', 'drawn/meanings'].find((name) =>
    existsSync(fileIn(`${client}app/assets/${name}`, rest).path),
  );
  return folder ? fileIn(`${client}app/assets/${folder}`, rest, longCaching) : notFound();
}

function notFound() {
  throw new Refusal(404, 'Not found');
}

/** The edition's media bucket: sign films and stills by video id, pictures of meanings by concept id. @type {import('../routes.mjs').Routes} */
export const routes = {
  'GET /signs/medium-size/mp4-videos/*': signMedia('MP4s', '.mp4'),
  'GET /signs/medium-size/jpg-images/*': signMedia('JPGs', '.jpg'),
  'GET /signs/medium-size/*': notFound,
  'GET /lu-illustrations/png-images/*': meaningPicture,
  'GET /lu-illustrations/*': notFound,
};
