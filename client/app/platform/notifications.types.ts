export interface NotificationPermission {
  /** Also when they may appear quietly only. */
  isGranted: boolean;
  /** "granted", "denied" or "undetermined". */
  status: string;
  statusIos?: number;
}

export interface LocalNotification {
  title: string;
  body: string;
  data?: Record<string, unknown>;
  /** From now. */
  seconds: number;
}

/** Notifications that the device shows by itself at a later time, and the way for messages from a server. */
export interface Notifications {
  getPermission(): Promise<NotificationPermission>;
  schedule(notification: LocalNotification): Promise<void>;
  cancelAll(): Promise<void>;
  /** The system may ask the learner. */
  requestPushPermission(): Promise<NotificationPermission>;
  /** The address of this device for messages from a server. */
  getPushToken(): Promise<string>;
}
