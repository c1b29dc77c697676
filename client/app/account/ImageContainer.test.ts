/*
 * Checks the sliding row of heads without mounting it: how far it has moved on after a while, and
 * how many heads are drawn for a given width.
 */
import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { headPictures } from '@/assets/drawn/headPictures';
import { getDrawnCount, ImageContainer } from './ImageContainer';

// Ten seconds at 0.2 heads per second let two heads pass, so the row is shifted by 2 * 65 = 130
// and begins with the third picture. Fake timers must be on before the row is created, since it
// notes its starting time then.
test('heads that have passed make room for others', () => {
  vi.useFakeTimers();
  const row = new ImageContainer({ visibleCount: 5.8, headsPerSecond: 0.2, headSize: 80, step: 65 });
  vi.advanceTimersByTime(10_000);
  const { style, children } = (row.render() as ReactElement<{ style: object; children: ReactElement[] }>).props;
  expect(style).toMatchObject({ marginLeft: 2 * 65 });
  expect(children[0]!.props).toMatchObject({ source: headPictures.head3!() });
  vi.useRealTimers();
});

// The visible count is rounded up and spare heads are added: 5.8 becomes 6, plus the most allowed,
// 10, makes 16. For 40 the pictures don't suffice, so the least, 2, is added: 42.
test.each([
  [5.8, 16],
  [14.2, 19],
  [17.4, 20],
  [40, 42],
])('%s heads in sight: %i are drawn', (visible, drawn) => expect(getDrawnCount(visible)).toBe(drawn));
