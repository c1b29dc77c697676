import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { isPhoneApp } from '@/platform/os';
import type { Reason } from './remind';

declare module '@/core/registry' {
  interface Registry {
    setNotificationsMaybe: typeof setNotificationsMaybe;
  }
}

/** Reminders exist on phones only, and so does their code. Never rejects. */
export async function setNotificationsMaybe(reason: Reason): Promise<void> {
  if (!isPhoneApp) return;
  try {
    const { remind } = await import('./remind');
    await remind(reason);
  } catch (error) {
    report('setNotificationsMaybe', error);
  }
}
registry.setNotificationsMaybe = setNotificationsMaybe;
