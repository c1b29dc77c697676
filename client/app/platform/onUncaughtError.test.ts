/*
 * Runs the phones' half of `onUncaughtError` against stubbed globals, each of which reports an
 * error as soon as it is given a handler.
 */
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => void vi.unstubAllGlobals());

test('phones hand over what fails, in a promise too', async () => {
  type Handler = (error: unknown, isFatal: boolean) => void;
  type Options = { onUnhandled: (id: number, error: unknown) => void };
  vi.stubGlobal('ErrorUtils', { setGlobalHandler: (handle: Handler) => handle('at once', true) });
  vi.stubGlobal('HermesInternal', {
    enablePromiseRejectionTracker: ({ onUnhandled }: Options) => onUnhandled(1, 'later'),
  });
  // Without its ending the name means the browser's half.
  const { onUncaughtError } = await vi.importActual<typeof import('./onUncaughtError')>('./onUncaughtError.ts');
  const handler = vi.fn();
  onUncaughtError(handler);
  // What the engine reports directly keeps its fatal mark; what failed in a promise is passed on
  // as not fatal.
  expect(handler.mock.calls).toEqual([
    ['at once', true],
    ['later', false],
  ]);
});
