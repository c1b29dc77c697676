// Draws the sign clips and their stills into client/videoAssets/Germany/ and writes which clip belongs to which video id.
// Only clips whose pictures changed are encoded anew. Needs ffmpeg (Debian: `apt-get install ffmpeg`).
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { loadCurriculum } from '../curriculum/loadCurriculum.mjs';
import { planClips } from './planClips.mjs';

const folder = fileURLToPath(new URL('../../client/videoAssets/Germany/', import.meta.url));
const tableFile = `${folder}clips.json`;
const [videos, stills] = ['MP4s', 'JPGs'].map((name) => `${folder}${name}/`);
for (const dir of [videos, stills]) mkdirSync(dir, { recursive: true });

/** @type {Record<string, { made: string, videoIds: string[] }>} */
const before = existsSync(tableFile) ? JSON.parse(readFileSync(tableFile, 'utf8')) : {};
const clips = planClips(await loadCurriculum());

const table = /** @type {typeof before} */ ({});
for (const { name, videoIds } of clips) table[name] = { made: '', videoIds };
let changed = 0;
const queue = clips.map(({ name, signer, signed }) => {
  const [video, still] = [`${videos}${name}.mp4`, `${stills}${name}.jpg`];
  const made = existsSync(video) && existsSync(still) ? before[name]?.made : undefined;
  return { name, signer, signed, made, video, still };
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
          table[clip.name].made = made;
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

for (const dir of [videos, stills]) {
  for (const file of readdirSync(dir)) if (!table[file.replace(/\.\w+$/, '')]) rmSync(dir + file);
}
const rows = Object.entries(table).map(([name, clip]) => `  ${JSON.stringify(name)}: ${JSON.stringify(clip)}`);
writeFileSync(tableFile, `{\n${rows.join(',\n')}\n}\n`);
console.log(`Clips: ${changed} of ${clips.length} drawn`);
