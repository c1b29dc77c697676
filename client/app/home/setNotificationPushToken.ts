import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { report } from '@/core/report';
import { notifications } from '@/platform/notifications';
import { keepPermission } from './checkNotificationPermission';

/** Asks for permission to send messages from the server, and keeps this device's address for them. */
export async function setNotificationPushToken(): Promise<void> {
  const device = gState.appInstance!;
  try {
    const permission = await notifications.requestPushPermission();
    logToDevConsole({ pushPermission: permission });
    if (!permission.isGranted) return;
    keepPermission(device, permission);
    device.setPushToken(await notifications.getPushToken());
    logToDevConsole('Push token received');
  } catch (error) {
    logToDevConsole('No push token');
    report('setNotificationPushToken', error);
  }
}
