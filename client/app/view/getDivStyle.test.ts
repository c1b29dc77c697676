/*
 * Pins down getDivStyle on a mocked screen of 375 by 812, mostly through a table of props and the
 * exact style they must give. Many rows set two props that speak of the same key, to fix which one
 * wins; others fix derived sizes. The test that changes the shared settings stands after the
 * table, whose illustration row relies on the width of 327.
 */
import { expect, test, vi } from 'vitest';
import { settings } from '@/core/settings';
import type { DivProps } from './DivProps';
import { type DivStyle, getDivStyle } from './getDivStyle';

/** A phone of the design's own size, so that a unit is a pixel. */
vi.mock('@/platform/screen', () => ({
  getWindow: () => ({ width: 375, height: 812 }),
  getScreen: () => ({ width: 375, height: 812 }),
  getStatusBarHeight: () => 0,
  onDimensionsChange: () => {},
}));

// Each style is compared as a whole, so a key too many fails a row as well. In the illustration
// row, 0.55 * 0.4 * 812 allows a height of 178.64, and the width given in pixels is overridden.
test.each<[string, DivProps, DivStyle]>([
  ['units win over pixels', { widthCW: 100, widthNum: 50 }, { width: 100 }],
  ['a square wins over a width', { sizeCW: 40, widthCW: 100 }, { width: 40, height: 40 }],
  ['a width that keeps the height', { makeStandardWidth: true, heightCW: 9 }, { width: 327, height: 9 }],
  ['half the screen', { makeScreenWidth: 0.5 }, { width: 187.5 }],
  ['proportions', { widthToHeight: 2, widthCW: 100 }, { width: 100, height: 50 }],
  ['proportions from the height', { heightToWidth: 2, heightCW: 100 }, { width: 50, height: 100 }],
  ['an illustration', { illustrationSizeFraction: 0.55, widthNum: 9 }, { width: 327, maxHeight: 0.55 * 0.4 * 812 }],
  ['a circle', { sizeCW: 68, makeRound: true }, { width: 68, height: 68, borderRadius: 34 }],
  ['a colour by name wins', { makeYellow: true, backgroundColor: 'red' }, { backgroundColor: '#fffde0' }],
  ['a border is never thinner than a pixel', { borderWidthCW: 0.5 }, { borderWidth: 1 }],
  [
    'one side off, all off',
    { includeTopBorder: false, borderWidthCW: 2 },
    { borderWidth: 2, borderTopWidth: 0, borderBottomWidth: 0, borderLeftWidth: 0, borderRightWidth: 0 },
  ],
  [
    'one side on, the others off',
    { includeTopBorder: true },
    { borderTopWidth: 1, borderBottomWidth: 0, borderLeftWidth: 0, borderRightWidth: 0 },
  ],
  [
    'both upper corners',
    { borderRadiusTopCW: 8, borderRadiusTopLeftCW: 2 },
    { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  ],
  [
    'a later word on the placement wins',
    { putContentLeftAndRight: true, alignItems: 'flex-end', flexDirection: 'column' },
    { justifyContent: 'space-between', alignItems: 'flex-end', flexDirection: 'row' },
  ],
  [
    'raw keys win, but not over the last group',
    { widthCW: 10, zIndex: 1, flexGrow: true, extraStyleParams: { width: 20, zIndex: 2, flexGrow: 3 } },
    { width: 20, zIndex: 1, flexGrow: 1 },
  ],
])('%s', (_name, props, style) => expect(getDivStyle(props, false)).toEqual(style));

// The defaults are where the style starts, so props for size and weight replace them.
test('a text has a size and a font without asking', () => {
  expect(getDivStyle({}, true)).toEqual({ fontSize: 14, fontFamily: 'normal' });
  expect(getDivStyle({ fontSizeNum: 9, makeBolder: true }, true)).toEqual({ fontSize: 9, fontFamily: 'bolder' });
});

test('an edition says how wide its illustrations are', () => {
  // The value is in design units, and 200 of them are 200 pixels on this screen.
  settings.mainIllustration_widthCW = 200;
  expect(getDivStyle({ makeMainIllustrationSize: true }, false).width).toBe(200);
});

// The radius is half of a width collected earlier; without one there is nothing to halve. The
// arrow function lets expect catch the throw.
test('a circle needs a width', () => expect(() => getDivStyle({ makeRound: true }, false)).toThrow());
