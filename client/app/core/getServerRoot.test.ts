/*
 * Checks which server the web build addresses in and out of developer mode.
 */
import { expect, test, vi } from 'vitest';

test.each([
  ['the page’s own server', false, 'https://palvido.example'],
  ['the local one while developing', true, 'http://localhost:8080'],
])('the web build asks %s', async (_, devMode, root) => {
  // The root is kept after the first call, so each case imports a fresh module after its stubs.
  vi.resetModules();
  vi.stubGlobal('platformOverride', { devMode });
  vi.stubGlobal('location', { origin: 'https://palvido.example' });
  const { getServerRoot, getPrivacyPolicyUrl } = await import('./getServerRoot');
  expect(getServerRoot()).toBe(root);
  expect(getPrivacyPolicyUrl()).toBe(`${root}/privacy-policy`);
});
