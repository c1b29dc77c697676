/*
 * Checks how hook code kept as text is run and how failures end. Hooks are registered with
 * addEvals and called by name through doEval; prodWrap guards single steps. Outside developer mode
 * a failure becomes a report and undefined, which the mocked report in the registry makes visible.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { doEval } from './doEval';
import { addArgs, addEvals, evalsObj } from './evalsObj';
import { prodWrap } from './prodWrap';
import { registry } from './registry';

const report = vi.fn();
beforeEach(() => {
  report.mockClear();
  registry.report = report;
  // An empty record for each test, so no hook remains from the one before.
  evalsObj.funs = Object.create(null);
});
afterEach(() => vi.unstubAllGlobals());

test('a hook gets the argument, if there is one, and the standard arguments', () => {
  addArgs({ n: 1 });
  addEvals({ fs: '\n\n(...args) => args' });
  expect(doEval('fs', 14)).toEqual([14, evalsObj.standardArgs]);
  // A falsy argument is left out altogether, so the standard arguments move to first place.
  for (const nothing of [0, '', false, null, undefined]) expect(doEval('fs', nothing)).toEqual([evalsObj.standardArgs]);
  // Nobody registered this name; a lookup that reached Object.prototype would find a function.
  expect(doEval('constructor', 1)).toBeUndefined();
});

test('code is compiled once, and again when it is replaced', () => {
  vi.stubGlobal('compiled', 0);
  // The counter goes up when the text is evaluated, not when the resulting function is called: two
  // calls must leave it at 1.
  addEvals({ fs: '(compiled++, () => 1)' });
  doEval('fs');
  doEval('fs');
  expect((globalThis as unknown as { compiled: number }).compiled).toBe(1);
  addEvals({ fs: '() => 2' });
  expect(doEval('fs')).toBe(2);
});

// The three cases fail at different moments: when called, when compiled, and when an unknown name
// is reached.
test.each(['() => { throw new Error() }', '((', '() => missing()'])('%s costs the place nothing', (code) => {
  addEvals({ fs: code });
  expect(doEval('fs')).toBeUndefined();
  expect(report).toHaveBeenCalledWith('doEval', expect.anything());
});

test('a failing step goes to its handler or into a report', () => {
  const error = new Error('x');
  const fail = () => {
    throw error;
  };
  expect(prodWrap(fail, (caught) => caught)).toBe(error);
  expect(report).not.toHaveBeenCalled();
  expect(prodWrap(fail, 'Step')).toBeUndefined();
  prodWrap(fail);
  // Without a name, the report gets the error alone, and lastProdWrap keeps the earlier "Step".
  expect(report.mock.calls).toEqual([['Step', error], [error]]);
  expect(registry.lastProdWrap).toBe('Step');
});

test('developer mode hides no failure', async () => {
  // The mode is settled at loading, so prodWrap has to be imported anew after the override.
  vi.stubGlobal('platformOverride', { devMode: true });
  vi.resetModules();
  const inDevMode = await import('./prodWrap');
  expect(() =>
    inDevMode.prodWrap(() => {
      throw new Error('seen');
    }, 'Step'),
  ).toThrow('seen');
});
