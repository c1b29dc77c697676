/*
 * Checks the planned sign clips in two ways: by working out poses and small pictures straight from
 * the signs, and by comparing the files on disk with the plan. The curriculum and the plan are
 * loaded once, and the tests that use them only read them. Several tests gather the offenders by
 * name and expect an empty list, so a failure says which signs or units to look at. The check of
 * the files needs what `make.mjs` writes, so that has to run again after the course changes.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { expect, test, vi } from 'vitest';
import { loadCurriculum } from '../curriculum/loadCurriculum.mjs';
import { filesOf, markOf, ownFiles } from './ownFiles.mjs';
import { planClips, viewOf } from './planClips.mjs';
import { bendArm } from './signer/bendArm.mjs';
import { placeIn } from './signer/drawHand.mjs';
import { armsOf, drawSigner, HEIGHT, VIEWS, WIDTH } from './signer/drawSigner.mjs';
import { length, sub } from './signer/geometry.mjs';
import { looks } from './signer/looks.mjs';
import { handAt } from './signs/handAt.mjs';
import { poseAt } from './signs/poseAt.mjs';
import { readSign } from './signs/readSign.mjs';
import { signs } from './signs/signs.mjs';
import { signsOfUnit } from './signs/signsOfUnit.mjs';
import { timelineOf } from './signs/timeline.mjs';

const folder = fileURLToPath(new URL('../../client/videoAssets/Germany/', import.meta.url));
const content = await loadCurriculum();
const clips = planClips(content);

// A thousand signs take a second or two, and far longer while other tests share the processor.
vi.setConfig({ testTimeout: 60_000 });

/** Smaller than any box of the app. @param {string} frame */
const paintSmall = (frame) =>
  new Resvg(frame, { font: { loadSystemFonts: false }, fitTo: { mode: 'width', value: 65 } }).render().pixels;

/** How far two films are apart, frame by frame, as a mean over all colours of all points (0 to 255). @param {Buffer} a @param {Buffer} b */
function difference(a, b) {
  // Both buffers must be equally long, or a missing byte turns the sum into NaN. The alpha bytes
  // count in the mean too.
  let sum = 0;
  for (let i = 0; i < a.length; i++) sum += Math.abs(a[i] - b[i]);
  return sum / a.length;
}

test('no elbow leaps from one frame to the next', () => {
  const leaps = [...signs].filter(([word, line]) => {
    const timeline = timelineOf([{ sign: readSign(line), word }], 1);
    // 25 frames a second, as in `drawClip.mjs`, so neighbouring poses are as far apart in time as
    // in a film.
    const elbows = Array.from({ length: Math.floor(timeline.seconds * 25) }, (_, frame) =>
      timeline.hands.map((keys, i) => {
        const side = i ? 1 : -1;
        // `elbow` is only a direction here; `bendArm` turns it into the place where the elbow
        // stands.
        const { wrist, elbow } = handAt(keys, frame / 25, side);
        return bendArm(side, wrist, elbow).elbow;
      }),
    );
    // The first frame has no predecessor. The limit of 80 is in the signer's units, in which an
    // upper arm is 96 long.
    return elbows.some(
      (pair, frame) => frame > 0 && pair.some((elbow, i) => length(sub(elbow, elbows[frame - 1][i])) > 80),
    );
  });
  expect(leaps).toEqual([]);
});

test('no hand leaves the square that every box of the app shows', () => {
  const isInside = (/** @type {import('./signer/drawSigner.mjs').View} */ view) => {
    const { left, top, width } = VIEWS[view];
    // The square is as wide as the picture is high. For `letter` that is 224 * 320 / 416, about
    // 172, around x = -32, so x may run from about -118 to 54 and y from 26 to 198.
    const height = (width * HEIGHT) / WIDTH;
    return ([x, y]) => Math.abs(x - left - width / 2) <= height / 2 && y >= top && y <= top + height;
  };
  // Keyed by view and sign, so a sign that many clips share is tried once for each view.
  const shown = new Map(
    clips.flatMap(({ signed, view }) => signed.map(({ sign }) => [`${view}: ${sign}`, { sign, view }])),
  );
  const leaving = [...shown].filter(([, { sign, view }]) => {
    const timeline = timelineOf([{ sign: readSign(sign), word: '' }], 1);
    // Samples run from the second key of the first hand until its last key begins, leaving out the
    // way in and out.
    const [from, until] = [timeline.hands[0][1].at, timeline.hands[0].at(-1)?.from ?? 0];
    const times = Array.from({ length: Math.ceil((until - from) / 0.15) }, (_, i) => from + i * 0.15);
    // `armsOf` gives the hands as they are drawn, after reach and wrist have been limited. The
    // second hand counts only if it has more than two keys.
    return times.some((time) =>
      armsOf(poseAt(timeline, time))
        .slice(0, timeline.hands[1].length > 2 ? 2 : 1)
        .some(({ hand }) => {
          const { fingers, thumb } = hand.hand;
          const joints = [...fingers.flatMap(([knuckle, , , tip]) => [knuckle, tip]), thumb[3]];
          return !joints.map(placeIn(hand)).every(isInside(view));
        }),
    );
  });
  expect(leaving.map(([name]) => name)).toEqual([]);
});

