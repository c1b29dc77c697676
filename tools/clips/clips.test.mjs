import { readdirSync, readFileSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { loadCurriculum } from '../curriculum/loadCurriculum.mjs';
import { planClips } from './planClips.mjs';
import { bendArm } from './signer/bendArm.mjs';
import { length, sub } from './signer/geometry.mjs';
import { poseAt } from './signs/poseAt.mjs';
import { readSign } from './signs/readSign.mjs';
import { signs } from './signs/signs.mjs';
import { signsOfUnit } from './signs/signsOfUnit.mjs';
import { timelineOf } from './signs/timeline.mjs';

const folder = fileURLToPath(new URL('../../client/videoAssets/Germany/', import.meta.url));
const content = await loadCurriculum();

test('no elbow leaps from one frame to the next', () => {
  const leaps = [...signs].filter(([word, line]) => {
    const timeline = timelineOf([{ sign: readSign(line), word }], 1);
    const elbows = Array.from({ length: Math.floor(timeline.seconds * 25) }, (_, frame) =>
      poseAt(timeline, frame / 25).hands.map(({ wrist, elbow }, i) => bendArm(i ? 1 : -1, wrist, elbow).elbow),
    );
    return elbows.some(
      (pair, frame) => frame > 0 && pair.some((elbow, i) => length(sub(elbow, elbows[frame - 1][i])) > 80),
    );
  });
  expect(leaps).toEqual([]);
});

test('no two units of a lesson are signed alike', () => {
  const lookOf = (/** @type {string} */ id) =>
    signsOfUnit(id, content.LUs)
      .map(({ sign }) => sign)
      .join(' / ');
  const alike = Object.entries(content.lessons).flatMap(([lesson, { luIds = [] }]) => {
    const looks = luIds.flat().map((id) => [lookOf(id), id]);
    return looks
      .filter(([look], i) => looks.findIndex((other) => other[0] === look) < i)
      .map(([, id]) => `${lesson}: ${id}`);
  });
  expect(alike).toEqual([]);
});

test('the clips are those of the course, and light', () => {
  const table = JSON.parse(readFileSync(`${folder}clips.json`, 'utf8'));
  const planned = Object.fromEntries(planClips(content).map(({ name, videoIds }) => [name, videoIds]));
  expect(Object.fromEntries(Object.keys(table).map((name) => [name, table[name].videoIds]))).toEqual(planned);
  const sizes = ['MP4s/', 'JPGs/'].map((kind) =>
    readdirSync(folder + kind).map((file) => statSync(folder + kind + file).size),
  );
  expect(Math.max(...sizes.flat())).toBeLessThanOrEqual(25_000);
  expect(sizes.flat().reduce((sum, size) => sum + size, 0)).toBeLessThan(25_000_000);
});
