type Params = Record<string, unknown>;

/** The analytics service's client, as far as the app uses it. */
export interface AnalyticsClient {
  identify(userId: string, traits: Params): void;
  track(event: string, params: Params): void;
}

export interface Measurement {
  logEvent(name: string, params: Params): Promise<void>;
  logSignUp(method: string): Promise<void>;
  logLogIn(method: string): Promise<void>;
}

export interface SocialService {
  /** `advertiserTracking` only with the learner's permission. */
  start(appId: string, advertiserTracking: boolean): Promise<void>;
  logRegistration(method: string): void;
}

/** Each loads its own library when it is first needed; `null` where the platform has none. */
export interface OutsideServices {
  loadAnalytics(writeKey: string): Promise<AnalyticsClient>;
  /** Shows the makers how learners find their way. */
  startSessionAnalytics(projectId: string): Promise<void>;
  loadMeasurement(): Promise<Measurement | null>;
  loadSocialService(): Promise<SocialService | null>;
}
