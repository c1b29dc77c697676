import { Resvg } from '@resvg/resvg-js';
import { coral, ink, orange, skins, turquoise, yellow } from '../palette.mjs';
import { box, circle, group, line, path } from '../svg.mjs';
import { dogHead, sittingDog } from './dog.mjs';
import { inSkin } from './hands.mjs';
import { rawThing, sign } from './icons.mjs';
import { person, signer, signing } from './person.mjs';
import { inHouseColors } from './recolor.mjs';

/** @typedef {{ w: number, h: number, body: string }} Sprite A drawing and its extent */

/** Sets a sprite with its middle on a point, `width` wide. */
export const set = (
  /** @type {Sprite} */ { w, h, body },
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ width,
  { turn = 0, flip = false } = {},
) => {
  const k = width / w;
  return group(
    `translate(${x} ${y}) rotate(${turn}) scale(${flip ? -k : k} ${k}) translate(${-w / 2} ${-h / 2})`,
    body,
  );
};

/** @type {Map<string, Sprite>} */
const measured = new Map();

/** A drawing of any extent as a sprite with a narrow margin. */
export function tight(/** @type {string} */ body) {
  const known = measured.get(body);
  if (known) return known;
  const extent = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1">${body}</svg>`).getBBox();
  if (!extent) throw new Error('Nothing is drawn');
  const margin = extent.width * 0.015;
  const [x, y] = [extent.x - margin, extent.y - margin];
  const sprite = {
    w: extent.width + 2 * margin,
    h: extent.height + 2 * margin,
    body: group(`translate(${-x} ${-y})`, body),
  };
  measured.set(body, sprite);
  return sprite;
}

export const joy = (
  /** @type {import('./dog.mjs').Mood} */ mood = 'neutral',
  /** @type {Parameters<typeof sittingDog>[1]} */ more = {},
) => tight(sittingDog(mood, more));
export const joysHead = (/** @type {import('./dog.mjs').Mood} */ mood = 'neutral', extra = '') =>
  tight(dogHead(mood, extra));
export const signerIn = (
  /** @type {import('./person.mjs').Pose} */ pose = 'wave',
  /** @type {Partial<import('./person.mjs').Look>} */ look = {},
) => ({ w: 660, h: 650, body: group('translate(330 214)', signing({ ...signer, face: 'happy', ...look }, pose)) });

/** A head and shoulders in a round picture. */
export const portrait = (/** @type {import('./person.mjs').Look} */ look, ground = yellow.light) => ({
  w: 400,
  h: 400,
  body: `<clipPath id="round"><circle cx="200" cy="200" r="200"/></clipPath><g clip-path="url(#round)">${circle(200, 200, 200, ground)}${group('translate(200 194) scale(.98)', person(look))}</g>`,
});

export const thing = (/** @type {string} */ name) => ({ w: 32, h: 32, body: inHouseColors(rawThing(name)) });
/** A hand in skin colour. */
export const handSign = (/** @type {string} */ name, /** @type {import('./hands.mjs').Skin} */ skin = 'light') => ({
  w: 32,
  h: 32,
  body: inHouseColors(inSkin(rawThing(name), skin), Object.values(skins[skin])),
});
export const icon = (/** @type {string} */ name, /** @type {string} */ color) => ({
  w: 256,
  h: 256,
  body: sign(name, color),
});
/** A line icon whose inside is filled. */
export const filled = (/** @type {string} */ name, /** @type {string} */ fill, color = ink) => ({
  w: 256,
  h: 256,
  body: sign(`${name}-duotone`, color).replace(/(<path )([^>]*?) opacity="\.2"/, `$1$2 style="fill:${fill}"`),
});

export const flame = (outer = coral.main, inner = yellow.main) => ({
  w: 96,
  h: 128,
  body:
    path(
      'M50,3 C56,30 90,46 91,84 C92,110 72,126 48,126 C24,126 4,110 5,83 C6,62 18,54 25,37 C29,46 33,50 39,51 C46,38 41,18 50,3 Z',
      outer,
    ) +
    path(
      'M50,60 C54,74 69,80 69,98 C69,112 60,120 48,120 C36,120 27,112 27,99 C27,88 35,84 39,74 C42,78 44,79 46,79 C49,74 48,66 50,60 Z',
      inner,
    ),
});

export const sparkle = (color = yellow.main) => ({
  w: 100,
  h: 100,
  body: path('M50,0 C54,32 68,46 100,50 C68,54 54,68 50,100 C46,68 32,54 0,50 C32,46 46,32 50,0 Z', color),
});

const partyColors = [turquoise.main, orange.main, yellow.main, coral.main, turquoise.deep];

