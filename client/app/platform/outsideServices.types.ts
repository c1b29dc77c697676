type Params = Record<string, unknown>;

/** The analytics service's client, as far as the app uses it. */
export interface AnalyticsClient {
  identify(userId: string, traits: Params): void;
  track(event: string, params: Params): void;
  /** What follows is a stranger's. What came before keeps its name, sent or not. */
  reset(): void;
}

/** What the web app says of itself to Firebase. Without an `apiKey` the service is off there. */
export interface FirebaseProject {
  apiKey: string;
  appId: string;
  authDomain: string;
  databaseURL: string;
  projectId: string;
  storageBucket: string;
  messagingSenderId: string;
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
  /** Phones find their project in files of the native build. */
  loadMeasurement(findProject: () => Promise<FirebaseProject>): Promise<Measurement | null>;
  loadSocialService(): Promise<SocialService | null>;
}
