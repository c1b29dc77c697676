import { looks } from './signer/looks.mjs';
import { signsOfUnit } from './signs/signsOfUnit.mjs';

/** @typedef {{ name: string, signer: string, signed: import('./signs/signsOfUnit.mjs').Signed[], view: import('./signer/drawSigner.mjs').View, videoIds: string[] }} PlannedClip */

const signers = Object.keys(looks);

/** The initials at the end of the recording's name say who signs. @param {string} videoId */
const signerOf = (videoId) => videoId.match(/_([a-z]+)\d*\[/)?.[1] ?? '';

/** File names that every bundler and phone takes: "Have fun!" by lk → "have_fun_lk". @param {string} text */
const slug = (text) =>
  text
    .toLowerCase()
    .replace(/[äöü]/g, (letter) => ({ ä: 'ae', ö: 'oe', ü: 'ue' })[letter] ?? '')
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '')
    .slice(0, 44);

/** @param {import('./signs/signsOfUnit.mjs').Unit} unit @returns {import('./signer/drawSigner.mjs').View} */
export const viewOf = ({ isLetter, isFingerspelled, isNumber }) =>
  isLetter || isFingerspelled ? 'letter' : isNumber ? 'number' : 'whole';

/** One clip for each unit and signer; takes of one unit by one signer share it. @param {import('../../client/app/curriculum/contentTypes').ContentData} content */
export function planClips({ LUs }) {
  const clips = /** @type {Map<string, PlannedClip>} */ (new Map());
  const owners = new Map();
  for (const [id, unit] of Object.entries(LUs)) {
    for (const videoId of [unit.videoId ?? [], unit.videoIds ?? []].flat()) {
      const initials = signerOf(videoId);
      const signer = looks[initials] ? initials : signers[videoId.length % signers.length];
      const name = `${slug(id)}_${signer}`;
      const owner = owners.get(name) ?? id;
      if (owner !== id) throw new Error(`"${id}" and "${owner}" would share the clip ${name}`);
      owners.set(name, id);
      const clip = clips.get(name) ?? { name, signer, signed: signsOfUnit(id, LUs), view: viewOf(unit), videoIds: [] };
      clip.videoIds.push(videoId);
      clips.set(name, clip);
    }
  }
  return [...clips.values()];
}
