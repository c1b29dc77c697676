/*
 * Tests how a plan of reminders reaches the phone and the device's record, against a fake phone
 * that keeps titles in a list. The planner is mocked and numbers its plans, so a title such as "2:
 * 10" tells which run made it. Fake timers drive the waits, and the state shared by the tests is
 * built anew before each of them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { LocalNotification } from '@/platform/notifications.types';
import { AppInstance } from '@/records/AppInstance';
import { Notification } from '@/records/Notification';
import { Stats } from '@/records/Stats';
import { getNotificationsToSend } from './getNotificationsToSend';
import { setNotifications } from './setNotifications';
import { setNotificationsMaybe } from './setNotificationsMaybe';

// Hoisted code runs before the imports, so the platform is already set when the modules under test
// load.
vi.hoisted(() => Object.assign(globalThis, { platformOverride: { os: 'android' } }));
vi.mock('./getNotificationsToSend');

/** The phone: what it has scheduled, and whether it lets us. */
const phone = vi.hoisted(() => ({
  status: 'granted',
  scheduled: [] as string[],
  refuses: (_notification: LocalNotification): boolean => false,
}));
vi.mock('@/platform/notifications', () => ({
  notifications: {
    getPermission: async () => ({ isGranted: phone.status === 'granted', status: phone.status }),
    async schedule(notification: LocalNotification) {
      // Gives up the turn once, so that runs which aren't queued would get the chance to
      // interleave here.
      await null;
      if (phone.refuses(notification)) throw new Error('Refused');
      phone.scheduled.push(notification.title);
    },
    async cancelAll() {
      await null;
      phone.scheduled = [];
    },
    getPushToken: async () => 'token',
  },
}));

const MINUTE_MS = 60_000;
let plans = 0;

beforeEach(() => {
  vi.useFakeTimers();
  // The title "old" stands for a reminder left from an earlier plan. It shows whether cancelAll
  // has run.
  Object.assign(phone, { status: 'granted', scheduled: ['old'], refuses: () => false });
  gState.statsObject = new Stats();
  gState.appInstance = new AppInstance({ id: 'phone', ifNotificationsArePresumedAllowed: true } as never);
  registry.report = vi.fn();
  plans = 0;
  vi.mocked(getNotificationsToSend).mockImplementation(() => {
    plans += 1;
    // Minutes from now: the first is past and must be left out, the other two are far enough
    // ahead.
    return [-1, 10, 20].map(
      (minutes) =>
        new Notification({
          type: 'TEST',
          header: `${plans}: ${minutes}`,
          subHeader: '-',
          when: new Date(Date.now() + minutes * MINUTE_MS),
        }),
    );
  });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Titles in the device's record, to compare with what the phone holds.
 */
const kept = () => gState.appInstance!.getFutureNotifications().map((reminder) => reminder.getHeader());

test('a new plan replaces the old one, without what is due already', async () => {
  await setNotifications();
  expect(phone.scheduled).toEqual(['1: 10', '1: 20']);
  expect(kept()).toEqual(phone.scheduled);
});

// The second run starts after the first has ended, and clears its two reminders before it
// schedules its own.
test('runs at the same time don’t mix', async () => {
  await Promise.all([setNotifications(), setNotifications()]);
  expect(phone.scheduled).toEqual(['2: 10', '2: 20']);
});

// The refusal comes at the second reminder that is scheduled, so the first is already on the phone
// and has to stay in the record.
test('after a refusal only what was scheduled is kept', async () => {
  phone.refuses = ({ title }) => title === '1: 20';
  await setNotifications();
  expect(phone.scheduled).toEqual(['1: 10']);
  expect(kept()).toEqual(['1: 10']);
});

// The plan is made before anything is cancelled, so an error there leaves the phone as it was.
test('a plan that fails leaves the scheduled reminders alone', async () => {
  vi.mocked(getNotificationsToSend).mockImplementation(() => {
    throw new Error('No plan');
  });
  await setNotifications();
  expect(phone.scheduled).toEqual(['old']);
});

// Nothing is kept up to the ninth second. At the tenth a new attempt succeeds, and its titles
// begin with 2 because the plan is made afresh.
test('what the phone refused is tried again', async () => {
  phone.refuses = () => true;
  await setNotificationsMaybe('USER-INIT');
  await vi.advanceTimersByTimeAsync(9000);
  expect(kept()).toEqual([]);
  phone.refuses = () => false;
  await vi.advanceTimersByTimeAsync(1000);
  expect(phone.scheduled).toEqual(['2: 10', '2: 20']);
  expect(kept()).toEqual(phone.scheduled);
});

test.each(['granted', 'denied'])('whoever declined has no reminders left, with the phone’s "%s"', async (status) => {
  phone.status = status;
  gState.appInstance!.userSaidNotNowToNotifications();
  await setNotificationsMaybe('USER-INIT');
  await vi.advanceTimersByTimeAsync(0);
  // The old reminder has to go as well, even where the phone itself says "denied".
  expect([phone.scheduled, kept()]).toEqual([[], []]);
});

// Here the learner hasn't declined, so the old reminder must survive.
test('where the phone forbids them for a while, the plan waits', async () => {
  phone.status = 'denied';
  await setNotificationsMaybe('USER-INIT');
  await vi.advanceTimersByTimeAsync(0);
  expect(phone.scheduled).toEqual(['old']);
});
