import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { holdContent } from '@/course/testing/sampleContent';
import { Stats } from './Stats';

const { device, texts } = vi.hoisted(() => ({
  device: { name: 'Adas Telefon', isPhysical: true, nativeBuildVersion: '1' },
  texts: new Map<string, string>(),
}));
vi.mock('@/platform/deviceInfo', () => ({ deviceInfo: device }));
vi.mock('@/platform/deviceStore', () => ({
  deviceStore: {
    get: async (key: string) => texts.get(key) ?? null,
    set: async (key: string, text: string) => void texts.set(key, text),
  },
}));
const { addOrUpdateAppInstance } = await import('./addOrUpdateAppInstance');

const HOUR = 3_600_000;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2025, 0, 1, 22) });
  holdContent();
});

test('a device has one record, with a day of activity for each UTC day', async () => {
  gState.statsObject = new Stats();
  await addOrUpdateAppInstance();
  expect(texts.get('deviceId')).toBe('Adas Telefon');
  expect(gState.statsObject.appInstances).toEqual([gState.appInstance]);

  device.nativeBuildVersion = '2';
  for (const [hours, days] of [
    [1, 1],
    [1, 2],
    [1, 2],
  ] as const) {
    vi.setSystemTime(Date.now() + hours * HOUR);
    gState.statsObject = new Stats(JSON.parse(JSON.stringify(gState.statsObject)));
    await addOrUpdateAppInstance();
    expect(gState.statsObject.appInstances).toHaveLength(1);
    expect(gState.appInstance).toMatchObject({ id: 'Adas Telefon', nativeBuildVersion: '2' });
    expect(gState.appInstance!.daysOfActivity).toHaveLength(days);
  }
});

test('the app’s question returns until the learner has put it off after the system’s', async () => {
  gState.statsObject = new Stats();
  await addOrUpdateAppInstance();
  const appInstance = gState.appInstance!;
  const asks = [appInstance.getIfToAskForNotificationPermission()];
  appInstance.userSaidNotNowToNotifications();
  asks.push(appInstance.getIfToAskForNotificationPermission());
  appInstance.specifyThatNotificationDialogueWasShown();
  asks.push(appInstance.getIfToAskForNotificationPermission());
  expect(asks).toEqual([true, true, false]);
});
