/*
 * Defines the first value of the global state's fields, split by whether they survive a log-out.
 * Two classes hold the fields in use, and a compact table adds spare names; both are merged into
 * one default record for each half. A State joins the halves and copies them deeply enough that
 * filling its records, lists and sets leaves the defaults alone. In developer mode the overwrites
 * from devParams come on top.
 */
import { devParams } from './devParams';
import type { GState } from './gState';
import { isDevMode } from './isDevMode';

/**
 * A function instead of a constant, so that the fields built from it don't share their inner
 * records.
 */
const mediaCategories = () => ({ 'SIGN-JPG-IMAGE': {}, 'SIGN-MP4-VIDEO': {}, 'LU-ILLUSTRATION-PNG-IMAGE': {} });

/** What belongs to the signed-in user and this run: back to these values at log-out. */
export class ResetOnLogout {
  /**
   * A field declared in GState without undefined needs a value in one of the two classes, or the
   * constructor of State no longer compiles. Which class it is in decides whether it is among the
   * values for log-out.
   */
  pageToGoToWhenInited = '';
  lastOnboardingAction = null;
  activeFlowPlan = null;
  nonActiveFlowPlans = null;

  dropupContent = null;
  popupBoxObj = null;
  popupLU = null;
  secondaryPopupLU = null;
  popupLearnContent = null;
  modalOptionObj = null;
  activeInputFields = null;

  clickables = {};
  buttonPressHistory = [];
  lastButtonPressId = null;
  lastButtonPressType = null;
  lastButtonPressPage = null;
  lastButtonPressPageCount = 0;
  thingJustClicked = null;
  whatWasClickedOnOnboardingLessonPopup = null;

  isInOnboarding = false;
  msOnboardingStart = null;
  hasFinishedWelcomePage = null;
  tosCheckButtonValue = 1;
  activeQuestionaireStep = null;

  contentErrorsByLessonId = {};
  messagesNonReadyLessons = {};
  /**
   * freshCopy has a branch of its own for sets like this one: copied as a record, a set would come
   * out empty and without its methods.
   */
  missingLUs = new Set<string>();
  imageTaskGroups = null;
  matchTaskGroups = null;

  activeLesson = null;
  activeLessonHistory = null;
  activeFlowState = null;
  activeModule = null;
  lastActiveModule = null;
  lessonUserStartedEntering = null;
  lessonIsBeingEntered = null;
  foundEnteredLessonToBeFinished = null;
  isInNormalLesson = false;
  isInStaticLesson = false;
  isInConversationLesson = false;
  isInChatLesson = false;
  nextThingToShow = null;
  lastThingShown = null;
  lastFlowShown = null;
  activeInstruction = null;
  activeTask = null;
  activeFlowScreen = null;
  activeLessonInfoScreen = null;
  progressPercentage = null;
  lessonFlowStepsAheadNumberEstimate = null;
  showLessonAsFinished = null;
  lessonWasJustFinished = null;
  activeFullConvoVidUrl = null;
  activeConversationSteps = null;
  activeConversationStep = null;
  leftRecentlyAnsweredTaskInConversation = null;
  activeChatSteps = null;
  activeChatStep = null;
  chatStepIsNotFinished = null;
  speedButtonIsSelected = false;
  captionButtonIsSelected = true;
  signStates = {};
  playthroughMode = null;
  tasksRespondedToInSession = [];
  congratularyStrLog = new Set<string>();
  pepTalkStrLog = new Set<string>();
  learnEventsParamsArr = [];
  whenShownLastLearnThing = null;
  lessonCompletionsCountSinceOpen = 0;
  lessonLeaveCountSinceOpen = 0;
  redoneLessonsCountSinceOpen = 0;
  didLessonFirstTimeCountSinceOpen = 0;
  enteredLessonCountSinceOpen = 0;

  isDoingTaskRepetition = false;
  isDoingFlashcardRepetition = false;
  activeRepSession = null;
  lastRepSession = null;
  repetitionVars = null;
  LUsRepeatedDuringSession = [];
  activeFlashcard = null;
  flashcardAnswerIsBeingShown = null;
  selectedFlashcardRating = null;
  lastFlashcardRating = null;

