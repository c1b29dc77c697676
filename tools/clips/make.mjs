// Draws the sign clips and their stills into client/videoAssets/Germany/ and writes which clip belongs to which video id.
// Only clips whose pictures changed are encoded anew; files that weren't drawn here are left alone.
// Needs ffmpeg (Debian: `apt-get install ffmpeg`).
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { loadCurriculum } from '../curriculum/loadCurriculum.mjs';
import { markOf, ownFiles } from './ownFiles.mjs';
import { planClips } from './planClips.mjs';

const folder = fileURLToPath(new URL('../../client/videoAssets/Germany/', import.meta.url));
const tableFile = `${folder}clips.json`;
for (const kind of ['MP4s', 'JPGs']) mkdirSync(folder + kind, { recursive: true });

/** @type {import('./ownFiles.mjs').ClipTable} */
const before = existsSync(tableFile) ? JSON.parse(readFileSync(tableFile, 'utf8')) : {};
const clips = planClips(await loadCurriculum());

const table = /** @type {typeof before} */ ({});
for (const { name, videoIds } of clips) table[name] = { made: '', files: [], videoIds };
let changed = 0;
const queue = clips.flatMap(({ name, signer, signed, view }) => {
  const files = ownFiles(folder, name, before);
  const made = files.every(existsSync) ? before[name]?.made : undefined;
  return files.length ? [{ name, signer, signed, view, made, files }] : [];
});

/** Each worker takes the next clip as soon as it is free. */
await Promise.all(
  Array.from({ length: Math.min(availableParallelism(), queue.length) }, () => {
    const worker = new Worker(new URL('./drawClip.mjs', import.meta.url));
    return new Promise((resolve, reject) => {
      const next = () => {
        const clip = queue.shift();
        if (!clip) return worker.terminate().then(resolve);
        worker.once('message', (made) => {
          const files = clip.files.map((file) => markOf(readFileSync(file)));
          Object.assign(table[clip.name], { made, files });
          if (made !== clip.made) changed++;
          next();
        });
        worker.postMessage(clip);
      };
      worker.on('error', reject);
      next();
    });
  }),
);

for (const name of Object.keys(before).filter((name) => !table[name]))
  for (const file of ownFiles(folder, name, before)) rmSync(file, { force: true });
const rows = Object.entries(table).map(([name, clip]) => `  ${JSON.stringify(name)}: ${JSON.stringify(clip)}`);
writeFileSync(tableFile, `{\n${rows.join(',\n')}\n}\n`);
console.log(`Clips: ${changed} of ${clips.length} drawn`);
