/*
 * Checks how a reference becomes a unit and how units are linked to videos and to each other. Each
 * test starts from the sample content, and some replace its units to set up one conflict. The sign
 * language is put back after each test, because the one about retired ids changes it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { settings } from '@/core/settings';
import type { LanguageUnitEntry } from '@/curriculum/contentTypes';
import { getLanguageUnits } from './getLanguageUnits';
import { getLU } from './getLU';
import { holdContent, sampleContent } from './testing/sampleContent';

beforeEach(() => {
  holdContent();
});
afterEach(() => {
  settings.signLanguage = 'German_Sign_Language';
});

/**
 * Replaces all units of the sample; other content tables can be replaced through the second
 * argument.
 */
const holdUnits = (LUs: Record<string, LanguageUnitEntry>, more = {}) =>
  holdContent({ ...sampleContent, LUs, ...more });

test.each([
  ['its id', 'Hello', 'Hello'],
  ['an id that looks like a number', '1', '1'],
  ['any of its videos', 'greet_g2_cd[1s]', 'Hello'],
  ['a video as a link has it', 'greet_g2_cd%5B1s%5D', 'Hello'],
  ['its id with a stray period', 'House.', 'House'],
  ['two periods', 'House..', undefined],
  ['what every object has', 'constructor', undefined],
  ['its translation, unless asked for', 'Haus', undefined],
])('a unit is found by %s', (_, reference, id) => {
  expect(getLU(reference)?.getId()).toBe(id);
});

test('a unit is one object, however it is asked for', () => {
  const house = getLU('House')!;
  expect(getLU(house)).toBe(house);
  expect(getLU('things_g1_ab[2s]')).toBe(house);
  expect(getLU('Haus', false, true)).toBe(house);
  // With exactOnly the search ends after the id lookup, so a video id finds nothing.
  expect(getLU('things_g1_ab[2s]', true)).toBeUndefined();
});

test('a reference that can mean nothing is a mistake of the caller', () => {
  expect(() => getLU('')).toThrow('nbYOnY, ');
  // Zero passes the check for empty references on purpose and is reported by the type check, with
  // its kind and value.
  expect(() => getLU(0 as never)).toThrow('Ht5u2qy, number, not array, 0');
});

test('retired ids count in Norwegian Sign Language only', () => {
  holdContent({ ...sampleContent, oldLuIds: { Home: 'House' } });
  expect(getLU('Home')).toBeUndefined();
  settings.signLanguage = 'Norwegian_Sign_Language';
  expect(getLU('Home')?.getId()).toBe('House');
});

test('a video belongs to its last owner, and never to a unit that only misses it', () => {
  holdUnits({
    A: { videoId: 'x[1s]' },
    B: { videoId: 'x[1s]' },
    C: { videoId: 'y[1s]', missingVideos: ['x[1s]', 'z[1s]'] },
    D: { videoId: 'w[1s]', missingVideos: ['z[1s]'] },
  });
  // A and B both own x, and the later one wins. C only misses x, so it can't take it from B.
  expect(getLU('x[1s]')?.getId()).toBe('B');
  // No unit owns z, so the first one that misses it keeps it: C, not D.
  expect(getLU('z[1s]')?.getId()).toBe('C');
});

test('a text without a sign wins over a sign of the same id', () => {
  holdUnits({ X: { videoId: 'x[1s]' } }, { nonSignLUs: { X: { translation: 'Text' } } });
  expect(getLU('X')?.getIfNonSignLu()).toBe(true);
  // The map of sign units still holds the sign X; only the combined lookup prefers the text.
  expect(getLanguageUnits()?.get('X')?.getIfNonSignLu()).toBeUndefined();
});

test('sequences hold units; one that misses a sign is none, and an empty one costs nothing', () => {
  // Building these units logs the missing id "Milk", which would clutter the test output.
  vi.spyOn(console, 'log').mockImplementation(() => {});
  holdUnits({
    Tea: { videoId: 'a[1s]' },
    'Tea-CHI': { videoId: 'b[1s]' },
    Hot: { videoId: 'c[1s]' },
    'Hot tea': {
      videoId: 'd[1s]',
      signSequence: ['Hot', 'Tea'],
      gloss: 'HEISS TEE',
      glossLUs: { HEISS: 'Hot', TEE: '?' },
    },
    'Hot milk': { videoId: 'e[1s]', signSequence: ['Hot', 'Milk'] },
    Nothing: { videoId: 'f[1s]', signSequence: [] },
  });
  // The sequence names "Tea", but the unit "Tea-CHI" exists and is preferred.
  expect(getLU('Hot tea')!.getSignSequence()).toEqual([getLU('Hot'), getLU('Tea-CHI')]);
  // "?" is no unit's id, so it stays as plain text beside the resolved "Hot".
  expect(getLU('Hot tea')!.getGlossLUs()).toEqual({ HEISS: getLU('Hot'), TEE: '?' });
  expect(getLU('Hot milk')!.signSequenceIds).toEqual(['Hot', 'Milk']);
  expect(['Hot milk', 'Nothing'].map((id) => getLU(id)!.getSignSequence())).toEqual([undefined, undefined]);
});
