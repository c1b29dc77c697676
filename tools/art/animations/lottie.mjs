import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';

const font = createRequire(import.meta.url).resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf');

/** @typedef {[a: number, b: number, c: number, d: number, e: number, f: number]} Matrix */
/** @typedef {[x: number, y: number]} Point */
/** Steady, or frames with the value reached there. @template T @typedef {T | [frame: number, value: T][]} Motion */

const round = (/** @type {number} */ value) => Math.round(value * 10) / 10;
const multiply = (/** @type {Matrix} */ [a, b, c, d, e, f], /** @type {Matrix} */ [g, h, i, j, k, l]) =>
  /** @type {Matrix} */ ([
    a * g + c * h,
    b * g + d * h,
    a * i + c * j,
    b * i + d * j,
    a * k + c * l + e,
    b * k + d * l + f,
  ]);

const color = (/** @type {string} */ hex) =>
  [1, 3, 5].map((at) => Math.round((Number.parseInt(hex.slice(at, at + 2), 16) / 255) * 1000) / 1000).concat(1);

/** A group's place. Players fail without any of its fields. */
export const still = {
  ty: 'tr',
  p: { a: 0, k: [0, 0] },
  a: { a: 0, k: [0, 0] },
  s: { a: 0, k: [100, 100] },
  r: { a: 0, k: 0 },
  o: { a: 0, k: 100 },
};

/** The outlines of a path that has only the commands M, L, Q, C and Z, as Lottie wants them: corners and their handles. */
function outlines(/** @type {string} */ d, /** @type {Matrix} */ [a, b, c, e, x0, y0]) {
  const at = (/** @type {number} */ x, /** @type {number} */ y) =>
    /** @type {Point} */ ([a * x + c * y + x0, b * x + e * y + y0]);
  /** @type {{ v: Point[], i: Point[], o: Point[], c: boolean }[]} */
  const found = [];
  const from = (/** @type {Point} */ [x, y], /** @type {Point} */ [ox, oy]) =>
    /** @type {Point} */ ([round(x - ox), round(y - oy)]);
  /** @type {Point} */
  let pen = [0, 0];
  for (const [, command = '', rest = ''] of d.matchAll(/([MLQCZ])([^MLQCZ]*)/g)) {
    const n = rest
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const points = /** @type {Point[]} */ (
      n.length > 1 ? Array.from({ length: n.length / 2 }, (_, k) => at(n[2 * k] ?? 0, n[2 * k + 1] ?? 0)) : []
    );
    const end = points.at(-1) ?? pen;
    if (command === 'M') found.push({ v: [], i: [], o: [], c: false });
    const shape = found.at(-1);
    if (!shape) continue;
    if (command === 'Z') {
      shape.c = true;
      // The last curve already ends where the shape began.
      const [first, last] = [shape.v[0], shape.v.at(-1)];
      if (first && last && shape.v.length > 1 && Math.hypot(first[0] - last[0], first[1] - last[1]) < 0.2) {
        shape.i[0] = shape.i.pop() ?? [0, 0];
        shape.v.pop();
        shape.o.pop();
      }
      continue;
    }
    let [leave, arrive] = [pen, end];
    if (command === 'C') [leave, arrive] = [points[0] ?? pen, points[1] ?? end];
    if (command === 'Q') {
      const [qx, qy] = points[0] ?? pen;
      leave = [pen[0] + (2 / 3) * (qx - pen[0]), pen[1] + (2 / 3) * (qy - pen[1])];
      arrive = [end[0] + (2 / 3) * (qx - end[0]), end[1] + (2 / 3) * (qy - end[1])];
    }
    if (command !== 'M') shape.o[shape.o.length - 1] = from(leave, pen);
    shape.v.push([round(end[0]), round(end[1])]);
    shape.i.push(command === 'M' ? [0, 0] : from(arrive, end));
    shape.o.push([0, 0]);
    pen = end;
  }
  return found.map(coarse);
}

/** Whole pixels do for all but the smallest shapes, and make the documents a third lighter. */
function coarse(/** @type {{ v: Point[], i: Point[], o: Point[], c: boolean }} */ shape) {
  const reach = [0, 1].map((axis) => {
    const side = shape.v.map((point) => point[axis] ?? 0);
    return Math.max(...side) - Math.min(...side);
  });
  if (Math.max(...reach) < 24) return shape;
  const whole = (/** @type {Point[]} */ points) => points.map(([x, y]) => [Math.round(x), Math.round(y)]);
  return { ...shape, v: whole(shape.v), i: whole(shape.i), o: whole(shape.o) };
}

