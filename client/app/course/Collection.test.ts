/*
 * Runs `Collection` and `getPreMadeCollectionArr` on sample content that is set anew before each
 * test, so a test can put in its own content without touching the next one. The tests go from
 * reading and storing a collection to adding, replacing and removing its entries, and end with the
 * colours. Refusals are seen through a mocked `alert`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Collection } from './Collection';
import { getPreMadeCollectionArr } from './getPreMadeCollectionArr';
import { holdContent, sampleContent } from './testing/sampleContent';

/**
 * `vi.mock` is moved above the imports, so the spy its factory uses has to be hoisted with it.
 */
const alert = vi.hoisted(() => vi.fn());
vi.mock('@/platform/alert', () => ({ alert }));

beforeEach(() => {
  holdContent();
});

/**
 * Two videos of the same unit, `Hello`.
 */
const [hello, otherHello] = ['greet_g1_ab[3s]', 'greet_g2_cd[1s]'] as const;
const own = (...idArr: string[]) => new Collection({ id: 'mine', selfMade: true, idArr });

test('the collections of the content come in its order, with their signs', () => {
  const [feelings, things, greetings] = getPreMadeCollectionArr();
  expect([feelings, things, greetings].map((collection) => collection!.getTitle())).toEqual([
    'Gefühle',
    'Dinge',
    'Begrüßung',
  ]);
  expect(greetings!.getLuArr().map((unit) => unit.getId())).toEqual(['Hello', 'Bye', 'Thank you']);
  expect(greetings!.getIfVideoIdIsAdded('greet_g1_ab[15s]')).toBe(false);
  holdContent({ ...sampleContent, collections: undefined });
  expect(getPreMadeCollectionArr()).toEqual([]);
});

test('the stored form comes back as the same collection, each sign once, without what names none', () => {
  // `Gone` and the empty entry name no unit and drop out, and the second `Hello` is a duplicate.
  // With no id given, the slug serves as both.
  const collection = new Collection({
    slug: 'Having_breakfast',
    idArr: ['Hello', 'Gone', '', 'Hello'],
    related: ['x'],
    isPublic: true,
  });
  const stored = collection.getObjForJSON();
  // Comparing entries instead of objects also pins the order of the stored fields, which `toEqual`
  // ignores on objects.
  expect(Object.entries(stored)).toEqual([
    ['idArr', ['Hello']],
    ['lastUpdateMs', 0],
    ['related', ['x']],
    ['isPublic', true],
    ['id', 'Having_breakfast'],
    ['slug', 'Having_breakfast'],
    ['objectType', 'Collection'],
  ]);
  expect(new Collection(JSON.parse(JSON.stringify(stored)))).toEqual(collection);
  expect(collection.getTitle()).toBe('Having breakfast');
  expect(new Collection({ id: 'mine', title: 'New collection' }).getTitle()).toBe('Neue Sammlung');
});

test.each([
  [[{ url: 'https://example.org' }], 'mine'],
  [[null], 'mine'],
  ['a'.repeat(100_000), 'a'.repeat(200)],
])('whatever another learner’s collection has as its title, it is shown as a short text: %#', (title, shown) => {
  // Turning this object into a string throws, so the test fails if the icon lookup uses it as a
  // key without checking its type.
  const iconId = { toString: 1 };
  const collection = new Collection({ id: 'mine', title, iconId } as never);
  expect(collection.getTitle()).toBe(shown);
  expect(collection.getIconSource()).toBeTruthy();
});

test('adding: a sign by its id, a variant by its video, another variant in its place', () => {
  const collection = own('Bye');
  collection.addThing('Hello');
  expect(collection.getIdArr()).toEqual(['Bye', 'Hello']);
  collection.addThing(otherHello);
  expect(collection.getIdArr()).toEqual(['Bye', otherHello]);
  expect([hello, otherHello].map((videoId) => collection.getIfVideoIdIsAdded(videoId))).toEqual([false, true]);
  collection.addThing(hello);
  expect(collection.getIdArr()).toEqual(['Bye', hello]);
  expect(alert).not.toHaveBeenCalled();
  // The unit is already there through its video, so naming it by its id is refused.
  collection.addThing('Hello');
  expect(alert).toHaveBeenCalledWith('Diese Gebärde ist schon dabei.');
  collection.removeThing(hello);
  expect(collection).toMatchObject({ idArr: ['Bye'], luIdSet: new Set(['Bye']) });
});

test('a variant can be a film that the sign itself has not', () => {
  // The second film is listed only among the variants here, yet it has to lead back to `Bye` and
  // take its place.
  const Bye = { ...sampleContent.LUs.Bye, variants: ['greet_g1_ab[9s]', 'greet_g3_ef[2s]'] };
  holdContent({ ...sampleContent, LUs: { ...sampleContent.LUs, Bye } });
  const collection = own('Bye');
  collection.addThing('greet_g3_ef[2s]');
  expect(collection.getIdArr()).toEqual(['greet_g3_ef[2s]']);
  expect(collection.getLuArr().map((unit) => unit.getId())).toEqual(['Bye']);
});

test('of two variants that came from two devices one can go', () => {
  // `addThing` would replace the one by the other, but the constructor keeps both, as the two
  // strings differ. After the removal the unit must still count as added.
  const collection = own('Hello', otherHello);
  collection.removeThing('Hello');
  expect(collection).toMatchObject({
    idArr: [otherHello],
    luIdSet: new Set(['Hello']),
    videoIdSet: new Set([otherHello]),
  });
});

test('a colour belongs to a name', () => {
  // The character codes of `Alphabet` add up to 801, and 801 % 6 is 3, the index of dark-orange.
  expect(new Collection({ id: 'Alphabet' }).getColorType()).toBe('dark-orange');
  expect(own().getColor()).toBe('#FFF1DD');
  expect(own().getSourceIdBackgroundImageLargeCard()).toBe('CollectionCardBeigeLarge');
});
