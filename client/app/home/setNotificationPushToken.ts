import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { notifications } from '@/platform/notifications';

/** Keeps this device's address for messages from the server. Editions without a service for them get none. */
export async function setNotificationPushToken(): Promise<void> {
  const device = gState.appInstance!;
  try {
    device.setPushToken(await notifications.getPushToken());
    logToDevConsole('Push token received');
  } catch {
    logToDevConsole('No push token');
  }
}
