/** Flat outlines that the signer is put together from. @typedef {[number, number, number]} Disc x, y, radius */

const n = (/** @type {number} */ x) => Math.round(x * 10) / 10;

/** A limb: two discs and what lies between them. @param {Disc} from @param {Disc} to */
export function limb([x1, y1, r1], [x2, y2, r2]) {
  const gap = Math.hypot(x2 - x1, y2 - y1);
  if (gap <= Math.abs(r1 - r2) + 0.05) return r1 > r2 ? disc([x1, y1, r1]) : disc([x2, y2, r2]);
  const way = Math.atan2(y2 - y1, x2 - x1);
  const lean = Math.acos((r1 - r2) / gap);
  const at = (/** @type {number} */ x, /** @type {number} */ y, /** @type {number} */ r, /** @type {number} */ a) =>
    `${n(x + r * Math.cos(a))} ${n(y + r * Math.sin(a))}`;
  return (
    `M${at(x1, y1, r1, way + lean)}A${n(r1)} ${n(r1)} 0 ${lean < Math.PI / 2 ? 1 : 0} 1 ${at(x1, y1, r1, way - lean)}` +
    `L${at(x2, y2, r2, way - lean)}A${n(r2)} ${n(r2)} 0 ${lean > Math.PI / 2 ? 1 : 0} 1 ${at(x2, y2, r2, way + lean)}Z`
  );
}

/** @param {Disc} disc */
export const disc = ([x, y, r]) =>
  `M${n(x - r)} ${n(y)}A${n(r)} ${n(r)} 0 1 1 ${n(x + r)} ${n(y)}A${n(r)} ${n(r)} 0 1 1 ${n(x - r)} ${n(y)}Z`;

/** The tight skin around some discs. @param {Disc[]} discs */
export function around(discs) {
  const points = discs.flatMap(([x, y, r]) =>
    Array.from({ length: 18 }, (_, i) => [x + r * Math.cos((i * Math.PI) / 9), y + r * Math.sin((i * Math.PI) / 9)]),
  );
  points.sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (/** @type {number[][]} */ sorted) => {
    const kept = /** @type {number[][]} */ ([]);
    for (const p of sorted) {
      for (
        let a = kept.at(-2), b = kept.at(-1);
        a && b && (b[0] - a[0]) * (p[1] - a[1]) <= (b[1] - a[1]) * (p[0] - a[0]);
        a = kept.at(-2), b = kept.at(-1)
      )
        kept.pop();
      kept.push(p);
    }
    return kept.slice(0, -1);
  };
  return `M${[...half(points), ...half(points.reverse())].map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}Z`;
}

/** Shapes as one flat piece with one line around it. @param {string} path @param {string} fill @param {string} line */
export const piece = (path, fill, line, weight = 1.6) =>
  `<path d="${path}" fill="${line}" stroke="${line}" stroke-width="${weight * 2}" stroke-linejoin="round"/><path d="${path}" fill="${fill}"/>`;
