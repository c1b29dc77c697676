/*
 * Checks the event bus: who is called in a round and in which order, what stops an event, and how
 * a view joins and leaves. Listeners write their names to `called`, which then shows the order.
 * Subscriptions live in the registry, which all tests here share, so they are cleared before each
 * one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { EventName } from './EventName';
import { addEvals, evalsObj } from './evalsObj';
import { notify, subscribe, unsubscribe } from './notify';
import { registry } from './registry';
import { type Events, SubComponent } from './SubComponent';
import { settings } from './settings';

const A = 'Page update';
const B = 'Keyboard toggle';
let called: string[];
const listener = (name: string) => () => void called.push(name);

beforeEach(() => {
  called = [];
  registry.eventListeners = undefined;
  settings.dontUpdateScreen = false;
  evalsObj.funs = Object.create(null);
});

test('who comes during a round joins it, who goes is still called in it', () => {
  const leaving = listener('leaving');
  subscribe(A, () => {
    called.push('first');
    // `subscribe` pushes onto the very list that is being looped over, so "late" still runs in
    // this round. The length is 1 only in the first round, so it joins once.
    if (called.length === 1) subscribe(A, listener('late'));
  });
  // `unsubscribe` puts a filtered copy in place: the running round keeps the old list and still
  // calls `leaving`, the next one doesn't.
  subscribe(A, () => unsubscribe(A, leaving));
  subscribe(A, leaving);
  notify(A);
  expect(called).toEqual(['first', 'leaving', 'late']);
  notify(A);
  expect(called.slice(3)).toEqual(['first', 'late']);
});

test('one call ends every subscription of a listener', () => {
  const twice = listener('twice');
  subscribe(A, twice);
  subscribe(A, twice);
  notify(A);
  unsubscribe(A, twice);
  notify(A);
  expect(called).toEqual(['twice', 'twice']);
});

test('"ALL_FIELDS" reaches everyone, in the order in which the events were first heard of', () => {
  notify('ALL_FIELDS');
  // Joining as B, A, B makes the lists B: [B, B] and A: [A], which are called one list after the
  // other: B, B, A.
  for (const name of [B, A, B] as const) subscribe(name, listener(name));
  notify('ALL_FIELDS');
  expect(called).toEqual([B, B, A]);
});

test('a hook may drop an event, and so does a run without a screen; the history has them all', () => {
  subscribe(A, listener('A'));
  addEvals({ 'notify: pre update': "(name) => name === 'Page update'" });
  notify(A);
  settings.dontUpdateScreen = true;
  notify(B);
  expect(() => notify('' as EventName)).toThrow();
  expect(called).toEqual([]);
  // The name is remembered before anything can stop the event, so even the empty one that throws
  // heads the history.
  expect([registry.notify1, registry.notify2, registry.notify3]).toEqual(['', B, A]);
});

test('leaving what was never joined is reported, unless all listeners were swapped out', () => {
  const report = vi.fn();
  registry.report = report;
  subscribe(A, listener('A'));
  // An ordinary object would inherit something under this name; the map of listeners has no
  // prototype, so nothing is found.
  unsubscribe('constructor' as EventName, listener('x'));
  registry.eventListenersHaveBeenReset = true;
  unsubscribe('constructor' as EventName, listener('x'));
  expect(report).toHaveBeenCalledTimes(1);
});

test('a view redraws from the moment it is mounted until it is removed', () => {
  class View extends SubComponent {
    override subTo: Events = A;
    override forceUpdate = listener('drawn');
    override extraComponentDidMount = listener('mounted');
    override extraComponentWillUnmount = listener('removed');
  }
  const view = new View({});
  view.componentDidMount();
  notify(A);
  view.componentWillUnmount();
  notify(A);
  expect(called).toEqual(['mounted', 'drawn', 'removed']);
  expect(view.unmounted).toBe(true);
});
