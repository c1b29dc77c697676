import { etc, keygen, sign } from '@noble/ed25519';
import { expect, test, vi } from 'vitest';
import { editionConfig } from '@/core/editionConfig';
import { evalsObj } from '@/core/evalsObj';
import { acceptHookCode } from './acceptHookCode';

vi.mock('./getHookArguments', () => ({ getHookArguments: () => ({ seen: [] }) }));
vi.mock('@/core/report', () => ({ report: vi.fn() }));

const hooks = { 'Overwrite: settings': '({ seen }) => seen.push("ran")' };
const { secretKey, publicKey } = keygen();
const signatureOf = (text: string) => etc.bytesToHex(sign(new TextEncoder().encode(text), secretKey));

test.each([
  ['no key in the build', '', signatureOf(JSON.stringify(hooks))],
  ['no signature', etc.bytesToHex(publicKey), undefined],
  ['the signature of other hooks', etc.bytesToHex(publicKey), signatureOf('{}')],
  ['an unreadable signature', etc.bytesToHex(publicKey), 'xyz'],
])('with %s no hook code is taken', (_, key, signature) => {
  editionConfig.hookCodePublicKey = key;
  acceptHookCode(hooks, signature);
  expect(evalsObj.funs).toEqual({});
});

test('hook code signed by the key of the build is registered and runs', () => {
  editionConfig.hookCodePublicKey = etc.bytesToHex(publicKey);
  acceptHookCode(hooks, signatureOf(JSON.stringify(hooks)));
  expect(evalsObj.standardArgs.seen).toEqual(['ran']);
});
