import { expect, test, vi } from 'vitest';
import { fitTextIntoRows } from './fitTextIntoRows';

vi.mock('./getStrLengthEstimation', () => ({
  getStrLengthEstimation(text: string, weight: string) {
    if (weight !== 'bold') throw new Error('No widths');
    return text.length;
  },
}));

// The dots need room too: "Somme..." is 5 + 3 = 8 wide.
test.each([
  ['', 10, 1, ''],
  ['Ein Hund', 8, 1, 'Ein Hund'],
  ['Essen und Trinken', 10, 2, 'Essen und\nTrinken'],
  ['Sommerferien', 8, 1, 'Somme...'],
  ['ab cd ef gh', 10, 1, 'ab cd...'],
  ['Lange Wörter überall', 9, 2, 'Lange\nWör...'],
  ['Zu Wassersportarten', 8, 2, 'Zu\nWasse...'],
  ['abc', 2, 1, '...'],
])('"%s" in %i × %i', (text, maxLength, maxRows, expected) => {
  expect(fitTextIntoRows({ text, maxLength, maxRows, fontFamily: 'bold', fontSize: 1 })).toBe(expected);
});

// The mock throws for 'normal', which leads into the catch branch that returns the text unchanged.
test('a text that can’t be measured stays as it is', () => {
  expect(fitTextIntoRows({ text: 'Sommer', maxLength: 2, maxRows: 1, fontFamily: 'normal', fontSize: 1 })).toBe(
    'Sommer',
  );
});
