import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { sleep } from '@/core/sleep';
import { isPhoneApp } from '@/platform/os';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import type { Reason } from './remind';

declare module '@/core/registry' {
  interface Registry {
    setNotificationsMaybe: typeof setNotificationsMaybe;
  }
}

const WAIT_MS = 1000;

/** Reminders exist on phones only, and so does their code. Never rejects. */
export async function setNotificationsMaybe(reason: Reason): Promise<void> {
  if (!isPhoneApp) return;
  try {
    const { remind } = await import('./remind');
    // They speak of what the learner has reached.
    while (isWaitingForUserObjects()) await sleep(WAIT_MS);
    await remind(reason);
  } catch (error) {
    report('setNotificationsMaybe', error);
  }
}
registry.setNotificationsMaybe = setNotificationsMaybe;
