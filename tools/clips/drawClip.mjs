import { spawn } from 'node:child_process';
import { statSync } from 'node:fs';
import { text } from 'node:stream/consumers';
import { parentPort } from 'node:worker_threads';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { markOf } from './ownFiles.mjs';
import { drawSigner, HEIGHT, WIDTH } from './signer/drawSigner.mjs';
import { looks } from './signer/looks.mjs';
import { poseAt } from './signs/poseAt.mjs';
import { readSign } from './signs/readSign.mjs';
import { timelineOf } from './signs/timeline.mjs';

/** @typedef {{ name: string, signer: string, signed: import('./signs/signsOfUnit.mjs').Signed[], view: import('./signer/drawSigner.mjs').View, made?: string, files: string[] }} Clip `files`: the film and the still, or one of them */

const FRAME_RATE = 25;
const MOST_SECONDS = 4;
const MOST_BYTES = 25_000;
const QUALITY = 32;

sharp.concurrency(1);

/** Looking for fonts would take longer than the drawing. @param {string} frame */
const paint = (frame) => new Resvg(frame, { font: { loadSystemFonts: false } }).render().pixels;

/** Draws a clip's files, unless they were made of the very same frames; answers with the mark of those. */
parentPort?.on('message', async (/** @type {Clip} */ { signer, signed, view, made, files }) => {
  const timeline = timelineFor(signed);
  const look = looks[signer];
  const draw = (/** @type {number} */ time) => drawSigner(poseAt(timeline, time), look, view);
  const frames = Array.from({ length: Math.round(timeline.seconds * FRAME_RATE) }, (_, i) => draw(i / FRAME_RATE));
  const mark = markOf(frames.join());
  const [video, still] = ['.mp4', '.jpg'].map((kind) => files.find((file) => file.endsWith(kind)));
  if (mark !== made && video) {
    const pixels = frames.map(paint);
    for (let quality = QUALITY; ; quality += 2) {
      await encode(pixels, quality, video);
      if (statSync(video).size <= MOST_BYTES) break;
    }
  }
  if (mark !== made && still)
    await sharp(paint(draw(timeline.still)), { raw: { width: WIDTH, height: HEIGHT, channels: 4 } })
      .flatten()
      .jpeg({ quality: 64, mozjpeg: true })
      .toFile(still);
  parentPort?.postMessage(mark);
});

/** Sentences are signed faster than single signs, the long ones as fast as it takes. @param {Clip['signed']} signed */
function timelineFor(signed) {
  const signs = signed.map(({ sign, word }) => ({ sign: readSign(sign), word }));
  let tempo = signs.length > 1 ? 1.15 : 0.9;
  let timeline = timelineOf(signs, tempo);
  while (timeline.seconds > MOST_SECONDS) timeline = timelineOf(signs, (tempo *= 1.08));
  return timeline;
}

/** @param {Buffer[]} pixels @param {number} quality 0 is the best @param {string} file */
async function encode(pixels, quality, file) {
  const input = `-f rawvideo -pix_fmt rgba -s ${WIDTH}x${HEIGHT} -r ${FRAME_RATE} -i -`;
  const film = `-c:v libx264 -preset veryslow -tune animation -crf ${quality} -threads 1 -pix_fmt yuv420p`;
  const colours = '-colorspace smpte170m -color_primaries smpte170m -color_trc smpte170m';
  const settings = `-v error -y ${input} ${film} ${colours} -movflags +faststart -fflags +bitexact -f mp4`;
  const ffmpeg = spawn('ffmpeg', [...settings.split(' '), file]);
  const done = new Promise((resolve, reject) => ffmpeg.on('close', resolve).on('error', reject));
  for (const frame of pixels) ffmpeg.stdin.write(frame);
  ffmpeg.stdin.end();
  const complaint = await text(ffmpeg.stderr);
  if (await done) throw new Error(`ffmpeg: ${complaint}`);
}
