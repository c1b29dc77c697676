/*
 * Checks the texts that uncaught errors send to the server log, the limit per run, and that a
 * failing log doesn't make the handler throw.
 */
import { expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { globalErrorHandler } from './installGlobalErrorHandler';

test('the first ten uncaught errors reach the server log, whatever fails on the way', () => {
  const logToServer = vi.fn();
  Object.assign(registry, { logToServer, report: vi.fn(), getDiagnosticParams: () => ({ fromWhere: 'Other' }) });
  // No page is open yet, so the description is the error's JSON alone.
  globalErrorHandler(Object.assign(new Error('early'), { part: 1 }), true);
  gState.activePage = 'HomePage';
  gState.userEmail = 'ada@example.org';
  globalErrorHandler(new Error('later'), false);
  logToServer.mockImplementation(() => {
    throw new Error('the log fails too');
  });
  // With the two calls above this makes twelve. The first eight here still reach the throwing log,
  // and the last two are stopped by the limit.
  for (let i = 0; i < 10; i++) globalErrorHandler(null);

  expect(logToServer).toHaveBeenCalledTimes(10);
  expect(logToServer.mock.calls.slice(0, 2)).toEqual([
    [{ type: 'Global error-handler', message: 'GH-F: {"part":1}', params: { fromWhere: 'Other' } }],
    [
      {
        type: 'Global error-handler',
        message: 'GH-NF: HomePage {}',
        userEmail: 'ada@example.org',
        params: { fromWhere: 'Other' },
      },
    ],
  ]);
});
