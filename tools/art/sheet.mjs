// Lays all drawn pictures beside each other, and each animation at several moments, to look at them together:
// node tools/art/sheet.mjs FOLDER
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';

/**
 * The first two arguments are node and this script. Without a folder the sheets land in the
 * current one.
 */
const [out = '.'] = process.argv.slice(2);
/**
 * The slash at the end stays in the path, so folder names can be joined on directly below.
 */
const drawn = fileURLToPath(new URL('../../client/app/assets/drawn/', import.meta.url));
const player = createRequire(import.meta.url).resolve('lottie-web/build/player/lottie_light.js');
/**
 * Moments are sixths of the running time from 0 to 5/6; the very end isn't shown.
 */
const moments = 6;

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
});
const page = await browser.newPage({ viewport: { width: 1500, height: 900 } });

/** Shows the cells on a checked ground, on which white and see-through parts can be told apart. */
async function shoot(/** @type {string} */ file, /** @type {string} */ cells) {
  // This replaces the whole document, so the sheet before it is gone and the player has to be
  // added anew after it.
  await page.setContent(`<style>
    body { display: flex; flex-wrap: wrap; gap: 10px; margin: 10px; font: 10px sans-serif; background: #e9ecef }
    figure { width: 138px; margin: 0; overflow-wrap: anywhere }
    img, .player { width: 138px; height: 138px; object-fit: contain; background: repeating-conic-gradient(#fff 0 25%, #f4f5f6 0 50%) 0 0/16px 16px }
  </style>${cells}`);
  await page.addScriptTag({ path: player });
  // Runs in the browser, where this module's variables don't exist: animation and moment come in
  // through the data attributes. A sheet without players skips the loop.
  await page.evaluate(async () => {
    const { lottie } = /** @type {any} */ (globalThis);
    for (const place of document.querySelectorAll('.player')) {
      const { animation = '', moment = 0 } = /** @type {HTMLElement} */ (place).dataset;
      const animationData = JSON.parse(animation);
      const shown = lottie.loadAnimation({ container: place, renderer: 'svg', autoplay: false, animationData });
      // op is the frame at which the animation ends, and true asks for a frame, not milliseconds.
      // With op = 60 the moments are frames 0, 10, 20, 30, 40 and 50.
      shown.goToAndStop(animationData.op * Number(moment), true);
    }
  });
  await page.screenshot({ path: `${out}/${file}.png`, fullPage: true });
}

const figure = (/** @type {string} */ picture, /** @type {string} */ name) =>
  `<figure>${picture}<figcaption>${name}</figcaption></figure>`;

mkdirSync(out, { recursive: true });
// Each folder has to exist, or reading it throws. The sheets share one page, so each is awaited
// before the next.
for (const folder of ['screenAssets', 'moduleIcons', 'collectionIcons', 'headBeads', 'app']) {
  const cells = readdirSync(drawn + folder).map((file) => {
    const kind = file.split('.').at(-1);
    // The picture travels inside the markup, so the page has no file to load.
    return figure(`<img src="data:image/${kind};base64,${readFileSync(`${drawn}${folder}/${file}`, 'base64')}">`, file);
  });
  await shoot(folder, cells.join(''));
}
const animations = readdirSync(`${drawn}animations`).flatMap((file) => {
  // The JSON sits in an attribute between double quotes and would end at its first own quote; the
  // browser turns the entities back before dataset is read.
  const text = readFileSync(`${drawn}animations/${file}`, 'utf8').replaceAll('"', '&quot;');
  return Array.from({ length: moments }, (_, n) =>
    figure(`<div class="player" data-animation="${text}" data-moment="${n / moments}"></div>`, file),
  );
});
await shoot('animations', animations.join(''));
await browser.close();
console.log(`Contact sheets in ${out}`);