/**
 * Sparkles and confetti in a ring around the middle of a w × h field; the same seed gives the same ring. None falls
 * within `free`: the shares of width and height at which something else stands, and how far it reaches.
 */
export function confetti(
  /** @type {number} */ w,
  /** @type {number} */ h,
  { seed = 1, count = 16, size = 0.05, inner = 0.8, free = [-1, -1, 0] } = {},
) {
  let state = seed * 7919;
  const random = () => (state = (state * 16807) % 2147483647) / 2147483647;
  const unit = Math.min(w, h) * size;
  return Array.from({ length: count }, (_, n) => {
    const angle = ((n + random() * 0.6) / count) * 2 * Math.PI;
    const reach = (inner + random() * (0.92 - inner)) / 2;
    const [x, y] = [w / 2 + Math.cos(angle) * w * reach, h / 2 + Math.sin(angle) * h * reach];
    const [freeX = 0, freeY = 0, gap = 0] = free;
    if (Math.hypot(x / w - freeX, y / h - freeY) < gap) return '';
    const color = partyColors[n % partyColors.length] ?? ink;
    if (n % 3 === 0) return set(sparkle(color), x, y, unit * 1.9);
    if (n % 3 === 1) return circle(x, y, unit * 0.42, color);
    return group(
      `translate(${x} ${y}) rotate(${random() * 180})`,
      line(`M${-unit * 0.5},0 Q0,${-unit * 0.6} ${unit * 0.5},0`, unit * 0.36, color),
    );
  }).join('');
}

/** A ground with round corners out of which half figures rise: only its lower edge cuts them. */
export function risingFrom(
  /** @type {{ x: number, y: number, w: number, h: number, r?: number }} */ { x, y, w, h, r = Math.min(w, h) / 2 },
  /** @type {string} */ ground,
  /** @type {string} */ figures,
) {
  const [left, right, top, bottom] = [x - w / 2, x + w / 2, y - h / 2, y + h / 2];
  const id = `rise${[x, y, w, h].map(Math.round).join('-')}`;
  const cut = `M${left - w},${top - h} H${right + w} V${bottom - r} H${right} A${r},${r} 0 0 1 ${right - r},${bottom} H${left + r} A${r},${r} 0 0 1 ${left},${bottom - r} H${left - w} Z`;
  return `${box(left, top, w, h, r, ground)}<clipPath id="${id}"><path d="${cut}"/></clipPath><g clip-path="url(#${id})">${figures}</g>`;
}

/** Short strokes that fan out from a point. */
export const rays = (
  /** @type {number} */ x,
  /** @type {number} */ y,
  { from = 100, to = 140, start = -150, end = -30, count = 5, color = turquoise.main, width = 12 } = {},
) =>
  Array.from({ length: count }, (_, n) => {
    const angle = ((start + ((end - start) * n) / (count - 1)) * Math.PI) / 180;
    const at = (/** @type {number} */ r) => `${x + Math.cos(angle) * r},${y + Math.sin(angle) * r}`;
    return line(`M${at(from)} L${at(to)}`, width, color);
  }).join('');

/** A medal on a ribbon; what it shows stands in its middle. */
export const medal = (
  /** @type {string} */ rim,
  /** @type {string} */ face,
  /** @type {string} */ shade,
  /** @type {Sprite} */ shows,
) => ({
  w: 400,
  h: 400,
  body:
    path('M120,210 L84,384 L140,356 L176,396 L206,240 Z', turquoise.deep) +
    path('M280,210 L316,384 L260,356 L224,396 L194,240 Z', turquoise.main) +
    scallops(200, 170, 164, rim) +
    circle(200, 170, 126, face) +
    path('M200,44 A126,126 0 0 1 200,296 A140,140 0 0 0 200,44 Z', shade) +
    set(shows, 200, 170, 112),
});

/** A disc with a wavy rim. */
export function scallops(
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ r,
  /** @type {string} */ color,
  count = 12,
) {
  const bump = (r * Math.PI) / count;
  return (
    circle(x, y, r - bump * 0.55, color) +
    Array.from({ length: count }, (_, n) => {
      const angle = (n / count) * 2 * Math.PI;
      return circle(x + Math.cos(angle) * (r - bump), y + Math.sin(angle) * (r - bump), bump, color);
    }).join('')
  );
}

/** Words in the app's own letters. */
export const words = (
  /** @type {string} */ text,
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ size,
  color = ink,
  anchor = 'middle',
  weight = 900,
) =>
  `<text x="${x}" y="${y}" font-family="Nunito" font-weight="${weight}" font-size="${size}" text-anchor="${anchor}" fill="${color}">${text}</text>`;
