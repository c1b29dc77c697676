// Draws the app's pictures and animations into client/app/assets/drawn/ and writes the tables by which the app finds
// them. Only what changed since the last run is drawn.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { animations } from './animations/index.mjs';
import { drawings } from './drawings.mjs';
import { writeRegistries } from './registries.mjs';
import { writeChanged } from './writeChanged.mjs';

const folder = fileURLToPath(new URL('../../client/app/assets/drawn/', import.meta.url));
const manifestFile = `${folder}made.json`;
const painter = new URL('./paint.mjs', import.meta.url);

/** Each file with the hash of what it was drawn from. @returns {Record<string, string>} */
function readManifest() {
  try {
    return JSON.parse(readFileSync(manifestFile, 'utf8'));
  } catch {
    // None yet, or another run is writing it: draw everything.
    return {};
  }
}
const made = readManifest();
const tools = readFileSync(painter, 'utf8');

const wanted = drawings().map((drawing) => ({
  ...drawing,
  path: folder + drawing.file,
  hash: createHash('sha1').update(tools).update(JSON.stringify(drawing)).digest('base64'),
}));
const changed = wanted.filter(({ file, path, hash }) => made[file] !== hash || !existsSync(path));

for (const dir of new Set(wanted.map(({ path }) => dirname(path)))) mkdirSync(dir, { recursive: true });
for (const file of Object.keys(made))
  if (!wanted.some((drawing) => drawing.file === file)) rmSync(folder + file, { force: true });

/** Each painter takes the next drawing as soon as it is free. */
const queue = [...changed];
await Promise.all(
  Array.from({ length: Math.min(availableParallelism(), queue.length) }, () => {
    const worker = new Worker(painter);
    return new Promise((resolve, reject) => {
      const next = () => {
        const drawing = queue.shift();
        if (drawing) worker.postMessage(drawing);
        else worker.terminate().then(resolve);
      };
      worker.on('message', next);
      worker.on('error', reject);
      next();
    });
  }),
);

for (const [id, document] of Object.entries(animations())) {
  writeChanged(`${folder}animations/${id}.json`, JSON.stringify(document));
}
writeRegistries();
writeChanged(manifestFile, JSON.stringify(Object.fromEntries(wanted.map(({ file, hash }) => [file, hash]))));
console.log(`Art: ${changed.length} of ${wanted.length} pictures drawn`);
