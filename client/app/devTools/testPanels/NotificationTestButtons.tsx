/*
 * Buttons for trying out notifications: some schedule a test one after a given delay, one records
 * a yes, and one prints what the device record knows. TestButtons shows whatever text a press
 * returns.
 */
import { userSaidYesToNotifications } from '@/account/answerNotifications';
import { gState } from '@/core/gState';
import { setNotification } from '@/home/setNotification';
import { Notification } from '@/records/Notification';
import { toDevJson } from '../toDevJson';
import { type TestButton, TestButtons } from './TestButtons';

/**
 * The time is worked out at the press, not when the list is built: with 60 seconds, a press at
 * 12:00:00 gives 12:01:00.
 */
const testIn = (name: string, seconds: number): TestButton => [
  `Test-notification in ${name}`,
  () =>
    setNotification(
      new Notification({
        type: 'TEST',
        header: 'Test-notification',
        subHeader: 'This is a test-notification',
        when: new Date(Date.now() + seconds * 1000),
      }),
    ),
];

const deviceFields = [
  'permissionStatusIOS',
  'ifNotificationsArePresumedAllowed',
  'lastNotificationPermissionCheck',
  'timesUserSaidYesToNotifications',
  'timesUserSaidNotNowToNotifications',
] as const;

/**
 * Reads the record afresh at each press, so it also tells of notifications that were set by the
 * buttons above. Without a record it returns a sentence instead of failing.
 */
function getInfo(): string {
  const device = gState.appInstance;
  if (!device) return 'There is no device record';
  return toDevJson({
    ...Object.fromEntries(deviceFields.map((field) => [`appInstance.${field}`, device[field]])),
    'Future notifications': device.getFutureNotifications(),
    'Past notifications': device.getPastNotifications(),
  });
}

const buttons: TestButton[] = [
  ['Say yes to notifications', userSaidYesToNotifications],
  testIn('10 seconds', 10),
  testIn('1 minute', 60),
  testIn('5 minutes', 300),
  testIn('24 hours', 86_400),
  ['See notification-info', getInfo],
  ...['Try Braze-notification', "Braze.registerPushToken('0')", "Braze.registerPushToken('1')"].map(
    (text): TestButton => [text, () => 'Deprediated'],
  ),
];

export const NotificationTestButtons = () => <TestButtons buttons={buttons} />;
