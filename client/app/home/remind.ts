import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { sleep } from '@/core/sleep';
import { trackObj } from '@/core/trackObj';
import { listenAppState } from '@/platform/listenAppState';
import { logCheckpoint } from '@/records/logCheckpoint';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';
import { checkNotificationPermission } from './checkNotificationPermission';
import { setNotificationPushToken } from './setNotificationPushToken';
import { setNotifications } from './setNotifications';

export type Reason = 'USER-INIT' | 'USER-SAID-YES' | 'CHECKUP';

let reminderRunCount = 0;

/** Schedules reminders if they are allowed, and looks again a little later. Never rejects. */
export async function remind(reason: Reason): Promise<void> {
  trackObj.IN('setNotificationsMaybe');
  try {
    reminderRunCount += 1;
    const device = gState.appInstance;
    if (!device) throw new Error('There is no device record');
    await checkNotificationPermission(reason === 'USER-SAID-YES');
    setNotifications();
    if (device.getIfRemindersMayCome()) setNotificationPushToken();
    saveStatsObjInABit();
    doCheckup();
  } catch (error) {
    report('setNotificationsMaybe', error);
  } finally {
    trackObj.OUT('setNotificationsMaybe');
  }
}

/** By the number of runs so far. */
const PAUSES_MS = [10_000, 30_000, 60_000];

/** The system may refuse a reminder: tries again while none is scheduled. */
export async function doCheckup(): Promise<void> {
  const pause = PAUSES_MS[reminderRunCount - 1];
  if (!pause) return;
  await sleep(pause);
  logCheckpoint('setNotificationsMaybe', `Rudurivu ${reminderRunCount}`);
  const device = gState.appInstance;
  if (!device) {
    report('There is no device record for the check-up');
    return;
  }
  if (!device.getFutureNotificationsCount() && device.getIfRemindersMayCome()) remind('CHECKUP');
}

// Who wants reminders but refused the system's question may come from its settings.
listenAppState(async (now) => {
  const device = gState.appInstance;
  if (now !== 'active' || !device?.getIfUserHasSaidYesToNotifications() || !device.getIfRemindersAreWelcome()) return;
  if (device.getIfRemindersMayCome() && device.getFutureNotificationsCount()) return;
  await remind('CHECKUP');
  notify('Update profile-page');
});