  daysAgoActiveObj = null;
  streaks = null;
  streakArr = null;
  streakArrFullHistory = null;
  streakCount = null;
  streakCountRecord = null;
  streakWillExtendOnCompletion = null;
  streakCountOnEnter = null;
  streakWasJustExtended = null;
  lastCompletedLesson = null;
  activeAchievement = null;

  sizeParams = null;

  lessonHistoriesByLessonId = {};
  languageUnitHistoryObjects = [];
  languageUnitHistoriesByLuId = {};
  statsObject = null;
  appInstance = null;

  authToken = null;
  loggedInWithoutCode = false;
  hasJustOpenedAccount = false;
  lastAuthHasBeenLogged = null;
  authenticatedUserWasInited = false;
  userId = null;
  nameOfUser = null;
  userEmail = null;
  userPhoneNumber = null;
  registeredAt = null;
  sendNotifications = null;
  sendEmails = null;
  languageChosen = null;
  nameGivenInAuthFlow = null;
  emailGivenInAuthFlow = null;
  isWaitingForAuthCodeResponse = null;
  /**
   * The inner records are the reason why freshCopy goes down level by level: a copy of the outer
   * record alone would let searches of one state show up in the defaults.
   */
  userSearches = { onResolve: {}, found: {}, notFound: {}, failed: {}, initiated: {}, listener: {} };
  hasOneOrMoreClassrooms = null;
  isClassroomStudent = null;

  userObjectsHaveBeenFetched = null;
  objectsToBePushedToServer = {};
  serverStatsObj = null;
  localObjWasBehind = null;
  serverObjWasBehind = null;
  serverObjCallSucceeded = null;
  lastObjectFetchFailed = null;
  gotNetworkErrorOnLastObjectFetch = null;

  browsePageTab = null;
  activeCollection = null;
  activeCollectionSign = null;
  activeCollectionState = null;
  subscribedCollectionSlugs = [];
  collectionsHaveBeenFetched = null;
  myCollections = {};
  subscribedCollections = {};
  fetchedCollections = {};
  searchFieldValue = null;
  activeSignResults = null;
  activeCollectionResults = null;
  activeUserCollectionResults = null;
  activeSearchFieldSign = null;
  collectionSetForSearch = null;
  signSetForSearch = null;
  signResultsByQuery = {};
  collectionResultsByQuery = {};

  adjustId = null;
  sentryUserParams = null;
  loggingLog = [];
  pageVisitLogHistory = [];
  trackingObjLocal = {};
  lastMilestones = {};
  reportLog = null;
  stackLog = [];
  localLog = {};
  isInFastTestMode = false;
}

/** What survives a log-out: where the app is, its content and its media. */
export class DontResetOnLogout {
  /**
   * A name should stand in only one of the two classes: where both have it, the value from this
   * one wins when State merges them.
   */
  activePage = '';
  pageVisitCount = 0;
  pageHistory = [];
  pageHistoryReal = [];
  pageHistoryMs = [];
  mainPath = null;

  flashMessage = null;
  flashMessageIsGreen = null;
  flashMessageIsBlue = null;
  keyboardHasBeenOpenedInSession = false;

  onboardingStatus = null;

  contentData = null;
  contentDataQueryIsDone = null;
  course = null;

  assetDownloadStateObjects = mediaCategories();
  lessonsWhereAssetLoadingIsFinished = mediaCategories();
  /**
   * The preloaded assets have a fourth category that the download states above lack.
   */
  preloadedLuAssets = { ...mediaCategories(), 'SIGN-MP4-IMAGE': {} };
  imageObjectsOfPreloadedLuAssets = { ...mediaCategories(), 'SIGN-MP4-IMAGE': {} };
}

