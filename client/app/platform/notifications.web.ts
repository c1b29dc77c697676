import type { Notifications } from './notifications.types';

const refuse = async () => {
  throw new Error('Browsers show no reminders');
};

/** A page in the browser can't plan anything for a time when it is closed. */
export const notifications: Notifications = {
  getPermission: async () => ({ isGranted: false, status: 'undetermined' }),
  schedule: refuse,
  cancelAll: refuse,
  requestPushPermission: async () => ({ isGranted: false, status: 'denied' }),
  openSettings: refuse,
  getPushToken: refuse,
};
