import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { isWebBuild } from '@/platform/os';

/** Whether to ask the learner about reminders: on phones, until they have answered once. */
export function getIfToAskForNotifications(): boolean {
  if (isWebBuild) return false;
  const { appInstance } = gState;
  if (!appInstance) {
    report('!appInstance');
    return false;
  }
  return (
    !appInstance.getIfNotificationsArePresumedAllowed() &&
    !!appInstance.getLastNotificationPermissionCheck() &&
    !appInstance.getIfUserHasSaidYesToNotifications() &&
    !appInstance.getIfUserHasSaidNotNowToNotifications()
  );
}
