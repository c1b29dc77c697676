/*
 * Plans reminders on the device and asks for the permission to show them, with a library that is
 * loaded only when a call needs it. Whatever may show or ask for something prepares Android's
 * channel first, and both ways to the permission go through `read`, which brings the system's
 * answer into the app's form.
 */
import { applicationName } from 'expo-application';
import type { NotificationPermissionsStatus } from 'expo-notifications';
import { Linking } from 'react-native';
import type { Notifications } from './notifications.types';
import { isAndroid } from './os';

/**
 * Modules are kept once loaded, so calling this every time costs little.
 */
const load = () => import('expo-notifications');
const CHANNEL_ID = 'reminders';

/** What Android lists in its settings, where the learner can silence it. Without it the system never asks. */
async function prepareChannel(): Promise<void> {
  if (!isAndroid) return;
  const { AndroidImportance, setNotificationChannelAsync } = await load();
  await setNotificationChannelAsync(CHANNEL_ID, {
    name: applicationName ?? CHANNEL_ID,
    importance: AndroidImportance.DEFAULT,
  });
}

/**
 * Provisional permission on iOS counts as granted, though such notifications arrive quietly. A
 * refusal is blocked only if the system won't ask again: `granted` false with `canAskAgain` true
 * gives `isBlocked` false.
 */
async function read({ granted, canAskAgain, status, ios }: NotificationPermissionsStatus) {
  const { IosAuthorizationStatus } = await load();
  return {
    isGranted: granted || ios?.status === IosAuthorizationStatus.PROVISIONAL,
    status,
    isBlocked: !granted && !canAskAgain,
    ...(ios && { statusIos: ios.status }),
  };
}

export const notifications: Notifications = {
  getPermission: async () => read(await (await load()).getPermissionsAsync()),

  async schedule({ title, body, data, seconds }) {
    // The channel has to exist before a notification names it, or Android doesn't show the
    // notification.
    await prepareChannel();
    const { SchedulableTriggerInputTypes, scheduleNotificationAsync } = await load();
    await scheduleNotificationAsync({
      content: { title, body, data },
      trigger: { type: SchedulableTriggerInputTypes.TIME_INTERVAL, seconds, channelId: CHANNEL_ID },
    });
  },

  cancelAll: async () => (await load()).cancelAllScheduledNotificationsAsync(),

  async requestPushPermission() {
    await prepareChannel();
    return read(await (await load()).requestPermissionsAsync());
  },

  openSettings: () => Linking.openSettings(),

  // This is the token of the platform's own push service, not one of Expo's.
  getPushToken: async () => (await (await load()).getDevicePushTokenAsync()).data,
};
