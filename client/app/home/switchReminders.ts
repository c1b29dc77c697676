import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { notifications } from '@/platform/notifications';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';
import { remind } from './remind';
import { setNotifications } from './setNotifications';

/** Changes the answer that the learner once gave. */
export async function switchReminders(turnOn: boolean): Promise<void> {
  try {
    const device = gState.appInstance!;
    if (turnOn) device.userSaidYesToNotifications();
    else device.userSaidNotNowToNotifications();
    saveStatsObjInABit();
    if (!turnOn) await setNotifications();
    // There the learner can undo a no that the system takes for good.
    else if ((await notifications.getPermission()).isBlocked) await notifications.openSettings();
    else await remind('USER-SAID-YES');
    notify('Update profile-page');
  } catch (error) {
    report('switchReminders', error);
  }
}
