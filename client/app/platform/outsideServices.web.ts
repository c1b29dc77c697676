import type { OutsideServices } from './outsideServices.types';

export const outsideServices: OutsideServices = {
  async loadAnalytics(writeKey) {
    const { AnalyticsBrowser } = await import('@segment/analytics-next');
    // Without settings of ours it would fetch some, and run the scripts that they name.
    const cdnSettings = { integrations: { 'Segment.io': { apiKey: writeKey } } };
    const [client] = await AnalyticsBrowser.load({ writeKey, cdnSettings });
    return {
      identify: (userId, traits) => void client.identify(userId, traits),
      track: (event, params) => void client.track(event, params),
    };
  },

  // The others know phones only.
  startSessionAnalytics: async () => {},
  loadMeasurement: async () => null,
  loadSocialService: async () => null,
};
