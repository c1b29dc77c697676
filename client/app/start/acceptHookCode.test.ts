import { etc, keygen, sign } from '@noble/ed25519';
import { expect, test, vi } from 'vitest';
import { editionConfig } from '@/core/editionConfig';
import { evalsObj } from '@/core/evalsObj';
import { sampleContent } from '@/course/testing/sampleContent';
import { createStore } from '@/records/testing/device';
import { openNetwork } from '@/records/testing/network';
import { openSession } from '../../../server/sessions.mjs';
import { acceptHookCode } from './acceptHookCode';
import { openApp, pass } from './testing/openApp';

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

const changes = {
  'Overwrite: contentData':
    '({ contentData: { modules } }) => { for (const id of Object.keys(modules).slice(1)) delete modules[id] }',
  'Overwrite: PageSettings of page': '(page) => { page.path = "/by-hook" }',
};

test.each([
  ['a guest', false, undefined],
  ['a learner', true, undefined],
  ['a learner whom newer content reaches as well', true, { ...sampleContent, msUpdate: Date.UTC(2040, 0) }],
])(
  'for %s, hook code changes the course and every page, also when its file takes a while',
  async (_, isLoggedIn, contentData) => {
    vi.useFakeTimers({
      toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'requestAnimationFrame'],
    });
    vi.doUnmock('./getHookArguments');
    vi.doUnmock('@/core/report');
    const network = await openNetwork();
    const evalsSignature = signatureOf(JSON.stringify(changes));
    network.store.set('content', 'reply', { contentData, evalsByKey: changes, evalsSignature });
    const store = createStore();
    if (isLoggedIn) store.texts.set('authToken', openSession(network.store, 'ada'));
    const app = await openApp(store);
    (await import('@/core/editionConfig')).editionConfig.hookCodePublicKey = etc.bytesToHex(publicKey);
    const file = await vi.importActual('./acceptHookCode');
    vi.doMock('./acceptHookCode', () => new Promise((done) => setTimeout(done, 1000, file)));
    await pass(5000);
    expect(app.gState.activePage).toBe(isLoggedIn ? 'HomePage' : 'WelcomePage');
    expect(app.registry.getCourse!().getModules()).toHaveLength(1);
    expect((await import('@/navigation/lessonPageSettings')).lessonPageSettings.getPath()).toBe('/by-hook');
    app.close();
  },
);
