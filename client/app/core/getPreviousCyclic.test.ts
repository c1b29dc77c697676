/*
 * Checks the step backwards through a list, with its wrap-around and both answers for an element
 * that isn't there.
 */
import { expect, test } from 'vitest';
import { getPreviousCyclic } from './getPreviousCyclic';

test('the element before, around the ends', () => {
  expect(['a', 'b', 'c'].map((letter) => getPreviousCyclic(['a', 'b', 'c'], letter))).toEqual(['c', 'a', 'b']);
  expect(getPreviousCyclic(['a'], 'x', true)).toBeUndefined();
  expect(() => getPreviousCyclic(['a'], 'x')).toThrow('2kmtNK');
});
