/*
 * Checks the packaged media on disk against the registries: how many there are, their proportions,
 * their weight and that the files exist. A loader called here gives a file path, which is why
 * results are cast to string.
 */
import { statSync } from 'node:fs';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { collectionIconTable } from './drawn/collectionIconTable';
import { headPictures } from './drawn/headPictures';
import { lottieRegistry } from './drawn/lottieRegistry';
import { moduleIconTable } from './drawn/moduleIconTable';
import { screenAssetRegistry } from './drawn/screenAssetRegistry';
import * as signMedia from './packagedSignMedia';

test('the registries hold every picture and animation', () => {
  const tables = { screenAssetRegistry, lottieRegistry, moduleIconTable, collectionIconTable, headPictures };
  // The counts follow the order of `tables`, so adding or removing an entry means changing its
  // number here.
  expect(Object.values(tables).map((table) => Object.keys(table).length)).toEqual([328, 13, 84, 84, 21]);
});

test('each picture is a light file of the proportions that screens lay out by', async () => {
  // Faults are gathered rather than thrown, so one run names every bad picture.
  const faults: string[] = [];
  let bytes = 0;
  for (const [id, { w, h, s }] of Object.entries(screenAssetRegistry)) {
    const file = s() as unknown as string;
    // For a picture with several frames `height` may span them all, so the height of one frame is
    // preferred. The width is then compared with the frame height times w / h: at a ratio of
    // 24.875 it may be 24.875 pixels off, as much as one pixel of height makes.
    const { width, height, pageHeight = height } = await sharp(file).metadata();
    // A whole pixel more or less
    if (Math.abs(width - (pageHeight * w) / h) > Math.max(1, w / h)) faults.push(`${id} is ${width} × ${pageHeight}`);
    const { size } = statSync(file);
    if (size > 60_000) faults.push(`${id} has ${size} bytes`);
    bytes += size;
  }
  expect(faults).toEqual([]);
  expect(bytes).toBeLessThan(8_000_000);
});

test('each animation has the registered proportions and something to play', async () => {
  for (const [id, { w, h, s }] of Object.entries(lottieRegistry)) {
    const { w: width, h: height, op, layers } = (await s()).default;
    // The id is on both sides so that a failure names the animation.
    expect([id, width / height, op > 0 && layers.length > 1]).toEqual([id, w / h, true]);
  }
});

test('the signs of the first lessons travel with the app, each film with its still', () => {
  const { jpgSources, mp4Sources, pngIllustrations } = signMedia;
  const videoIds = Object.keys(mp4Sources);
  expect([videoIds.length, Object.keys(jpgSources).length]).toEqual([43, 113]);
  // The first 43 stills must have the films' ids in the same order; the other 70 have no film.
  expect(Object.keys(jpgSources).slice(0, 43)).toEqual(videoIds);
  for (const load of [jpgSources, mp4Sources, pngIllustrations].flatMap((table) => Object.values(table))) {
    expect(statSync(load() as unknown as string).size).toBeGreaterThan(0);
  }
});
