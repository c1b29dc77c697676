import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { ContentData } from '@/curriculum/contentTypes';
import type { InterfaceLanguage } from './interfaceLanguages';

/** One value for each platform; an empty one turns the service off there. */
export interface ByPlatform {
  web: string;
  ios: string;
  android: string;
}

export interface StoreReview {
  /** Only the reviews of the iOS store have one. */
  header?: string;
  text: string;
}

/** What makes an edition, fixed when the app is built. */
export interface EditionConfig {
  serverId: string;
  signLanguage: string;
  mainCountry: string;
  language: InterfaceLanguage;
  appName: string;
  packageName: string;
  flag: string;
  /** The first modules that may be taken without logging in. */
  moduleAuthNotRequiredCount: number;
  includeBrowsePage: boolean;
  joinClassroomSlug: string;

  /** Without a trailing "/", like every root. */
  serverRoot: string;
  /** Where developers try out what comes next; empty without such a server. */
  devServerRoot: string;
  bucketRoot: string;
  shareUrl: string;
  appStoreUrl: string;
  playStoreUrl: string;
  feedbackUrl: string;

  /** Ed25519, in hex digits: the server's hook code runs only with a signature by this key's owner; empty means never. */
  hookCodePublicKey: string;
  sentryDsn: ByPlatform;
  adjustId: string;
  clarityIdAndroid: string | null;
  facebookAppId: string;
  /** The rest of its configuration lies in files of the native build, for the web in `firebaseProjects`. */
  firebaseAppId: string;
  segmentWriteKeyIOS: string;
  segmentWriteKeyAndroid: string;
  segmentWriteKeyWeb: string;
  /** Event name to the event's token in the attribution service. */
  adjustEvents: Record<string, string>;

  /** An edition that is new in its store has none. */
  reviewsIOS?: StoreReview[];
  reviewsAndroid?: StoreReview[];

  /** The built-in tables are big: absent until `loadEditionTables` has fetched them. */
  contentData?: ContentData;
  jpgSources?: Record<string, unknown>;
  mp4Sources?: Record<string, unknown>;
  pngIllustrations?: Record<string, unknown>;
}

export type EditionFlags = {
  [Country in
    | 'US'
    | 'Norway'
    | 'UK'
    | 'Italy'
    | 'India'
    | 'Germany'
    | 'Brazil'
    | 'France'
    | 'Australia'
    | 'Pakistan' as `is${Country}`]: boolean;
};

export interface DefaultSettings extends EditionFlags {
  isEnglishSpeaking: boolean;

  codeDateMs: number;
  codeDateObj: Date;
  codeDate: string;
  /** Until then everyone counts as a developer user. */
  devMS: number;
  initialDevPage: string;
  changingAbParamsDev: boolean;
  changingAbParamsDevNonAuth: boolean;
  segmentIsBeingTestedNow: boolean;
  alertInsteadOfSentry: boolean;
  sentryCallsFromDevToo: boolean;
  autoplayTestSpeed: number;
  /** What the players type to log in. The server takes the code for test accounts. */
  testEmail: string;
  testAuthCode: string;
  wrongTestAuthCode: string;
  clSignPlay: boolean;
  clSignLoad: boolean;
  clNotifies: boolean;
  clAsyncSaves: boolean;

  mainIllustration_widthCW: number;
  mainIllustration_maxHeightFraction: number;
  animateFadeIn: boolean;
  timeToFadeIn: number;
  /** Width to height of every sign video. */
  videoRatio: number;
  dontShowSignVideos: boolean;
  dontShowSignImages: boolean;

  newLessonAlgo: boolean;
  lessonLengthTarget: number;
  taskType: string | null;
  lu: string | null;
  skipLessonInfoScreens: boolean;
  lessonInfoScreensToSkip: Record<string, boolean>;
  skipAuthRequests: boolean;
  requestTrackingProbability: number;
  waitForContentDataFetching: boolean;

  recallScoreToReach: number;
  quizTasksPerSession: number;
  flashcardsPerSession: number;

  showOptionsInChatWhenThereIsJustOne: boolean;
  timeWaitChatLessons: number;
  timeBeforeSignSeen: number;
  maxTimeBeforeConversationNextButton: number;
  showEmtpyBoxAboveOptions: boolean;
  haveContinueConversationButton: boolean;
}

/** Set by nobody in this edition or only while developer tools run; absent means off. */
interface OptionalSettings {
  dontUpdateScreen: boolean;
  goThroughEasyMode: boolean;
  inCarousell: boolean;
  playthroughTurnedOff: boolean;
  turnOffEditButton: boolean;
  devHeight: number;
  devWidth: number;
  origHeight: number;
  origWidth: number;
  pageListKey: string;
  isInFastTestMode: boolean;
  permanentAppContainerPage: string;
  abArrs: Record<string, unknown>;
  oldUserDefaults: Record<string, unknown>;

  disableLogin: boolean;
  smsIsDefaultLogin: boolean;
  emailIsDefaultLogin: boolean;
  useFeideLogin: boolean;
  isSchoolVersion: boolean;
  /** The interface languages that a stored choice may switch to. */
  languageKeys: InterfaceLanguage[];
  mainLanguageKey: InterfaceLanguage;
  /** Lesson kind to true. */
  lessonTypesToInclude: Record<string, boolean>;
  nextLessonInfoScreen: LessonInfoScreen;
  dontUseGloss: boolean;
  useEmojiText: boolean;
  signFolderIncrement: string | number;
  rateSetting: string;
  turnOffAdjust: boolean;
  /** Attribution events that the measurement service gets too, by name. */
  firebaseCopyEvents: Record<string, unknown>;
  skipCustomParams: boolean;
}

/** Every switch, time, count, address and built-in table by name. The server and hooks may add keys of their own. */
export interface Settings extends DefaultSettings, EditionConfig, Partial<OptionalSettings> {
  /** Experiment name to its variants, then to the one drawn. */
  ab: Record<string, unknown>;
  [more: string]: unknown;
}