/** Nothing writes these today; stored state, server replies and developer code may name them. */
const spare = {
  reset: {
    null: 'flowPlanType onPressExitIcon collectionWidgetState activeRepetitionCollection phoneNumberGivenInAuthFlow recalculateStreakOnLessonComplete recalculateStreakMs contentTestIndex contentTestArr showAnswerResponseBox devOverviewActive lastCompletedRepCompletion teacherClassroomsById haveFetchedTeacherClassrooms idOfActiveClassroom classroomUserJustJoined classroomBeingCreated pageToGoToWhenClassHasBeenInited goToOpeningPageFunctionWasCalled reasonsForLearning userSlug passwordExists accountType waitingForUpdatedObjectsFromServer fetchingPostponedDueToBadConnection currentAppInstance instanceObjectsByUserId activeCheckboxes searchField',
    false: 'hasVisitedDevPage clickedNextClassroomFlow',
    '""': 'savedSlug textFieldValueClassroomAddNamePage',
    '{}': 'activityMsObj',
  },
  keep: {
    null: 'lastPageOnbFun msUpdate segmentId anonymiousId',
    '{}': 'lessonsWhereAllLuAssetsAreDownloaded preloadedAssetsById imageObjectsOfPreloadedAssets signDivache signVideoCache luIllustrationCache',
  },
};

/**
 * Turns a table from JSON text to names into fields: the entry 'false' with "hasVisitedDevPage
 * clickedNextClassroomFlow" gives two fields that are false. JSON.parse runs once per name, so
 * names under '{}' get separate records. The names must be parted by exactly one space, since two
 * in a row would yield a field with an empty name.
 */
const spareFields = (byDefault: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(byDefault).flatMap(([value, names]) => names.split(' ').map((name) => [name, JSON.parse(value)])),
  );

/**
 * The spare fields are assigned last, so a name that is also in the class would lose the value
 * given there. applyStateVars takes over only names that gState has, which is what a spare name is
 * good for.
 */
export const resetOnLogout = Object.assign(new ResetOnLogout(), spareFields(spare.reset));
/**
 * Like resetOnLogout, this is a single shared object: whoever puts its values into a live state
 * needs freshCopy, or later changes to a record end up in the default.
 */
export const dontResetOnLogout = Object.assign(new DontResetOnLogout(), spareFields(spare.keep));

/**
 * A default value of its own: nobody who fills it changes the default. Only plain records, lists and sets occur. Records
 * have no prototype, since their keys come from outside: a search for "constructor" finds nothing.
 */
export function freshCopy<T>(value: T): T {
  // null, primitives and functions come back as they are; only objects need a copy.
  if (!value || typeof value !== 'object') return value;
  // Lists, and sets below, are copied one level deep: objects inside them would still be shared.
  // The default lists and sets are empty, so nothing is shared today.
  if (Array.isArray(value)) return [...value] as T;
  if (value instanceof Set) return new Set(value) as T;
  // Without a prototype the record has no methods either: use Object.hasOwn(record, key), not
  // record.hasOwnProperty(key). An object of a class would lose its methods here, and a Date would
  // become an empty record.
  const copy = Object.create(null);
  for (const [key, inner] of Object.entries(value)) copy[key] = freshCopy(inner);
  return copy;
}

/** What is always there, so that the types name each field of `GState` that still lacks its first value. */
type FirstValues = { [Name in keyof GState as undefined extends GState[Name] ? never : Name]: unknown };

/** A complete record of defaults, shared with nobody. */
export class State {
  constructor() {
    // The spread copies only the outer level, so at this point the inner records are still those
    // of the defaults.
    const defaults = { ...resetOnLogout, ...dontResetOnLogout } as ResetOnLogout & DontResetOnLogout;
    // Assigning to this keeps State as the class, which applyStateVars checks with instanceof. The
    // satisfies check covers only whether the fields are there: their type is unknown, so a first
    // value of the wrong type gets past it.
    Object.assign(this, freshCopy(defaults satisfies FirstValues));
    // Comes last so that the overwrites win. Object.assign ignores undefined, so devParams may
    // leave them out.
    if (isDevMode) Object.assign(this, devParams.gStateOverwrites);
  }
}

/**
 * The freeze is shallow: assigning a field throws, but the records inside could still be filled.
 * In developer mode this default includes the overwrites, as it is made by the same constructor.
 */
export const defaultState = Object.freeze(new State()) as Readonly<GState>;
