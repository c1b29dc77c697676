/*
 * Checks the ledge colour for hex, rgb and white backgrounds, and the fallback for input the
 * function can't read.
 */
import { expect, test } from 'vitest';
import { getShadowColor } from './getShadowColor';

test.each([
  ['#FFCC87', '#cf9d59'],
  ['#ffdf87', '#cfb059'],
  ['#BDF2F6', '#80c6cb'],
  ['rgb(189, 242, 246)', '#80c6cb'],
  ['white', '#c2c2c2'],
  ['#fff', '#c2c2c2'],
  ['red', '#CF9D59'],
  ['rgb(1, 2)', '#CF9D59'],
  [undefined, '#CF9D59'],
])('under %s', (color, ledge) => expect(getShadowColor(color)).toBe(ledge));
