import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import type { Notification } from '@/records/Notification';
import { getLearnerFacts } from './LearnerFacts';
import { planReminders } from './planReminders';

/** The reminders to schedule now, after those that this device has shown. */
export function getNotificationsToSend(pastNotifications: Notification[]): Notification[] {
  const lastVisit = gState.statsObject?.getDaysUserVisitedApp().at(-1);
  if (!lastVisit) throw new Error('Reminders are counted from a visit');
  const shownKinds = pastNotifications.map((notification) => notification.getType());
  const plan = planReminders(shownKinds, getLearnerFacts(), lastVisit);
  // May change the list.
  doEval('notifications to send', plan);
  return plan;
}
