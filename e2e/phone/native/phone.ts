import type { DeviceEventEmitterStatic } from 'react-native';

export const isIos = process.env.EXPO_OS === 'ios';

const unpack = () => ({
  installedMs: Date.now(),
  /** What the learner answers when the system asks whether the app may send notifications. */
  allowsNotifications: true,
  timesAsked: 0,
  reminders: [] as { title: string }[],
  /** Whether the app is in front. */
  isInFront: true,
  openingLink: null as string | null,
  openedSettings: false,
  isOnline: true,
  /** How long the server's answers are under way. */
  answerMs: 0,
  /** By key. */
  storedTexts: new Map<string, string>(),
  textsOfServices: new Map<string, string>(),
  secrets: new Map<string, string>(),
});

/** What the learner did to the phone, and what the app asked of it. It outlives the app. */
export const phone = unpack();
export const takeNewPhone = () => Object.assign(phone, unpack());

/** How native code calls JavaScript; every start of the app has an emitter of its own. */
export function tell(event: string, content?: unknown): void {
  const emitter: DeviceEventEmitterStatic =
    require('react-native/Libraries/EventEmitter/RCTDeviceEventEmitter').default;
  emitter.emit(event, content);
}