test('every letter and number can be told from the others', () => {
  const moments = [0.5, 0.75, 1, 1.25, 1.5];
  const isToldByFingers = (/** @type {string} */ id) => content.LUs[id].isLetter || content.LUs[id].isNumber;
  const films = Object.keys(content.LUs)
    .filter(isToldByFingers)
    .map((id) => {
      // The mouth says which it is, too, but whoever learns the hands must not need it.
      const signed = signsOfUnit(id, content.LUs).map(({ sign }) => ({ sign: readSign(sign), word: '' }));
      const timeline = timelineOf(signed, 1);
      // The same look for all, so that only the signing can make a difference, and each unit's own
      // view, since the camera's distance decides how well fingers show.
      const frames = moments.map((time) => drawSigner(poseAt(timeline, time), looks.lk, viewOf(content.LUs[id])));
      return { id, pixels: Buffer.concat(frames.map(paintSmall)) };
    });
  const alike = films.flatMap((one, i) =>
    films.slice(0, i).flatMap((other) => {
      const by = difference(one.pixels, other.pixels);
      // A frame is 65 by 50 points of 4 bytes, so five frames make 65,000 bytes, and 0.3 means a
      // total difference of 19,500.
      return by < 0.3 ? [`${other.id} and ${one.id}: ${by.toFixed(2)}`] : [];
    }),
  );
  // Without enough films the comparison would pass with nothing to compare.
  expect(films.length).toBeGreaterThan(55);
  expect(alike).toEqual([]);
});

test('the teacher of the chats is the same person in all her films', () => {
  const shown = Object.values(content.lessons).flatMap((lesson) =>
    lesson.lessonType === 'CHAT_LESSON' ? lesson.chatFlow.flatMap(({ lu }) => lu ?? []) : [],
  );
  const signers = shown.flat().map((id) => {
    const { videoId, videoIds = [] } = content.LUs[id];
    return clips.find((clip) => clip.videoIds.includes(videoId ?? videoIds[0]))?.signer;
  });
  expect(signers.length).toBeGreaterThan(3);
  expect(new Set(signers).size).toBe(1);
});

test('no two units of a lesson are signed alike', () => {
  const lookOf = (/** @type {string} */ id) =>
    signsOfUnit(id, content.LUs)
      .map(({ sign }) => sign)
      .join(' / ');
  const alike = Object.entries(content.lessons).flatMap(([lesson, { luIds = [] }]) => {
    const looks = luIds.flat().map((id) => [lookOf(id), id]);
    // Only later units are reported: of the looks A, B, A the third finds its first match at 0,
    // which is below 2. An id listed twice in a lesson is reported as well.
    return looks
      .filter(([look], i) => looks.findIndex((other) => other[0] === look) < i)
      .map(([, id]) => `${lesson}: ${id}`);
  });
  expect(alike).toEqual([]);
});

test('the clips are those of the course, and light', () => {
  const table = JSON.parse(readFileSync(`${folder}clips.json`, 'utf8'));
  const planned = Object.fromEntries(clips.map(({ name, videoIds }) => [name, videoIds]));
  expect(Object.fromEntries(Object.keys(table).map((name) => [name, table[name].videoIds]))).toEqual(planned);
  // `statSync` throws if a file is missing, so this also proves that each clip has both its film
  // and its still.
  for (const { name } of clips)
    for (const file of filesOf(folder, name)) expect(statSync(file).size).toBeGreaterThan(0);
  // Recordings put in the place of drawn files are left out, so the limits on size don't apply to
  // them.
  const drawn = clips.flatMap(({ name }) => ownFiles(folder, name, table)).map((file) => statSync(file).size);
  expect(Math.max(...drawn)).toBeLessThanOrEqual(25_000);
  expect(drawn.reduce((sum, size) => sum + size, 0)).toBeLessThan(26_000_000);
});

test('a recording that was put in the place of a drawn clip is nobody else’s to draw', () => {
  const dir = `${mkdtempSync(join(tmpdir(), 'clips-'))}/`;
  for (const kind of ['MP4s', 'JPGs']) mkdirSync(dir + kind);
  const table = { hello: { made: '', files: ['film', 'still'].map(markOf), videoIds: [] } };
  const [film, still] = filesOf(dir, 'hello');
  writeFileSync(film, 'film');
  // The still doesn't exist yet, and a missing file counts as ours to draw.
  expect(ownFiles(dir, 'hello', table)).toEqual([film, still]);
  writeFileSync(film, 'a recording');
  writeFileSync(still, 'still');
  expect(ownFiles(dir, 'hello', table)).toEqual([still]);
  // Both files exist now, and without an entry in the table no mark can show that they were drawn.
  expect(ownFiles(dir, 'hello', {})).toEqual([]);
  rmSync(dir, { recursive: true });
});
