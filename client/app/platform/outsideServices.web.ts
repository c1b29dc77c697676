import type { OutsideServices } from './outsideServices.types';

/** The services know phones only. */
export const outsideServices: OutsideServices = {
  loadAnalytics: async () => null,
  loadMeasurement: async () => null,
  loadSocialService: async () => null,
};
