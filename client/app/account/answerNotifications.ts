/*
 * Keeps the learner's answer to the question about notifications and then hands it on. Both
 * answers go through record, which supplies the device's record, asks for a save and catches what
 * goes wrong.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import type { AppInstance } from '@/records/AppInstance';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';

/** A failure is reported; the learner goes on in any case. */
function record(name: string, step: (device: AppInstance) => void): void {
  trackObj.IN(name);
  try {
    // Thrown inside the try, so a missing appInstance is reported and the caller goes on.
    if (!gState.appInstance) throw new Error('811ac31cb1');
    step(gState.appInstance);
    // Not reached if the step throws: then no save is asked for.
    saveStatsObjInABit(1500);
  } catch (error) {
    report(name, error);
  } finally {
    trackObj.OUT(name);
  }
}

export const userSaidNotNowToNotifications = (): void =>
  record('userSaidNotNowToNotifications', (device) => {
    device.userSaidNotNowToNotifications();
    registry.setNotificationsMaybe?.('CHECKUP');
  });

export const userSaidYesToNotifications = (): void =>
  record('userSaidYesToNotifications', (device) => {
    device.userSaidYesToNotifications();
    registry.setNotificationsMaybe?.('USER-SAID-YES');
  });
