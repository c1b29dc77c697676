import type { OutsideServices } from './outsideServices.types';

/** A tab that remembered by itself who the learner is would write it back after a log-out in another one. */
const getStores = (): ('localStorage' | 'cookie' | 'memory')[] =>
  navigator.cookieEnabled ? ['localStorage', 'cookie'] : ['memory'];

export const outsideServices: OutsideServices = {
  async loadAnalytics(writeKey) {
    const { AnalyticsBrowser } = await import('@segment/analytics-next');
    // Without settings of ours it would fetch some, and run the scripts that they name.
    const cdnSettings = { integrations: { 'Segment.io': { apiKey: writeKey } } };
    const [client] = await AnalyticsBrowser.load({ writeKey, cdnSettings }, { storage: { stores: getStores() } });
    return {
      identify: (userId, traits) => void client.identify(userId, traits),
      track: (event, params) => void client.track(event, params),
      reset: () => client.reset(),
    };
  },

  async loadMeasurement(findProject) {
    const project = await findProject();
    if (!project.apiKey) return null;
    const { getApps, initializeApp } = await import('firebase/app');
    const { getAnalytics, logEvent } = await import('firebase/analytics');
    const analytics = getAnalytics(getApps()[0] ?? initializeApp(project));
    return {
      logEvent: async (name, params) => logEvent(analytics, name, params),
      logSignUp: async (method) => logEvent(analytics, 'sign_up', { method }),
      logLogIn: async (method) => logEvent(analytics, 'login', { method }),
    };
  },

  // The others know phones only.
  startSessionAnalytics: async () => {},
  loadSocialService: async () => null,
};
