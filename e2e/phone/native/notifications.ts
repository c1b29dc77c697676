import { isIos, phone } from './phone';

/**
 * Android 13 says "denied" also before anyone was asked (expo-notifications, NotificationPermissionsModule.kt,
 * `getPermissionsWithPromiseImplApi33`), and asks twice at most. iOS says that it doesn't know yet
 * (ExpoNotificationsPermissionsRequester.swift, `makePermissionsResult`), and asks once.
 */
async function getPermissionsAsync() {
  const isGranted = phone.timesAsked > 0 && phone.allowsNotifications;
  if (!isIos)
    return { status: isGranted ? 'granted' : 'denied', granted: isGranted, canAskAgain: phone.timesAsked < 2 };
  const [status, code] = isGranted ? ['granted', 2] : phone.timesAsked ? ['denied', 1] : ['undetermined', 0];
  return { status, granted: isGranted, canAskAgain: !phone.timesAsked, ios: { status: code } };
}

export const ExpoNotificationPermissionsModule = {
  getPermissionsAsync,
  requestPermissionsAsync() {
    phone.timesAsked += 1;
    return getPermissionsAsync();
  },
};

export const ExpoNotificationChannelManager = {
  setNotificationChannelAsync: async (id: string, channel: object) => ({ id, ...channel }),
};

export const ExpoNotificationScheduler = {
  async scheduleNotificationAsync(_id: string, content: { title: string }) {
    phone.reminders.push(content);
  },
  async cancelAllScheduledNotificationsAsync() {
    phone.reminders = [];
  },
};

export const ExpoPushTokenManager = {
  async getDevicePushTokenAsync() {
    // This edition has no Firebase (android/…/tokens/PushTokenModule.kt, `getFirebaseMessagingInstance`).
    if (!isIos) throw new Error('Default FirebaseApp is not initialized');
    return 'device-token';
  },
};
