import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import { notifications } from '@/platform/notifications';
import type { NotificationPermission } from '@/platform/notifications.types';
import type { AppInstance } from '@/records/AppInstance';
import { logUserObjMessage } from '@/records/logUserObjMessage';

/** Far enough that nobody ever sees it. */
const PROBE_SECONDS = 365_000 * 86_400;

export function keepPermission(device: AppInstance, { isGranted, status, statusIos }: NotificationPermission): void {
  device.setPermissionStatus(status);
  if (statusIos !== undefined) device.setPermissionStatusIOS(statusIos);
  device.setIfNotificationsArePresumedAllowed(isGranted);
  device.setLastNotificationPermissionCheck(new Date());
}

/** Notes in the device's record whether reminders may appear. */
export async function checkNotificationPermission(): Promise<void> {
  trackObj.IN('checkNotificationPermission');
  try {
    const device = gState.appInstance!;
    const permission = await notifications.getPermission();
    keepPermission(device, permission);
    if (permission.status === 'undetermined' && device.getIfUserHasSaidYesToNotifications()) await probe(device);
    else logUserObjMessage('notification-else');
  } finally {
    trackObj.OUT('checkNotificationPermission');
  }
}

/** The learner said yes, but the system hasn't decided: whether it takes a reminder shows. */
async function probe(device: AppInstance): Promise<void> {
  try {
    await notifications.schedule({
      title: 'Test',
      body: "This is a test-notification. If you're seeing this we made a mistake.",
      seconds: PROBE_SECONDS,
    });
  } catch (error) {
    logUserObjMessage('notification-catch', error);
    device.setIfNotificationsArePresumedAllowed(false);
    return;
  }
  logUserObjMessage('notification-then');
  device.setIfNotificationsArePresumedAllowed(true);
  await notifications.cancelAll().catch((error) => report('The probe could not be cancelled', error));
}
