/*
 * Describes the run-time state as one flat object, `GState`, joined from one interface for each
 * area of the app. The areas share one set of names: a field declared in two of them with
 * different types does not compile. What `setStateVars` stores goes through JSON, so Sets, Maps,
 * Dates and class instances come back as something else unless the reviver given to
 * `restoreStateVars` rebuilds them. The imports are types and load no module at run time.
 */
import type { ReactNode } from 'react';
import type { QuestionaireStep } from '@/account/QuestionaireStep';
import type { ChatStep } from '@/course/ChatStep';
import type { Collection } from '@/course/Collection';
import type { ConversationStep } from '@/course/ConversationStep';
import type { Course } from '@/course/Course';
import type { Streak } from '@/course/calculateStreaks';
import type { FlowPlan } from '@/course/FlowPlan';
import type { DayEntry } from '@/course/getCurrentStreakArr';
import type { DaysAgoActive } from '@/course/getDaysAgoActiveObj';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { Module } from '@/course/Module';
import type { ContentData } from '@/curriculum/contentTypes';
import type { FlowScreen } from '@/engine/FlowScreen';
import type { LessonFlowState } from '@/engine/LessonFlowState';
import type { InputFieldObj } from '@/fields/InputFieldObj';
import type { Achievement } from '@/home/achievements';
import type { ModalOptionsObj } from '@/navigation/ModalOptionsObj';
import type { PageSettings } from '@/navigation/PageSettings';
import type { PopupBoxObj } from '@/navigation/PopupBoxObj';
import type { HistoryGroups } from '@/practice/HistoryGroups';
import type { RepSession } from '@/practice/RepSession';
import type { AppInstance } from '@/records/AppInstance';
import type { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import type { LessonHistory } from '@/records/LessonHistory';
import type { Stats } from '@/records/Stats';
import type { UserObjectName } from '@/records/UserObject';
import type { AssetCategory } from '@/signs/AssetCategory';
import type { AssetDownloadState } from '@/signs/AssetDownloadState';
import type { SignState } from '@/signs/SignState';
import type { SizeParams } from '@/taskScreens/SizeParams';
import type { Task } from '@/tasks/Task';

/** One step of a lesson or practice session that can be on screen. */
export type LearnElement = LanguageUnit | Task | LessonInfoScreen | FlowScreen | ChatStep | ConversationStep;

/** Media of one kind, by video id or concept id. */
export type ByCategory<T> = { [C in AssetCategory]?: Record<string, T> };

/**
 * Going from page A to B and back shortens `pageHistory`, while `pageHistoryReal` still holds B.
 * Use the first to navigate and the second to tell what was seen.
 */
export interface PagesState {
  /** Empty while no page is active: the page host shows the loading screen. */
  activePage: string;
  pageVisitCount: number;
  /** What going back walks; shortened by it. */
  pageHistory: string[];
  /** Every page shown in this run, never shortened, with its time in `pageHistoryMs`. */
  pageHistoryReal: string[];
  /**
   * Runs in step with `pageHistoryReal`: index 3 here is the time of the page at index 3 there, so
   * push to both or neither.
   */
  pageHistoryMs: number[];
  mainPath: string | null;
  pageToGoToWhenInited: string;
  lastOnboardingAction: string | null;
  activeFlowPlan: FlowPlan | null;
  nonActiveFlowPlans: FlowPlan[] | null;
  activePageParams?: Record<string, unknown>;
  activePageSettings?: PageSettings;
  clickedNextClassroomFlow?: boolean;
  /** A web path to show again after log-in. */
  savedSlug?: string;
  /**
   * JSON leaves functions out, so a handler set here is gone after a restart even if the field is
   * stored.
   */
  onPressExitIcon?: (() => void) | null;
  firstPageParam?: string;
  secondPageParam?: string;
}

/**
 * Each overlay has a field of its own, and the type lets several be filled at once. Filling one
 * does not empty another: the writer has to clear it.
 */
export interface OverlaysState {
  flashMessage: string | null;
  flashMessageIsGreen: boolean | null;
  flashMessageIsBlue: boolean | null;
  /**
   * React elements are marked by a symbol, which JSON drops, so a stored one cannot be rendered
   * again.
   */
  dropupContent: ReactNode | null;
  popupBoxObj: PopupBoxObj | null;
  popupLU: LanguageUnit | null;
  secondaryPopupLU: LanguageUnit | null;
  /**
   * Takes six kinds of element, so find out which one it is before use; a `ChatStep` can be told
   * by its `objectType`.
   */
  popupLearnContent: LearnElement | null;
  modalOptionObj: ModalOptionsObj | null;
  keyboardHasBeenOpenedInSession: boolean;
  keyboardIsOpened?: boolean;
  keyboardHeight?: number;
  activeInputFields: InputFieldObj[] | null;
}

export interface PressesState {
  /** The press action of every labelled touchable on screen, for play-through and tests. */
  clickables: Record<string, () => void>;
  buttonPressHistory: string[];
  lastButtonPressId: string | null;
  lastButtonPressType: string | null;
  lastButtonPressPage: string | null;
  lastButtonPressPageCount: number;
  thingJustClicked: string | null;
  whatWasClickedOnOnboardingLessonPopup: 'Skip' | 'Continue' | null;
  loadingIconIsActive?: boolean;
}

export interface OnboardingState {
  isInOnboarding: boolean;
  onboardingStatus: 'Initiated' | 'Completed' | 'Not given onboarding' | 'Exited' | null;
  /**
   * A number instead of a Date, so it comes back from JSON unchanged.
   */
  msOnboardingStart: number | null;
  hasFinishedWelcomePage: number | null;
  /** 1 while the terms are ticked, else 0. */
  tosCheckButtonValue: number;
  activeQuestionaireStep: QuestionaireStep | null;
}

/**
 * `course` is a cache beside `contentData`: replacing the data does not touch it, so set it to
 * null as well to have it built again.
 */
export interface ContentState {
  contentData: ContentData | null;
  /** The gate between content and learner records: true after every end of the request, failures included. */
  contentDataQueryIsDone: boolean | null;
  /** Cached; null has it built again. */
  course: Course | null;
  contentErrorsByLessonId: Record<string, string[]>;
  messagesNonReadyLessons: Record<string, string>;
  /**
   * A Set becomes `{}` in JSON, so its members are lost if it is stored as it is.
   */
  missingLUs: Set<string>;
  imageTaskGroups: Map<string, Set<LanguageUnit>> | null;
  matchTaskGroups: Map<string, Set<LanguageUnit>> | null;
}

export interface LessonState {
  activeLesson: Lesson | null;
  activeLessonHistory: LessonHistory | null;
  activeFlowState: LessonFlowState | null;
  activeModule: Module | null;
  lastActiveModule: Module | null;
  /** Its entry waits for a page in between. */
  lessonUserStartedEntering: Lesson | null;
  /**
   * Null and false both mean no in a plain condition, but `=== false` misses null.
   */
  lessonIsBeingEntered: boolean | null;
  foundEnteredLessonToBeFinished: boolean | null;
  /**
   * Four independent flags describe the kind of lesson. Nothing in the type excludes two being
   * true, so change them together.
   */
  isInNormalLesson: boolean;
  isInStaticLesson: boolean;
  isInConversationLesson: boolean;
  isInChatLesson: boolean;
  nextThingToShow: LearnElement | null;
  lastThingShown: LearnElement | null;
  lastFlowShown: LearnElement[] | null;
  /**
   * An instruction, a task and the other kinds of element each have a narrowly typed field, while
   * `nextThingToShow` and `lastThingShown` take any kind and have to be narrowed first.
   */
  activeInstruction: LanguageUnit | null;
  activeTask: Task | null;
  activeFlowScreen: FlowScreen | null;
  activeLessonInfoScreen: LessonInfoScreen | null;
  progressPercentage: number | null;
  lessonFlowStepsAheadNumberEstimate: number | null;
  showLessonAsFinished: boolean | null;
  lessonWasJustFinished: boolean | null;
  activeFullConvoVidUrl: string | null;
  activeConversationSteps: ConversationStep[] | null;
  activeConversationStep: ConversationStep | null;
  leftRecentlyAnsweredTaskInConversation: boolean | null;
  /**
   * Steps refer to each other by id through `leadsTo`, so look the next one up by id and not by
   * its place in the list.
   */
  activeChatSteps: ChatStep[] | null;
  activeChatStep: ChatStep | null;
  chatStepIsNotFinished: boolean | null;
  speedButtonIsSelected: boolean;
  captionButtonIsSelected: boolean;
  signStates: Record<string, SignState>;
  /** Developer tools play the app by themselves. */
  playthroughMode: boolean | null;
  tasksRespondedToInSession: Task[];
  congratularyStrLog: Set<string>;
  pepTalkStrLog: Set<string>;
  /** Start again at each opening of the app, like the counters below. */
  learnEventsParamsArr: Record<string, unknown>[];
  whenShownLastLearnThing: number | null;
  lessonCompletionsCountSinceOpen: number;
  lessonLeaveCountSinceOpen: number;
  redoneLessonsCountSinceOpen: number;
  didLessonFirstTimeCountSinceOpen: number;
  enteredLessonCountSinceOpen: number;
}

export interface PracticeState {
  isDoingTaskRepetition: boolean;
  isDoingFlashcardRepetition: boolean;
  activeRepSession: RepSession | null;
  lastRepSession: RepSession | null;
  repetitionVars: HistoryGroups | null;
  LUsRepeatedDuringSession: LanguageUnit[];
  activeRepetitionCollection?: Collection | null;
  activeFlashcard: LanguageUnit | null;
  flashcardAnswerIsBeingShown: boolean | null;
  selectedFlashcardRating: number | null;
  lastFlashcardRating: number | null;
}

export interface StreakState {
  daysAgoActiveObj: DaysAgoActive | null;
  streaks: Streak[] | null;
  streakArr: DayEntry[] | null;
  streakArrFullHistory: DayEntry[] | null;
  streakCount: number | null;
  streakCountRecord: number | null;
  streakWillExtendOnCompletion: boolean | null;
  streakCountOnEnter: number | null;
  streakWasJustExtended: boolean | null;
  lastCompletedLesson: Lesson | null;
  activeAchievement: Achievement | null;
}

/**
 * Look up the category first and the id second, as in `preloadedLuAssets[category]?.[id]`. The
 * category may be absent, and so may the id within it.
 */
export interface MediaState {
  assetDownloadStateObjects: ByCategory<AssetDownloadState>;
  lessonsWhereAssetLoadingIsFinished: ByCategory<boolean>;
  preloadedLuAssets: ByCategory<unknown>;
  imageObjectsOfPreloadedLuAssets: ByCategory<unknown>;
  sizeParams: SizeParams | null;
}

export interface RecordsState {
  lessonHistoriesByLessonId: Record<string, LessonHistory>;
  /**
   * Same record type as in `languageUnitHistoriesByLuId`, once as a list and once by unit id.
   * Adding to one does not add to the other, and objects shared by both become separate copies
   * after a trip through JSON.
   */
  languageUnitHistoryObjects: LanguageUnitHistory[];
  languageUnitHistoriesByLuId: Record<string, LanguageUnitHistory>;
  statsObject: Stats | null;
  appInstance: AppInstance | null;
}

export interface AccountState {
  /**
   * Listed in `neverStored`, so `setStateVars` sets it in memory but leaves it out of what is
   * written, and a value left in the store is not put back.
   */
  authToken: string | null;
  loggedInWithoutCode: boolean;
  lastAuthHasBeenLogged: boolean | null;
  authenticatedUserWasInited: boolean;
  userId: string | null;
  nameOfUser: string | null;
  userEmail: string | null;
  userPhoneNumber: string | null;
  /**
   * JSON turns a Date into a string, so a stored one needs reviving before any date method is
   * called on it.
   */
  registeredAt: Date | null;
  sendNotifications: boolean | null;
  sendEmails: boolean | null;
  languageChosen: string | null;
  nameGivenInAuthFlow: string | null;
  emailGivenInAuthFlow: string | null;
  isWaitingForAuthCodeResponse: boolean | null;
  /** By e-mail address. */
  userSearches: {
    /**
     * Callbacks here and in `listener` do not survive JSON. Were the whole group stored,
     * `joinWithState` would also replace the inner records as a whole, since it merges one level
     * deep.
     */
    onResolve: Record<string, (() => void) | null>;
    found: Record<string, boolean>;
    notFound: Record<string, boolean>;
    failed: Record<string, boolean>;
    initiated: Record<string, boolean>;
    listener: Record<string, (() => void) | null>;
  };
  hasOneOrMoreClassrooms: boolean | null;
  isClassroomStudent: boolean | null;
  userWasLoggedInOnLoad?: boolean;
  lastLogOutInSession?: number;
}

export interface SyncState {
  userObjectsHaveBeenFetched: boolean | null;
  /**
   * Being a record, it is merged at the start if it was stored: `{ a }` in memory and `{ b }` on
   * the device give both, and the stored value wins for an equal key.
   */
  objectsToBePushedToServer: Record<string, UserObjectName>;
  serverStatsObj: Stats | null;
  localObjWasBehind: boolean | null;
  serverObjWasBehind: boolean | null;
  serverObjCallSucceeded: boolean | null;
  lastObjectFetchFailed: boolean | null;
  gotNetworkErrorOnLastObjectFetch: boolean | null;
}

export interface CollectionsState {
  browsePageTab: string | null;
  activeCollection: Collection | null;
  activeCollectionSign: LanguageUnit | null;
  activeCollectionState: string | null;
  subscribedCollectionSlugs: string[];
  collectionsHaveBeenFetched: boolean | null;
  myCollections: Record<string, Collection>;
  subscribedCollections: Record<string, Collection>;
  fetchedCollections: Record<string, Collection>;
  searchFieldValue: string | null;
  /**
   * An empty Set is truthy, so `if (activeSignResults)` tells that there is a result set, not that
   * it has hits; use `size` for that.
   */
  activeSignResults: Set<LanguageUnit> | null;
  activeCollectionResults: Set<Collection> | null;
  activeUserCollectionResults: Set<Collection> | null;
  activeSearchFieldSign: LanguageUnit | null;
  collectionSetForSearch: Set<Collection> | null;
  signSetForSearch: Set<LanguageUnit> | null;
  signResultsByQuery: Record<string, Set<LanguageUnit>>;
  collectionResultsByQuery: Record<string, Set<Collection>>;
}

/** One entry of the in-app event log. */
export interface LogEntry {
  typeOfThing: string;
  id?: string;
  comment?: string;
  params?: Record<string, unknown>;
  when?: Date;
  ms?: number;
  page?: string;
  /**
   * Lets an entry carry further fields, read as `unknown`; a misspelled name passes the compiler
   * for that reason.
   */
  [more: string]: unknown;
}

export interface DiagnosticsState {
  adjustId: string | null;
  sentryUserParams: Record<string, unknown> | null;
  loggingLog: LogEntry[];
  pageVisitLogHistory: unknown[];
  trackingObjLocal: Record<string, unknown>;
  lastMilestones: Record<string, unknown>;
  reportLog: unknown[][] | null;
  stackLog: string[];
  /** What hooks note for the developer pages. */
  localLog: Record<string, unknown>;
  isInFastTestMode: boolean;
  lastOpenMs?: number;
  firstOpenInRamMs?: number;
  lastCloseMs?: number;
}

/** All run-time state. Writers assign fields, then publish one event. */
export interface GState
  extends PagesState,
    OverlaysState,
    PressesState,
    OnboardingState,
    ContentState,
    LessonState,
    PracticeState,
    StreakState,
    MediaState,
    RecordsState,
    AccountState,
    SyncState,
    CollectionsState,
    DiagnosticsState {}
