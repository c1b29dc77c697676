/*
 * Turns each drawing sent to this worker into a GIF, JPEG or PNG file, picked by the ending of its
 * path. The SVG bodies become raw pixels in raster, and sharp encodes them. The path goes back
 * only once the file is written, because make.mjs takes that message as the sign to send the next
 * drawing.
 */
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { parentPort } from 'node:worker_threads';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { white } from './palette.mjs';

sharp.concurrency(1);
const require = createRequire(import.meta.url);
const fontFiles = ['700Bold/Nunito_700Bold.ttf', '900Black/Nunito_900Black.ttf'].map((file) =>
  require.resolve(`@expo-google-fonts/nunito/${file}`),
);

/** As many pixels as a phone's width shows of a square picture. Larger ones are drawn smaller, in their proportions. */
const mostPixels = 1170 ** 2;
const mostBytes = 60_000;

const raster = (
  /** @type {string} */ body,
  /** @type {number} */ w,
  /** @type {number} */ h,
  /** @type {string} */ ground,
) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}">${ground}${body}</svg>`;
  // Shrinks by the square root of the area ratio, so a 2340 × 1170 drawing becomes 1655 wide and a
  // 640 × 480 one keeps its 640. Very flat drawings still get one pixel.
  const width = Math.max(1, Math.round(w * Math.min(1, Math.sqrt(mostPixels / (w * h)))));
  const image = new Resvg(svg, {
    fitTo: { mode: 'width', value: width },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Nunito' },
  }).render();
  return sharp(image.pixels, { raw: { width: image.width, height: image.height, channels: 4, premultiplied: true } });
};

parentPort?.on('message', async ({ path, w, h, bodies }) => {
  if (path.endsWith('.gif')) {
    const frames = await Promise.all(
      bodies.map((/** @type {string} */ body) => raster(body, w, h, '').png().toBuffer()),
    );
    await sharp(frames, { join: { animated: true } })
      .gif({ delay: frames.map(() => 80), loop: 0 })
      .toFile(path);
  } else if (/jpe?g$/.test(path)) {
    const ground = `<rect width="100%" height="100%" fill="${white}"/>`;
    const image = raster(bodies[0], w, h, ground).flatten();
    let file = Buffer.alloc(0);
    // Stops at the first quality that falls under mostBytes. If even 46 is too large, that last
    // attempt is written all the same.
    for (const quality of [82, 70, 58, 46]) {
      file = await image.clone().jpeg({ quality, mozjpeg: true }).toBuffer();
      if (file.length < mostBytes) break;
    }
    writeFileSync(path, file);
  } else {
    await raster(bodies[0], w, h, '').png({ palette: true, quality: 95, effort: 4 }).toFile(path);
  }
  parentPort?.postMessage(path);
});
