/*
 * Runs one real server on a temporary folder and checks it from outside over HTTP, and where
 * needed through the files and the store beneath it. The tests share that server and its data
 * folder. Some open a second store on the same folder to put records or sessions in place, which
 * the server then finds because its store reads the files anew on each call. The last test empties
 * the data, so tests that need earlier records belong before it.
 */
import { mkdtempSync, readFileSync, rmSync, statSync, truncateSync, writeFileSync } from 'node:fs';
import { request as httpRequest } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { lastCodeFor, mailCode } from './mailbox.mjs';
import { openSession } from './sessions.mjs';
import { startServer } from './startServer.mjs';
import { openStore } from './store.mjs';

const dir = mkdtempSync(join(tmpdir(), 'server-'));
const dataDir = join(dir, 'data');
/** @type {import('node:http').Server} */
let server;
/** @type {string} */
let root;

// Port 0 lets the system pick a free one, so the address is known only once the server listens.
beforeAll(async () => {
  writeFileSync(join(dir, 'index.html'), '<p>app</p>');
  writeFileSync(join(dir, 'clip.mp4'), '0123456789');
  server = await startServer({ port: 0, dataDir, webDir: dir, devControls: true });
  root = `http://127.0.0.1:${/** @type {import('node:net').AddressInfo} */ (server.address()).port}`;
});
afterAll(() => {
  // Closing only ends the taking of new connections; those that fetch keeps open for reuse have to
  // be cut, or the server would linger.
  server.close();
  server.closeAllConnections();
  rmSync(dir, { recursive: true });
});

/** @param {string} path @param {unknown} body @param {Record<string, string>} [headers] */
const post = (path, body, headers) => fetch(root + path, { method: 'POST', headers, body: JSON.stringify(body) });

// Page addresses without a file get index.html, but a missing build file under /_expo/ must stay a
// 404, or a browser would be given HTML as a script. The last address is a cut-off UTF-8 sequence,
// on which decodeURIComponent throws.
test.each([
  ['/', 200, '<p>app</p>'],
  ['/lektion/3', 200, '<p>app</p>'],
  ['/privacy-policy', 200, 'Datenschutz'],
  ['/terms-of-service', 200, 'Nutzungsbedingungen'],
  ['/api/constructor', 404, 'Not found'],
  ['/api', 404, 'Not found'],
  ['/_expo/static/old.js', 404, 'Not found'],
  ['/%E0%A4%A', 400, 'Unreadable address'],
])('GET %s answers %i', async (path, status, text) => {
  const reply = await fetch(root + path);
  expect(reply.status).toBe(status);
  expect(await reply.text()).toContain(text);
});

// The encoded slashes pass through URL parsing untouched and become real ones only in decodePath,
// so the climbing path reaches the file lookup whole.
test('an address cannot lead out of the web folder', async () => {
  openStore(dataDir).set('accounts', 'ada', { secret: 'secret' });
  const text = await new Promise((done) => {
    // fetch would tidy the address itself.
    httpRequest(`${root}`, { path: '/_expo/..%2f..%2f..%2fetc%2fpasswd' }, (res) => {
      res.setEncoding('utf8').once('data', done);
    }).end();
  });
  expect(text).toBe('Not found');
});

test('a player gets the part of a clip it asks for', async () => {
  // Both ends of a range count: of the ten bytes, 2-4 are three. The last position is 9, so a
  // range from 10 has nothing to give.
  const part = await fetch(`${root}/clip.mp4`, { headers: { Range: 'bytes=2-4' } });
  expect([part.status, part.headers.get('content-range'), await part.text()]).toEqual([206, 'bytes 2-4/10', '234']);
  expect((await fetch(`${root}/clip.mp4`, { headers: { Range: 'bytes=10-' } })).status).toBe(416);
});

test('content is sent only when it is newer than what the app has', async () => {
  openStore(dataDir).set('content', 'reply', { contentData: { msUpdate: 20 }, settingsOverwrite: { a: 1 } });
  const ask = async (/** @type {string} */ ms) => (await fetch(`${root}/api/getContentData?msUpdate=${ms}`)).json();
  expect(await ask('')).toEqual({ contentData: { msUpdate: 20 }, settingsOverwrite: { a: 1 } });
  // Equal is not newer, so contentData is left out, while the settings still come along.
  expect(await ask('20')).toEqual({ settingsOverwrite: { a: 1 } });
});

