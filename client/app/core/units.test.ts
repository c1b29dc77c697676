/*
 * Checks the size, font, height, random and colour helpers against fixed numbers. A fake screen
 * stands behind the platform module: a test sets its fields, imports the helper anew, and calls
 * `screen.listener()` to announce a change.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { mixColours } from './mixColours';
import { randomInt } from './randomInt';

/**
 * Hoisted because `vi.mock` moves above the imports and its factory reads this object.
 */
const screen = vi.hoisted(() => ({
  width: 375,
  height: 812,
  full: 812,
  statusBar: 0,
  hasKeyboard: true,
  listener: () => {},
}));
vi.mock('@/platform/screen', () => ({
  getWindow: () => ({ width: screen.width, height: screen.height }),
  getScreen: () => ({ width: screen.width, height: screen.full }),
  getStatusBarHeight: () => screen.statusBar,
  onDimensionsChange: (listener: (now: object) => void) => {
    screen.listener = () => listener({ window: { height: screen.height }, screen: { height: screen.full } });
  },
  hasOnScreenKeyboard: () => screen.hasKeyboard,
}));
// `androidContentHeight` keeps a height between calls, so each test needs a module that has seen
// nothing.
beforeEach(() => void vi.resetModules());

test.each([
  [375, 812, 327],
  [390, 844, 340.08],
  [375, 667, 308.898],
  [768, 1024, 474.234],
  [1280, 720, 333.448],
])('on %d × %d the content is %d wide', async (width, height, expected) => {
  Object.assign(screen, { width, height, full: height });
  const { cw } = await import('./cw');
  expect(cw()).toBeCloseTo(expected, 2);
  expect(cw(0)).toBe(0);
});

test.each([
  ['android', 16.1],
  ['web', 14],
])('a font of 14 on %s', async (os, expected) => {
  Object.assign(screen, { width: 375, height: 812, full: 812 });
  vi.stubGlobal('platformOverride', { os });
  expect((await import('./fs')).fs(14)).toBeCloseTo(expected, 9);
});

// With a window as high as the screen, the status bar is taken off: 812 − 24 = 788. At 788 it is
// off already.
test.each([
  ['counts the status bar', 812, 812, 24, 788],
  ['leaves it out', 788, 812, 24, 788],
])('an Android window that %s', async (_, height, full, statusBar, usable) => {
  Object.assign(screen, { height, full, statusBar });
  const { androidContentHeight } = await import('./androidContentHeight');
  expect(androidContentHeight()).toBe(usable);
  // The width stays, so this looks like a keyboard opening, and the height must hold.
  screen.height = 400;
  screen.listener();
  expect(androidContentHeight()).toBe(usable);
});

test.each([
  ['a keyboard opens', { height: 400 }, 812],
  ['the phone is turned', { width: 812, height: 375 }, 375],
  ['a window at a desk is made smaller', { height: 400, hasKeyboard: false }, 400],
])('%s', async (_, change, usable) => {
  // Sets each size again: `screen` outlives the module reset, and the last row leaves
  // `hasKeyboard` false.
  Object.assign(screen, { width: 375, height: 812, full: 812, statusBar: 0, hasKeyboard: true });
  const { androidContentHeight } = await import('./androidContentHeight');
  expect(androidContentHeight()).toBe(812);
  Object.assign(screen, change);
  screen.listener();
  expect(androidContentHeight()).toBe(usable);
});

test('a seed always gives the same number', () => {
  expect(randomInt(9, 'abc')).toBe(4);
  expect(randomInt(0)).toBe(0);
  expect(() => randomInt(-1)).toThrow();
});

// Weight 0 counts as none and gives the middle, 127.5 rounded to 128, hex 80. Weight 1 gives the
// first colour.
test.each([
  ['#000000', '#ffffff', undefined, '#808080'],
  ['#000000', '#ffffff', 0, '#808080'],
  ['#0a0000', '#000000', 1, '#0a0000'],
])('%s and %s by %s give %s', (first, second, weight, mixed) => expect(mixColours(first, second, weight)).toBe(mixed));
