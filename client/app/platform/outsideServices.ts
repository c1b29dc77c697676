import type { OutsideServices } from './outsideServices.types';

type JsonRecord = Record<string, never>;

export const outsideServices: OutsideServices = {
  async loadAnalytics(writeKey) {
    const { createClient } = await import('@segment/analytics-react-native');
    const client = createClient({ writeKey });
    return {
      identify: (userId, traits) => void client.identify(userId, traits as JsonRecord),
      track: (event, params) => void client.track(event, params as JsonRecord),
    };
  },

  async startSessionAnalytics(projectId) {
    const { initialize } = await import('@microsoft/react-native-clarity');
    initialize(projectId);
  },

  /** Configured by the files that the native build carries. */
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
