/*
 * Presses through two teacher boxes without drawing them, and checks their order by the teacher
 * index that each press logs.
 */
import { expect, test, vi } from 'vitest';
import { Box_TrustedByTeachers } from './Box_TrustedByTeachers';
import { Box2_TrustedByTeachers } from './Box2_TrustedByTeachers';
import { teacherQuotes } from './teacherQuotes';

/**
 * Hoisted because the mock's factory is moved above the imports and needs the list by then.
 */
const sent = vi.hoisted(() => [] as unknown[]);
vi.mock('@/analytics/logEventSegment', () => ({
  logEventSegment: (_: string, params: { destinationTeacherIndex: number }) =>
    sent.push(params.destinationTeacherIndex),
}));

test('the carousel goes round in both directions, and on where it was left', () => {
  const box = new Box_TrustedByTeachers({});
  box.forceUpdate = vi.fn();
  for (const press of [box.showNext, box.showNext, box.showNext, box.showPrevious]) press();
  // From 0 it goes to 1, 2, round to 0, and back to 2. `splice` also empties the list, so the new
  // box's single entry stands alone.
  expect(sent.splice(0)).toEqual([1, 2, 0, 2]);
  const again = new Box_TrustedByTeachers({});
  again.forceUpdate = vi.fn();
  again.showNext();
  expect(sent.splice(0)).toEqual([0]);
});

test('a press on a card names the teacher after the card drawn last', () => {
  const cards = teacherQuotes.map(({ name }) => new Box2_TrustedByTeachers({ name, marginTopCW: 0 }));
  for (const card of cards) {
    card.forceUpdate = () => card.componentDidUpdate();
    card.extraComponentDidMount();
  }
  cards[1]!.press();
  cards[0]!.press();
  expect(sent.splice(0)).toEqual([0, 2]);
});
