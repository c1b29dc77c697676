import { brown, coral, green, grey, ink, orange, purple, turquoise, white, yellow } from '../palette.mjs';

/** Red, green and blue from 0 to 255. @returns {[number, number, number]} */
function rgb(/** @type {string} */ hex) {
  const full = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  const part = (/** @type {number} */ at) => Number.parseInt(full.slice(at, at + 2), 16);
  return [part(1), part(3), part(5)];
}

/** Lightness and the two colour axes of OKLab, in which distances match what the eye sees. @returns {[number, number, number]} */
function lab(/** @type {string} */ hex) {
  const linear = (/** @type {number} */ part) => (part <= 10 ? part / 3295 : ((part / 255 + 0.055) / 1.055) ** 2.4);
  const [r, g, b] = /** @type {[number, number, number]} */ (rgb(hex).map(linear));
  const l = Math.cbrt(0.4122 * r + 0.5363 * g + 0.0514 * b);
  const m = Math.cbrt(0.2119 * r + 0.6807 * g + 0.1074 * b);
  const s = Math.cbrt(0.0883 * r + 0.2817 * g + 0.6299 * b);
  return [
    0.2105 * l + 0.7936 * m - 0.0041 * s,
    1.978 * l - 2.4286 * m + 0.4506 * s,
    0.0259 * l + 0.7828 * m - 0.8087 * s,
  ];
}

const house = [turquoise, orange, yellow, green, coral, purple, grey, brown]
  .flatMap((family) => Object.values(family))
  .concat(ink, white)
  .map((color) => ({ color, lab: lab(color) }));

const blues = [...Object.values(turquoise), ink, white, grey.pale, grey.light];

/** @type {Map<string, string>} */
const known = new Map();

function nearest(/** @type {string} */ hex) {
  const found = known.get(hex);
  if (found) return found;
  const [l, a, b] = lab(hex);
  // Hue counts more than lightness: a red thing stays red.
  const far = (/** @type {[number, number, number]} */ [l2, a2, b2]) =>
    (l - l2) ** 2 * 0.7 + (a - a2) ** 2 * 1.6 + (b - b2) ** 2 * 1.6;
  // What is blue in the set, water and glass above all, is turquoise in this house.
  const [red, greenPart, blue] = rgb(hex);
  const choice = red < greenPart && blue >= greenPart ? house.filter(({ color }) => blues.includes(color)) : house;
  const { color } = choice.reduce((best, next) => (far(next.lab) < far(best.lab) ? next : best));
  known.set(hex, color);
  return color;
}

const anyColor = /#(?:[0-9a-f]{6}|[0-9a-f]{3})\b/gi;

/** The drawing in the house colours; those in `kept` stay as they are. */
export const inHouseColors = (/** @type {string} */ body, /** @type {string[]} */ kept = []) =>
  body.replace(anyColor, (hex) => (kept.includes(hex) ? hex : nearest(hex.toLowerCase())));

/** The drawing as if behind a thin white paper. */
export const veiled = (/** @type {string} */ body, share = 0.45) =>
  body.replace(anyColor, (hex) => {
    return `#${rgb(hex)
      .map((part) =>
        Math.round(part + (255 - part) * share)
          .toString(16)
          .padStart(2, '0'),
      )
      .join('')}`;
  });

const tones = [grey.dark, grey.dark, grey.dark, grey.deep, grey.main, grey.light];

/** The drawing in greys, for what is switched off. */
export const inPaperTones = (/** @type {string} */ body) =>
  body.replace(anyColor, (hex) => {
    const [lightness = 0] = lab(hex.toLowerCase());
    return tones[Math.min(5, Math.floor(lightness * 6.2))] ?? white;
  });
