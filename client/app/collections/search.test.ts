/*
 * Runs searches on a small made-up dictionary and compares the signs, the collections and the
 * single sign for the search field that they leave in gState. The server is offline unless a test
 * says otherwise, so the results come from the device.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { Collection } from '@/course/Collection';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { getOpenedUrlPath } from '@/navigation/openedUrl';
import { doSearch } from './doSearch';
import { updateUserCollectionResults } from './doUserCollectionsSearch';

vi.mock('@/navigation/openedUrl', () => ({ getOpenedUrlPath: vi.fn(() => '/') }));
vi.mock('./logBrowsePageSearchMaybe');

/**
 * Chosen to overlap: shared beginnings, later words, umlauts, and a note in brackets. The last is
 * also indexed as "schwierig)schwer (schwierig)", which is how "schwierig" finds it.
 */
const words = [
  'Haus',
  'Hausboot',
  'Mein Haus',
  'Zu-Hause',
  'Hörgerät',
  'Maus',
  'Mausi',
  'Rad',
  'Schwerhörig',
  'Schwer (schwierig)',
];
/**
 * The ids follow the order of the words: "Haus" is u0, which both collections contain.
 */
const units = words.map((word, i) => [`u${i}`, { translation: word, videoId: `clip[${i + 1}s]` }]);

beforeEach(() => {
  vi.mocked(getOpenedUrlPath).mockReturnValue('/');
  vi.stubGlobal('fetch', vi.fn().mockRejectedValue(new Error('offline')));
  vi.spyOn(console, 'log').mockImplementation(() => {});
  holdContent({
    ...sampleContent,
    LUs: {
      ...Object.fromEntries(units),
      double: { translations: ['Auto', 'Rad fahren'], videoId: 'clip[40s]' },
      hund: { translation: 'Hund', videoId: 'clip[41s]' },
    },
    // It has no clip, so there is nothing to show.
    nonSignLUs: { hundeleine: { translation: 'Hundeleine' } },
    collections: { Home: { title: 'Rund ums Haus', lus: ['u0'], iconId: 'x' }, Maus: { title: 'Maus', lus: ['u0'] } },
  });
});

/**
 * Signs, collections and the sign in the search field, in the order in which the cases below list
 * them.
 */
const found = () => [
  [...gState.activeSignResults!].map((sign) => sign.getTranslation()),
  [...gState.activeCollectionResults!].map((collection) => collection.getTitle()),
  gState.activeSearchFieldSign?.getTranslation(),
];

// The fourth entry is left out where no single sign may be shown: "haus" fits several, and
// "schwierig" is only a note, not an accepted answer. "rad" lists "Auto" because that is the first
// translation of the sign for "Rad fahren".
test.each<[query: string, signs: string[], collections: string[], alone?: string]>([
  ['haus', ['Haus', 'Hausboot', 'Zu-Hause', 'Mein Haus'], ['Rund ums Haus']],
  // Keyboards set a blank behind a word that they complete.
  ['Hausboot ', ['Hausboot'], [], 'Hausboot'],
  [' Hausboot', ['Hausboot'], [], 'Hausboot'],
  ['HÖRGERÄT', ['Hörgerät'], [], 'Hörgerät'],
  ['rad', ['Rad', 'Auto'], []],
  ['mausi', ['Mausi'], [], 'Mausi'],
  ['maus', ['Maus', 'Mausi'], ['Maus']],
  ['hund', ['Hund'], [], 'Hund'],
  ['schwer', ['Schwer (schwierig)', 'Schwerhörig'], []],
  ['schwierig', ['Schwer (schwierig)'], []],
  ['constructor', [], []],
  [' ', [], []],
])('%j finds %j and %j', (queryStr, signs, collections, alone) => {
  doSearch({ queryStr });
  expect(found()).toEqual([signs, collections, alone]);
});

test('typing on finds the same as the whole word at once', () => {
  for (const queryStr of ['m', 'ma', 'mau', 'maus', 'mausi', 'mau']) doSearch({ queryStr });
  expect(found()).toEqual([['Maus', 'Mausi'], ['Maus'], undefined]);
  // Emptying the field leaves the signs found last.
  doSearch({ queryStr: '' });
  expect(found()[0]).toEqual(['Maus', 'Mausi']);
});

test('a link to a sign shows it although others match', () => {
  vi.mocked(getOpenedUrlPath).mockReturnValue('/sign/haus');
  // Without the link this query shows no single sign, as the first case above has it.
  doSearch({ queryStr: 'haus' });
  expect(gState.activeSearchFieldSign?.getTranslation()).toBe('Haus');
});

test('own collections are found by their newest title, those of others apart', () => {
  gState.authToken = 'token';
  const own = new Collection({ id: 'own', title: 'Hausarbeit', selfMade: true });
  gState.myCollections.own = own;
  doSearch({ queryStr: 'haus' });
  expect(found()[1]).toEqual(['Hausarbeit', 'Rund ums Haus']);
  // Changed in place after a search, so titles remembered from that search would miss it.
  own.title = 'Haushalt';
  doSearch({ queryStr: 'haush' });
  expect(found()[1]).toEqual(['Haushalt']);

  const titles = ['Mein Haus', 'Haushund', 'Katze'];
  for (const title of titles) gState.fetchedCollections[title] = new Collection({ id: title, title });
  // Its title fits the query, but it is an own collection and must not appear among those of
  // others.
  gState.fetchedCollections.own = own;
  updateUserCollectionResults('Haus');
  expect([...gState.activeUserCollectionResults!].map((one) => one.getTitle())).toEqual(['Haushund', 'Mein Haus']);
});

// Each round types "kat" and "katz" without a pause, and only the longer one is asked for.
test('the server is asked for each longer text until it has answered once', async () => {
  const search = async () => {
    for (const queryStr of ['kat', 'katz']) doSearch({ queryStr });
    await new Promise((done) => setTimeout(done));
  };
  await search();
  vi.mocked(fetch).mockImplementation(async () => new Response('{"collections":[]}'));
  // Five more rounds lead to one more request, since the first of them is answered, if only with
  // an empty list.
  for (const _ of 'often') await search();
  const query = 'queryStr=katz';
  expect(vi.mocked(fetch).mock.calls.map(([url]) => String(url).split('?')[1])).toEqual([query, query]);
});