test('log objects of signed-in learners need a valid token', async () => {
  const token = openSession(openStore(dataDir), 'ada');
  const log = { stringifiedParams: '{}' };
  expect((await post('/api/auth/addLogObj', log, { 'x-auth': 'guessed' })).status).toBe(401);
  expect(await (await post('/api/auth/addLogObj', log, { 'x-auth': token })).text()).toBe('Success');
  expect(await (await post('/api/non-auth/addLogObj', log)).text()).toBe('Success');
});

// The body is over 4 MiB, far beyond the 128 KiB read of anybody. Only a route with a longer limit
// looks at the token, and it does so before reading, hence 401 and not 413 for a stranger.
test.each([
  ['/api/nothing', 'ada', 413],
  ['/api/non-auth/addLogObj', 'ada', 413],
  ['/api/mobile/updateObjects', 'nobody', 401],
  ['/api/mobile/updateObjects', 'ada', 200],
])('a long body sent to %s by %s is answered with %i', async (path, who, status) => {
  const token = who === 'ada' ? openSession(openStore(dataDir), who) : 'guessed';
  const record = { objectType: 'LessonHistory', lessonId: 'L1', more: 'x'.repeat(2 ** 22) };
  expect((await post(path, { objectsToStore: [record] }, { 'x-auth': token })).status).toBe(status);
});

test('an upload of a million small values is refused before it holds up everybody', async () => {
  const headers = { 'x-auth': openSession(openStore(dataDir), 'eve') };
  const upload = async (/** @type {object[]} */ objectsToStore) =>
    (await post('/api/mobile/updateObjects', { objectsToStore }, headers)).text();
  const stats = (/** @type {number} */ from) => ({
    objectType: 'Stats',
    codeDateMsArr: Array.from({ length: 300_000 }, (_, i) => from + i),
  });
  expect(await upload(Array(2 ** 21 + 1).fill({}))).toBe('The body is too long');
  expect(await upload(Array(10_001).fill({ objectType: 'Stats' }))).toBe('Too many learner records');
  expect(await upload([stats(0)])).toBe('Success');
  // Nor does it grow piece by piece.
  expect(await upload([stats(300_000)])).toBe('The record is too long');
});

test('a full log makes room for a new one, and the one before is kept', async () => {
  const log = join(dataDir, 'log.jsonl');
  await post('/api/non-auth/addLogObj', { stringifiedParams: '"first"' });
  // Fills the file with zero bytes up to exactly the limit, which already counts as full. The post
  // before it is needed, as truncating doesn't create a file.
  truncateSync(log, 50 * 2 ** 20);
  await post('/api/non-auth/addLogObj', { stringifiedParams: '"second"' });
  expect(JSON.parse(readFileSync(log, 'utf8')).stringifiedParams).toBe('"second"');
  expect(statSync(join(dataDir, 'log.old.jsonl')).size).toBe(50 * 2 ** 20);
});

test('a damaged record that is removed can be written anew', () => {
  vi.spyOn(console, 'error').mockReturnValueOnce();
  const store = openStore(dataDir);
  store.set('things', 'one', 1);
  writeFileSync(join(dataDir, 'things', 'one.json'), '');
  expect(store.get('things', 'one')).toBeUndefined();
  // This store still remembers the file as damaged although its folder is gone. The next set must
  // cope with having nothing to set aside.
  store.removeAll('things');
  store.set('things', 'one', 2);
  expect(store.get('things', 'one')).toBe(2);
});

test('dev controls script replies, show requests and codes, and empty everything', async () => {
  mailCode('ada@example.org', '1234');
  expect(await (await fetch(`${root}/__dev/code?email=ada@example.org`)).json()).toEqual({ code: '1234' });

  // Scripted replies are used up in order: one 503, one cut connection, then the real route
  // answers again.
  await post('/__dev/next', { path: '/api/getContentData', times: 1, status: 503 });
  await post('/__dev/next', { path: '/api/getContentData', drop: true });
  expect((await fetch(`${root}/api/getContentData`)).status).toBe(503);
  await expect(fetch(`${root}/api/getContentData`)).rejects.toThrow();
  expect((await fetch(`${root}/api/getContentData`)).status).toBe(200);

  const requests = await (await fetch(`${root}/__dev/requests`)).json();
  // Calls to the dev controls aren't noted themselves, so the last entry is the fetch before this
  // one.
  expect(requests.at(-1)).toMatchObject({ method: 'GET', path: '/api/getContentData' });

  await post('/__dev/reset', {});
  expect(lastCodeFor('ada@example.org')).toBeNull();
  expect(openStore(dataDir).ids('accounts')).toEqual([]);
});
