/*
 * Hands one reminder to the phone as a delay in seconds. One that is too near or already past is
 * reported and skipped without an error, while a failed schedule call is thrown on, so the caller
 * can stop.
 */
import { isDevUser } from '@/core/isDevUser';
import { report } from '@/core/report';
import { setFlashMessage } from '@/core/setFlashMessage';
import { secondsSince } from '@/core/timeSince';
import { notifications } from '@/platform/notifications';
import type { Notification } from '@/records/Notification';

const SHORTEST_SECONDS = 60;
const FLASH_MS = 5000;

/** Schedules one reminder. What is due within the minute is left out. */
export async function setNotification(reminder: Notification): Promise<void> {
  // The sign is flipped to count forward: ten minutes ahead gives 600, a minute ago gives -60.
  const seconds = -secondsSince(reminder.getWhen())!;
  if (seconds < SHORTEST_SECONDS) {
    report('setNotification invalid seconds', { when: reminder.getWhen(), secondsInFuture: seconds });
    return;
  }
  const title = reminder.getHeader();
  try {
    await notifications.schedule({
      title,
      body: reminder.getSubHeader(),
      data: { notificationType: 'local' },
      seconds,
    });
    if (isDevUser()) setFlashMessage(`Scheduled notification: ${title}`, FLASH_MS);
  } catch (error) {
    if (isDevUser()) setFlashMessage(`Failed notification: ${title}`, FLASH_MS);
    throw error;
  }
}
