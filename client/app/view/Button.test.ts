/*
 * Checks what a press of the button does and in which order, and which colours follow from its
 * props. Recorders take the place of the registry's functions and write to one shared list, so a
 * single comparison covers both the calls and their order. Nothing is rendered: the tests build a
 * Button and call its methods directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { evalsObj } from '@/core/evalsObj';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { Button, type ButtonProps } from './Button';

const done: string[] = [];
const note = (what: string) => (value: unknown) => void done.push(`${what} ${value}`);

beforeEach(() => {
  // Emptied in place, because the recorders go on writing to this same array.
  done.length = 0;
  gState.activePage = 'HomePage';
  gState.buttonPressHistory = [];
  evalsObj.funs = {};
  Object.assign(registry, { goPage: note('page'), goFurther: note('context'), logEventSegment: note('event') });
});

test.each<[string, ButtonProps, string[]]>([
  ['an action', { textId: 'Start', onPress: () => void done.push('action') }, ['action']],
  ['a page, then a context', { textId: 'Start', goTo: 'A', flowContext: 'B' }, ['page A', 'context B']],
  [
    'an action, also while inactive',
    { textId: 'Start', inactive: true, onPress: () => void done.push('action') },
    ['action'],
  ],
  ['nothing, on purpose', { textId: 'Start', onPress: null }, []],
])('a press runs %s', (_name, props, expected) => {
  new Button(props).onPress();
  // A recorder keeps the first argument only, so whatever else goes along with the event is not
  // compared.
  expect(done).toEqual(['event Pressed button', ...expected]);
  expect(gState.buttonPressHistory).toEqual(['Start <HomePage>']);
  expect(gState).toMatchObject({
    lastButtonPressId: 'Start',
    lastButtonPressType: 'Standard button',
    lastButtonPressPage: 'HomePage',
  });
});

test('a press without an action fails after it was recorded', () => {
  // The message ends with the button's id, which is its text here, as neither buttonId nor textId
  // is given.
  expect(() => new Button({ text: 'A' }).onPress()).toThrow(', A');
  expect(done).toEqual(['event Pressed button']);
});

test('a hook can stop the press', () => {
  // A truthy answer makes onPress return before the history and the log are written.
  evalsObj.funs['Button onPress start'] = () => true;
  new Button({ text: 'A', onPress: vi.fn() }).onPress();
  expect([done, gState.buttonPressHistory]).toEqual([[], []]);
});

test.each<[string, ButtonProps, (string | undefined)[]]>([
  ['plain', {}, ['#011E2B', '#FFCC87', 'cf9d59']],
  [
    'inactive gradient',
    { inactive: () => true, topDownGradient: ['red', 'blue'] },
    ['rgb(98, 103, 109)', 'rgb(229, 229, 229)', undefined],
  ],
  ['gradient', { leftRightGradient: ['red', 'blue'] }, ['#011E2B', undefined, 'cf9d59']],
  ['text only', { showTextOnly: true }, ['#686D73', undefined, undefined]],
])('colours: %s', (_name, props, [color, background, ledge]) => {
  const button = new Button({ text: 'A', ...props });
  expect([button.getColor(), button.getBackgroundColor()]).toEqual([color, background]);
  // What follows the # is the ledge's colour alone, without the offset, which depends on the
  // platform. A gradient has no background colour, so its ledge is derived from the standard
  // orange.
  expect(button.getBoxShadow()?.split('#')[1]).toBe(ledge);
});
