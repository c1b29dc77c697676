import { SQLiteStorage } from 'expo-sqlite/kv-store';
import type { OutsideServices } from './outsideServices.types';

type JsonRecord = Record<string, never>;

/** Backups leave it out, or two phones would be one visitor. */
const store = new SQLiteStorage('analytics');
/** Holds who the guest is and what waits to be sent. After a failure here the client would never start. */
const storePersistor = {
  get: (key: string) =>
    store
      .getItemAsync(key)
      .then((text) => JSON.parse(text ?? 'null'))
      .catch(() => null),
  set: (key: string, value: unknown) => store.setItemAsync(key, JSON.stringify(value)).catch(() => {}),
};

export const outsideServices: OutsideServices = {
  async loadAnalytics(writeKey) {
    const { createClient } = await import('@segment/analytics-react-native');
    // What happens before the service could be asked for them would be dropped.
    const defaultSettings = { integrations: { 'Segment.io': { apiKey: writeKey } } };
    const client = createClient({ writeKey, defaultSettings, storePersistor, storePersistorSaveDelay: 0 });
    return {
      identify: (userId, traits) => void client.identify(userId, traits as JsonRecord),
      track: (event, params) => void client.track(event, params as JsonRecord),
      reset: () => void client.reset(),
    };
  },

  async startSessionAnalytics(projectId) {
    const { initialize } = await import('@microsoft/react-native-clarity');
    initialize(projectId);
  },

  async loadMeasurement() {
    const { getAnalytics, logEvent, logLogin, logSignUp } = await import('@react-native-firebase/analytics');
    const analytics = getAnalytics();
    return {
      logEvent: (name, params) => logEvent(analytics, name as 'custom_event', params),
      logSignUp: (method) => logSignUp(analytics, { method }),
      logLogIn: (method) => logLogin(analytics, { method }),
    };
  },

  async loadSocialService() {
    const { AppEventsLogger, Settings } = await import('react-native-fbsdk-next');
    return {
      async start(appId, advertiserTracking) {
        Settings.setAppID(appId);
        await Settings.setAdvertiserTrackingEnabled(advertiserTracking);
        Settings.initializeSDK();
      },
      logRegistration: (method) =>
        AppEventsLogger.logEvent(AppEventsLogger.AppEvents.CompletedRegistration, {
          [AppEventsLogger.AppEventParams.RegistrationMethod]: method,
        }),
    };
  },
};
