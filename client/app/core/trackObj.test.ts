/*
 * Checks the text that the trace makes of open and closed flows.
 */
import { expect, test, vi } from 'vitest';

test('the trace shows open flows, the newest first, and closed ones in the order of closing', async () => {
  vi.resetModules();
  const { trackObj } = await import('./trackObj');
  expect(trackObj.getActiveStrings()).toBe('');
  trackObj.IN('goPage');
  trackObj.INCR('goPage');
  trackObj.IN('enterLesson');
  trackObj.KEY('🎎');
  trackObj.KEY2('ALREADY✅', 'goPage');
  expect(trackObj.getActiveStrings()).toBe('enterLesson🎎 goPage(1)[ALREADY✅] ');
  // Starting an open flow again clears its count, so `(1)` is missing at the end.
  trackObj.IN('goPage');
  trackObj.OUT('goPage', 'x');
  trackObj.OUT('enterLesson');
  // Closing it a second time moves it behind `enterLesson`.
  trackObj.OUT('goPage');
  expect(trackObj.getActiveStrings()).toBe('');
  expect(trackObj.getPastStrings()).toBe('enterLesson[🎎] goPage[x] ');
});
