/**
 * Signers speak the word without a voice. Each sound as how far the mouth opens and how wide (1) or round (-1) it is.
 * @type {Record<string, [number, number]>}
 */
const SOUNDS = {
  ei: [0.6, 0.5],
  ai: [0.6, 0.5],
  eu: [0.4, -0.4],
  äu: [0.4, -0.4],
  au: [0.6, -0.2],
  ie: [0.25, 0.9],
  sch: [0.22, -0.8],
  ch: [0.2, 0.3],
  a: [0.85, 0.1],
  e: [0.42, 0.6],
  i: [0.28, 0.9],
  o: [0.5, -0.7],
  u: [0.26, -1],
  ä: [0.6, 0.5],
  ö: [0.42, -0.8],
  ü: [0.22, -1],
  y: [0.22, -0.9],
  m: [0, 0],
  b: [0, 0],
  p: [0, 0],
  f: [0.1, 0.2],
  v: [0.1, 0.2],
  w: [0.12, 0.1],
  l: [0.3, 0.3],
  r: [0.25, 0],
};
const SOUND = /ei|ai|eu|äu|au|ie|sch|ch|\p{L}/gu;

/** @param {string} word @param {number} go through the word, 0 to 1 @returns {[number, number]} */
export function mouthAt(word, go) {
  const sounds = (word.toLowerCase().match(SOUND) ?? [])
    .map((sound) => SOUNDS[sound])
    .filter(Boolean)
    .slice(0, 9);
  if (!sounds.length || go <= 0 || go >= 1) return [0, 0];
  const place = go * (sounds.length + 1) - 1;
  const before = sounds[Math.floor(place)] ?? [0, 0];
  const after = sounds[Math.floor(place) + 1] ?? [0, 0];
  const part = place - Math.floor(place);
  const soft = part * part * (3 - 2 * part);
  return [before[0] + (after[0] - before[0]) * soft, before[1] + (after[1] - before[1]) * soft];
}
