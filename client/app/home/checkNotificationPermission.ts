import { gState } from '@/core/gState';
import { trackObj } from '@/core/trackObj';
import { notifications } from '@/platform/notifications';

/**
 * Notes in the device's record whether reminders may appear.
 * @param mayAsk lets the system ask the learner, if it never did
 */
export async function checkNotificationPermission(mayAsk: boolean): Promise<void> {
  trackObj.IN('checkNotificationPermission');
  try {
    const device = gState.appInstance!;
    const { isGranted, status, statusIos } = await (mayAsk
      ? notifications.requestPushPermission()
      : notifications.getPermission());
    device.setPermissionStatus(status);
    if (statusIos !== undefined) device.setPermissionStatusIOS(statusIos);
    device.setIfNotificationsArePresumedAllowed(isGranted);
    device.setLastNotificationPermissionCheck(new Date());
  } finally {
    trackObj.OUT('checkNotificationPermission');
  }
}
