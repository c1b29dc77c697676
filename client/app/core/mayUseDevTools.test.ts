/*
 * Checks on which servers the developer tools are open to everyone, and that a developer gets them
 * on each of these.
 */
import { expect, test, vi } from 'vitest';

test.each([
  ['http://localhost:8080', true],
  ['http://127.0.0.1', true],
  ['https://next.palvido.example', true],
  ['https://palvido.example', false],
  ['https://localhost.example', false],
])('%s offers developer tools to everyone: %s', async (origin, isOpen) => {
  vi.resetModules();
  vi.stubGlobal('location', { origin });
  const { editionConfig } = await import('./editionConfig');
  editionConfig.devServerRoot = 'https://next.palvido.example';
  const { mayUseDevTools } = await import('./mayUseDevTools');
  expect(mayUseDevTools()).toBe(isOpen);
  (await import('./registry')).registry.devUserOverride = true;
  expect(mayUseDevTools()).toBe(true);
  // The registry hangs on `globalThis` and survives `resetModules`, so the override would
  // otherwise open the tools in the next case.
  (await import('./registry')).registry.devUserOverride = undefined;
});
