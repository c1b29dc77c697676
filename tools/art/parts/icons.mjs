import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
/** @typedef {{ icons: Record<string, { body: string, width?: number, height?: number }> }} IconSet */
/** @type {IconSet} Flat pictures of things, 32 × 32 */
const things = require('@iconify-json/fluent-emoji-flat/icons.json');
/** @type {IconSet} Flags, 640 × 480 */
const flags = require('@iconify-json/flag/icons.json');
/** @type {IconSet} Line icons, 256 × 256 */
const signs = require('@iconify-json/ph/icons.json');

function find(/** @type {IconSet} */ set, /** @type {string} */ name) {
  const icon = set.icons[name];
  if (!icon) throw new Error(`No icon ${name}`);
  return icon.body;
}

export const rawThing = (/** @type {string} */ name) => find(things, name);
/** An interface icon in one colour, 256 × 256. */
export const sign = (/** @type {string} */ name, /** @type {string} */ color) =>
  find(signs, name).replaceAll('currentColor', color);

/** A country's flag by the country's two letters, in its own colours. */
export const flagOf = (/** @type {string} */ code) => ({ w: 640, h: 480, body: find(flags, `${code}-4x3`) });
