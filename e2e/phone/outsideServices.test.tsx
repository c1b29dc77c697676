/*
 * Runs the app with a `fetch` that catches what goes to the event service, and checks to whom its
 * events belong after restarts and log-outs. Batches land in `sent`, which `beforeEach` empties;
 * requests to others pass through. Events are gathered before they go out, so a test lets
 * SENDING_MS pass before it reads them.
 */
import { beforeEach, expect, jest, test } from '@jest/globals';
import { phone } from './native/phone';
import { openApp, reopenApp } from './openApp';

/** An edition with keys. The services' own code runs, up to the phone and the line. */
jest.mock('@/core/edition/germany', () => {
  const { germany } = jest.requireActual<typeof import('@/core/edition/germany')>('@/core/edition/germany');
  return { germany: { ...germany, segmentWriteKeyAndroid: 'key', segmentWriteKeyIOS: 'key' } };
});

/** It comes as modules that Jest can't read. */
jest.mock('uuid', () => ({ v4: () => jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID() }));

const known = require('react-native/Libraries/BatchedBridge/NativeModules').default;
Object.defineProperty(known, 'AnalyticsReactNative', { value: { getContextInfo: async () => ({}) } });

let sent: { event: string; anonymousId: string; userId?: string }[] = [];
/**
 * Read once, at loading. Taken in `beforeEach`, it would be the replacement of the test before,
 * and the layers would pile up.
 */
const askOthers = globalThis.fetch;

beforeEach(() => {
  sent = [];
  globalThis.fetch = async (url, options) => {
    if (!String(url).includes('segment')) return askOthers(url, options);
    // Fails before anything is noted, so an event that is sent again later counts once.
    if (!phone.isOnline) throw new TypeError('Network request failed');
    if (options?.body) sent.push(...JSON.parse(String(options.body)).batch);
    return Response.json({ integrations: { 'Segment.io': {} } });
  };
});

/** Longer than events are gathered. */
const SENDING_MS = 32_000;

// Only what the phone has stored outlives `reopenApp`, so the first start's event and its
// visitor's id must both have been kept.
test('a guest without a line is the same visitor at the next start, and nothing is lost', async () => {
  const app = openApp();
  phone.isOnline = false;
  await app.reach('WelcomePage');
  await app.pass(1000);
  phone.isOnline = true;
  await reopenApp().pass(SENDING_MS);
  expect(sent.filter(({ event }) => event === 'App was opened')).toHaveLength(2);
  expect(new Set(sent.map(({ anonymousId }) => anonymousId)).size).toBe(1);
});

test('after a log-out events are a stranger’s, those of before are not', async () => {
  const app = openApp();
  await app.reach('WelcomePage');
  await app.pass(1000);
  const { registry }: typeof import('@/core/registry') = require('@/core/registry');
  const { logOut }: typeof import('@/account/logOut') = require('@/account/logOut');
  registry.Segment!.identify('ada', {});
  // Both happen in one go: "Before" is still unsent when the log-out comes, and must keep its user
  // all the same.
  await app.feel(() => {
    registry.logEventSegment!('Before');
    void logOut();
  });
  await app.pass(1000);
  registry.logEventSegment!('After');
  await app.pass(SENDING_MS);
  const [before, after] = ['Before', 'After'].map((name) => sent.find(({ event }) => event === name)!);
  expect([before!.userId, after!.userId]).toEqual(['ada', undefined]);
  expect(after!.anonymousId).not.toBe(before!.anonymousId);
});

test('who installs the app anew begins logged out, also where a service writes first', async () => {
  const app = openApp();
  // iOS keeps it when the app is removed.
  phone.secrets.set('authToken', 'old');
  await app.reach('WelcomePage');
  // Neither the running app nor the phone's store may still hold the old token.
  expect([app.gState.authToken, phone.secrets.size]).toEqual([null, 0]);
});
