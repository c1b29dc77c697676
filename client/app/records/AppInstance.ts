/*
 * Keeps what is known about one device: its kind, the days of activity, the permission to notify
 * and the planned reminders. The constructor rebuilds the record from stored fields, turning dates
 * back into Date objects and notifications into their class. After that the methods change the
 * fields in place, and saving is left to the caller. Whether reminders may come depends on two
 * things together: the presumed permission and the learner's newest answer.
 */
import { Notification } from './Notification';
import { reviveDate, reviveDates } from './reviveDate';
import { reviveList } from './reviveList';
import type { Stored } from './Stored';

/** One device on which the learner has used the app. */
export class AppInstance {
  id: string;
  userId?: string | null;
  /** Only in records of older builds. */
  deviceId?: string;
  /** One for each UTC day, the oldest first. */
  daysOfActivity: Date[];
  appOwnership?: string | null;
  deviceYearClass?: number | null;
  /**
   * Null or undefined means that nothing is known yet, and getIfRemindersMayCome takes that as no.
   */
  ifNotificationsArePresumedAllowed?: boolean | null;
  isIos?: true;
  isAndroid?: true;
  isWeb?: true;
  isApp?: true;
  /** On iOS only. */
  model?: string;
  isEmulator?: true;
  nativeBuildVersion?: string;
  /** The learner's answers to the app's own question about reminders. */
  timesUserSaidYesToNotifications?: Date[];
  timesUserSaidNotNowToNotifications?: Date[];
  pushToken?: string;
  permissionStatus?: string | number;
  permissionStatusIOS?: string | number;
  whenNotificationDialogueWasShown?: Date;
  lastNotificationPermissionCheck?: Date;
  notifications?: Notification[];
  objectType = 'AppInstance' as const;

  /**
   * Flags may come in as false or null, although the class itself knows them only as true or
   * absent.
   */
  constructor(record: Stored<Omit<AppInstance, Flag | 'objectType'>> & { [Name in Flag]?: boolean | null }) {
    if (!record) throw new Error('A device record needs its fields');
    this.id = record.id as string;
    this.userId = record.userId;
    if (record.deviceId) this.deviceId = record.deviceId;
    this.daysOfActivity = reviveDates(record.daysOfActivity);
    this.appOwnership = record.appOwnership;
    this.deviceYearClass = record.deviceYearClass;
    this.ifNotificationsArePresumedAllowed = record.ifNotificationsArePresumedAllowed;
    // A flag that is false or null is left out, so the stored record stays short.
    for (const name of flags) if (record[name]) this[name] = true;
    // Object.assign is used because the fields differ in type, which a plain assignment by name
    // wouldn't pass. Empty strings and 0 are left out like missing values.
    for (const name of texts) if (record[name]) Object.assign(this, { [name]: record[name] });
    for (const name of dates) {
      const date = reviveDate(record[name]);
      if (date) this[name] = date;
    }
    // Without stored answers the list stays undefined, and the first answer creates it.
    for (const name of answers) if (record[name]) this[name] = reviveDates(record[name]);
    if (record.notifications) this.notifications = reviveList(record.notifications, Notification);
  }

  getId(): string {
    return this.id;
  }

  setUserId(userId: string): void {
    this.userId = userId;
  }

  getDaysOfActivity(): Date[] {
    // This is the list itself, not a copy: changes to it change the record.
    return this.daysOfActivity;
  }

  addDayOfActivity(date: Date): void {
    if (!(date instanceof Date)) throw new Error('A day of activity is a date');
    this.daysOfActivity ??= [];
    // The date is appended as it is. Order and one entry for each day are up to the caller.
    this.daysOfActivity.push(date);
  }

  getPushToken(): string | undefined {
    return this.pushToken;
  }

  setPushToken(token: string): void {
    this.pushToken = token;
  }

  // Permission to show reminders

  setPermissionStatus(status: string | number): void {
    this.permissionStatus = status;
  }

  setPermissionStatusIOS(status: string | number): void {
    this.permissionStatusIOS = status;
  }

  getIfPermissionStatusHasBeenChecked(): boolean {
    // A status of 0 or an empty string counts as not checked.
    return !!this.permissionStatus;
  }

