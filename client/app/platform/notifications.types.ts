interface NotificationPermission {
  /** Also when they may appear quietly only. */
  isGranted: boolean;
  /** "granted", "denied" or "undetermined". */
  status: string;
  statusIos?: number;
  /** Only the system's settings can change it: it asks no more. */
  isBlocked?: boolean;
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
  /** The system's page about this app. */
  openSettings(): Promise<void>;
  /** The address of this device for messages from a server. */
  getPushToken(): Promise<string>;
}
