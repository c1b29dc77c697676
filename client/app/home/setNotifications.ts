import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import { notifications } from '@/platform/notifications';
import { isPhoneApp } from '@/platform/os';
import type { Notification } from '@/records/Notification';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';
import { getNotificationsToSend } from './getNotificationsToSend';
import { registerUserAsVisitingTodayIfNotAlreadyDone } from './registerUserAsVisitingTodayIfNotAlreadyDone';
import { setNotification } from './setNotification';

let lastRun = Promise.resolve();

/** Replaces all scheduled reminders by a new plan. One run after the other, or their reminders would mix. */
export function setNotifications(): Promise<void> {
  lastRun = lastRun.then(replaceAll).catch((error) => report('setNotifications', error));
  return lastRun;
}

async function replaceAll(): Promise<void> {
  trackObj.IN('setNotifications');
  try {
    const { statsObject, appInstance } = gState;
    if (!isPhoneApp || !statsObject || !appInstance) throw new Error('Reminders need a phone and its record');
    registerUserAsVisitingTodayIfNotAlreadyDone();
    const isWelcome = appInstance.getIfRemindersAreWelcome();
    // Who has declined has none left, whenever the phone allows them again.
    if (isWelcome && !appInstance.getIfNotificationsArePresumedAllowed()) return;
    const plan = isWelcome ? getNotificationsToSend(appInstance.getPastNotifications()) : [];
    await notifications.cancelAll().catch((error) => report('Reminders could not be cancelled', error));
    const scheduled: Notification[] = [];
    try {
      for (const reminder of plan) {
        await setNotification(reminder);
        scheduled.push(reminder);
      }
    } finally {
      // What is kept is what will appear, also when the system refuses one.
      statsObject.setFutureNotifications(scheduled);
      appInstance.setFutureNotifications(scheduled);
      saveStatsObjInABit();
    }
  } finally {
    trackObj.OUT('setNotifications');
  }
}