/** Turns a drawing into Lottie shapes, the topmost first. */
export function shapes(/** @type {string} */ body) {
  // The renderer's own reading of the drawing knows nothing but groups and paths, letters included.
  const plain = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9">${body}</svg>`, {
    font: { fontFiles: [font], loadSystemFonts: false, defaultFontFamily: 'Nunito' },
  }).toString();
  /** @type {{ matrix: Matrix, opacity: number }[]} */
  const groups = [{ matrix: [1, 0, 0, 1, 0, 0], opacity: 1 }];
  const found = [];
  for (const [tag, name] of plain.matchAll(/<(\/?\w+)[^>]*>/g)) {
    const outer = groups.at(-1) ?? { matrix: /** @type {Matrix} */ ([1, 0, 0, 1, 0, 0]), opacity: 1 };
    const value = (/** @type {string} */ key) => tag.match(new RegExp(` ${key}="([^"]*)"`))?.[1];
    if (name === '/g') groups.pop();
    if (name === 'g') {
      const matrix = value('transform')
        ?.match(/-?[\d.e-]+/g)
        ?.map(Number);
      groups.push({
        matrix: matrix ? multiply(outer.matrix, /** @type {Matrix} */ (matrix)) : outer.matrix,
        opacity: outer.opacity * Number(value('opacity') ?? 1),
      });
    }
    if (name !== 'path') continue;
    const own = value('transform')
      ?.match(/-?[\d.e-]+/g)
      ?.map(Number);
    const matrix = own ? multiply(outer.matrix, /** @type {Matrix} */ (own)) : outer.matrix;
    const [a, b, c, d] = matrix;
    const paths = outlines(value('d') ?? '', matrix).map((k) => ({ ty: 'sh', ks: { a: 0, k } }));
    const opacity = (/** @type {string} */ key) => ({
      a: 0,
      k: Math.round(outer.opacity * Number(value(key) ?? 1) * 100),
    });
    const [fill, stroke] = [value('fill'), value('stroke')];
    const paint = [];
    if (stroke && stroke !== 'none') {
      const width = round(Number(value('stroke-width') ?? 1) * Math.sqrt(Math.abs(a * d - b * c)));
      paint.push({
        ty: 'st',
        c: { a: 0, k: color(stroke) },
        o: opacity('stroke-opacity'),
        w: { a: 0, k: width },
        lc: 2,
        lj: 2,
      });
    }
    if (fill !== 'none')
      paint.push({
        ty: 'fl',
        c: { a: 0, k: color(fill ?? '#000000') },
        o: opacity('fill-opacity'),
        r: value('fill-rule') === 'evenodd' ? 2 : 1,
      });
    found.unshift({ ty: 'gr', it: [...paths, ...paint, still] });
  }
  return found;
}

const isMotion = (/** @type {unknown} */ value) => Array.isArray(value) && Array.isArray(value[0]);

/** A value that stays, or eases from one key frame to the next. */
function motion(/** @type {any} */ value, convert = (/** @type {any} */ v) => v) {
  if (!isMotion(value)) return { a: 0, k: convert(value) };
  const soft = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };
  return {
    a: 1,
    k: value.map((/** @type {[number, any]} */ [t, v], /** @type {number} */ n) => ({
      t,
      s: [convert(v)].flat(),
      ...(n < value.length - 1 ? soft : {}),
    })),
  };
}

const mask = (/** @type {string} */ path) =>
  outlines(path, [1, 0, 0, 1, 0, 0]).map((k) => ({
    inv: false,
    mode: 'a',
    pt: { a: 0, k },
    o: { a: 0, k: 100 },
    x: { a: 0, k: 0 },
  }));

/**
 * A drawing that moves as one. `pivot` is the point that it turns and grows about; `move` shifts it from its place.
 * @typedef {{ name: string, body: string, pivot?: Point, turn?: Motion<number>, size?: Motion<number | Point>,
 *   move?: Motion<Point>, opacity?: Motion<number>, on?: string, within?: string }} Part `on` names the part that carries this one,
 *   `within` is a path outside which it isn't seen
 */

/** @typedef {{ w: number, h: number, frames: number, parts: Part[] }} Scene The lowest part comes first */

export function document(/** @type {Scene & { name: string }} */ { name, w, h, frames, parts }) {
  const number = (/** @type {string} */ part) => parts.findIndex((other) => other.name === part) + 1;
  const layers = parts.map(
    ({ body, pivot = [w / 2, h / 2], turn = 0, size = 1, move = [0, 0], opacity = 1, on, within, ...part }) => ({
      ty: 4,
      nm: part.name,
      ind: number(part.name),
      ...(on ? { parent: number(on) } : {}),
      ks: {
        a: { a: 0, k: [...pivot, 0] },
        p: motion(move, ([x, y]) => [round(pivot[0] + x), round(pivot[1] + y), 0]),
        r: motion(turn),
        s: motion(size, (s) => [...(Array.isArray(s) ? s : [s, s]).map((side) => side * 100), 100]),
        o: motion(opacity, (o) => o * 100),
      },
      ...(within ? { hasMask: true, masksProperties: mask(within) } : {}),
      shapes: shapes(body),
      ip: 0,
      op: frames,
      st: 0,
      sr: 1,
      ddd: 0,
      bm: 0,
    }),
  );
  return { v: '5.5.0', fr: 30, ip: 0, op: frames, w, h, nm: name, ddd: 0, assets: [], layers: layers.reverse() };
}