  getIfNotificationsAreGranted(): boolean {
    // Compared with the word alone: a numeric status is neither granted nor denied here.
    return this.permissionStatus === 'granted';
  }

  getIfNotificationsAreDenied(): boolean {
    return this.permissionStatus === 'denied';
  }

  getIfNotificationsArePresumedAllowed(): boolean | null | undefined {
    return this.ifNotificationsArePresumedAllowed;
  }

  setIfNotificationsArePresumedAllowed(allowed: boolean): void {
    this.ifNotificationsArePresumedAllowed = allowed;
  }

  getLastNotificationPermissionCheck(): Date | undefined {
    return this.lastNotificationPermissionCheck;
  }

  setLastNotificationPermissionCheck(date: Date): void {
    this.lastNotificationPermissionCheck = date;
  }

  userSaidYesToNotifications(): void {
    this.timesUserSaidYesToNotifications ??= [];
    this.timesUserSaidYesToNotifications.push(new Date());
  }

  userSaidNotNowToNotifications(): void {
    this.timesUserSaidNotNowToNotifications ??= [];
    this.timesUserSaidNotNowToNotifications.push(new Date());
  }

  getIfUserHasSaidYesToNotifications(): boolean {
    return !!this.timesUserSaidYesToNotifications?.length;
  }

  getIfUserHasSaidNotNowToNotifications(): boolean {
    return !!this.timesUserSaidNotNowToNotifications?.length;
  }

  /** The last answer counts. Who was never asked hasn't declined. */
  getIfRemindersAreWelcome(): boolean {
    // A missing answer counts as time 0. Never asked gives 0 >= 0, so reminders are welcome. A yes
    // at 1000 and a "not now" at 2000 give 1000 >= 2000, so they aren't. The order of names in
    // `answers` decides which value is which.
    const [lastYes, lastNotNow] = answers.map((name) => +(this[name]?.at(-1) ?? 0));
    return lastYes! >= lastNotNow!;
  }

  getIfRemindersMayCome(): boolean {
    return !!this.ifNotificationsArePresumedAllowed && this.getIfRemindersAreWelcome();
  }

  specifyThatNotificationDialogueWasShown(): void {
    this.whenNotificationDialogueWasShown = new Date();
  }

  getIfNotificationDialogueHasBeenShown(): boolean {
    return !!this.whenNotificationDialogueWasShown;
  }

  getIfToAskForNotificationPermission(): boolean {
    // Asking stops only when both hold: the dialogue was shown and the learner has said "not now"
    // at least once. A later yes doesn't change that, since the whole list counts here and not its
    // last entry.
    return !(this.getIfNotificationDialogueHasBeenShown() && this.getIfUserHasSaidNotNowToNotifications());
  }

  // Reminders planned on this device

  getNotifications(): Notification[] {
    // Without a stored list this is a new empty array, and adding to it would not reach the
    // record.
    return this.notifications ?? [];
  }

  getPastNotifications(): Notification[] {
    return this.getNotifications().filter((notification) => notification.getIfInPast());
  }

  getFutureNotifications(): Notification[] {
    return this.getNotifications().filter((notification) => notification.getIfInFuture());
  }

  getPastNotificationsCount(): number {
    return this.getPastNotifications().length;
  }

  getFutureNotificationsCount(): number {
    return this.getFutureNotifications().length;
  }

  setFutureNotifications(notifications: Notification[]): void {
    // Past reminders stay as a record, the planned ones are replaced. With two past and three
    // future ones, a call with one new reminder leaves three.
    this.notifications = [...this.getPastNotifications(), ...notifications];
  }
}

type Flag = (typeof flags)[number];
/**
 * These lists are read when a record is built or asked, so the module must have run to its end
 * before the first AppInstance is created. Flag is derived from this one, so a new flag needs an
 * entry here and a field in the class.
 */
const flags = ['isIos', 'isAndroid', 'isWeb', 'isApp', 'isEmulator'] as const;
const texts = ['model', 'nativeBuildVersion', 'pushToken', 'permissionStatus', 'permissionStatusIOS'] as const;
const dates = ['whenNotificationDialogueWasShown', 'lastNotificationPermissionCheck'] as const;
const answers = ['timesUserSaidYesToNotifications', 'timesUserSaidNotNowToNotifications'] as const;
