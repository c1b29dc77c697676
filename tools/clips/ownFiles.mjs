import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';

/**
 * What clips.json says of each clip: a mark of the frames it was drawn from, the marks of the files as they were drawn, and
 * the recordings that it stands in for.
 * @typedef {Record<string, { made: string, files: string[], videoIds: string[] }>} ClipTable
 */

/** A clip's film and still. @param {string} folder @param {string} name */
export const filesOf = (folder, name) => [`${folder}MP4s/${name}.mp4`, `${folder}JPGs/${name}.jpg`];

/** @param {string | Buffer} content */
export const markOf = (content) => createHash('sha1').update(content).digest('base64url').slice(0, 12);

/** The files of a clip that are ours to draw or delete: a recording that somebody put in their place isn't. @param {string} folder @param {string} name @param {ClipTable} table */
export const ownFiles = (folder, name, table) =>
  filesOf(folder, name).filter((file) => !existsSync(file) || table[name]?.files.includes(markOf(readFileSync(file))));
