/*
 * Builds a table of page loaders grouped by category and hands it to the page registry as soon as
 * the module is imported. A loader is a function that returns a promise of a module, so building
 * the table loads no page code. The same table also supplies a type to the registry through
 * declaration merging, which keeps the page names known to the compiler in step with the entries
 * here. Dev mode adds some pages and changes how one of them loads.
 */
import { isDevMode } from '@/core/isDevMode';
import { registerPages } from '@/navigation/pageRegistry';

declare module '@/navigation/pageRegistry' {
  // Merges with the PageList interface of the registry module. Because the type is taken from the
  // constant itself, adding, renaming or removing an entry below changes the type too, with no
  // second list to update.
  interface PageList {
    pagesByCategory: typeof pagesByCategory;
  }
}

/**
 * The Joy pages are named exports of one shared module, so this picks one and wraps it as a
 * default export. The outer call only remembers the name; the import runs when the returned
 * function is called. The keyof type rejects a name the module does not export, and being a type
 * it loads nothing.
 */
const loadPageOfJoy = (name: keyof typeof import('@/account/joy/pagesOfJoy')) => async () => ({
  default: (await import('@/account/joy/pagesOfJoy'))[name],
});

/** Every page of the app. Its code arrives when the page is first opened. */
const pagesByCategory = {
  'Lesson-related and module-related': {
    // The arrow function is what delays the import; a bare import() here would start loading at
    // once. Paths are written out as literals so that a bundler can find each module and split it
    // off.
    LessonPage: () => import('@/lessonScreens/LessonPage'),
    ModulePage: () => import('@/lessonScreens/ModulePage'),
    // In dev mode the helper module is awaited first, so it has finished evaluating before the
    // page's own import starts. Otherwise it is not requested at all.
    async FinishedLessonPage() {
      // Opened by its name, it has a lesson played.
      if (isDevMode) await import('@/devTools/playLessonAutomatically');
      return import('@/lessonScreens/FinishedLessonPage');
    },
    FinishedRepetitionPage: () => import('@/lessonScreens/FinishedRepetitionPage'),
    NewModulePage: () => import('@/lessonScreens/NewModulePage'),
  },
  Onb2: {
    AskChallengesPastPage: () => import('@/account/AskChallengesPastPage'),
    AskDeafCulturePage: () => import('@/account/AskDeafCulturePage'),
    AskFamiliarityPage: () => import('@/account/AskFamiliarityPage'),
    AskInclusivityStepPage: () => import('@/account/AskInclusivityStepPage'),
    AskTimeDailyPage: () => import('@/account/AskTimeDailyPage'),
    AskWhyHerePage: () => import('@/account/AskWhyHerePage'),
    JoinMillPlusUsersPage: () => import('@/account/JoinMillPlusUsersPage'),
    LetsTryYourFirstLessonPage: () => import('@/account/LetsTryYourFirstLessonPage'),
    MeetOurTeachersPage: () => import('@/account/MeetOurTeachersPage'),
    TrustedByTeachersPage: () => import('@/account/TrustedByTeachersPage'),
    WithNMinutesADayPage: () => import('@/account/WithNMinutesADayPage'),
    WelcomeEmailPage: () => import('@/account/WelcomeEmailPage'),
    WelcomeNamePage: () => import('@/account/WelcomeNamePage'),
    ReviewsPage: () => import('@/account/ReviewsPage'),
  },
  Joy: {
    JoyAfterHelloPage: loadPageOfJoy('JoyAfterHelloPage'),
    JoyAskLearningGoalPage: loadPageOfJoy('JoyAskLearningGoalPage'),
    JoyAskWhyHerePage: loadPageOfJoy('JoyAskWhyHerePage'),
    JoyHelloPage: loadPageOfJoy('JoyHelloPage'),
    JoyLoading1MillUsersPage: loadPageOfJoy('JoyLoading1MillUsersPage'),
    JoyLoadingAllDeafSignersPage: loadPageOfJoy('JoyLoadingAllDeafSignersPage'),
    JoyNotificationsPage: loadPageOfJoy('JoyNotificationsPage'),
    JoyStreakGoalPage: loadPageOfJoy('JoyStreakGoalPage'),
    JoyWhatYouAchievePage: loadPageOfJoy('JoyWhatYouAchievePage'),
    JoyEmailPage: loadPageOfJoy('JoyEmailPage'),
    JoyNamePage: loadPageOfJoy('JoyNamePage'),
  },
  'Slide-show': {
    OnbSlideShowPage: () => import('@/account/OnbSlideShowPage'),
  },
  Collection: {
    BrowsePage: () => import('@/collections/BrowsePage'),
    CollectionPage: () => import('@/collections/CollectionPage'),
    CollectionEditPage: () => import('@/collections/CollectionEditPage'),
  },
  'Standarized pages': {
    // The variant without the later option is a separate page with its own module, listed under
    // another category, so a change to one does not carry over to the other.
    LetsAuthenticatePageWithLaterOption: () => import('@/account/LetsAuthenticatePageWithLaterOption'),
    DeleteUserPage: () => import('@/account/DeleteUserPage'),
    WelcomePage: () => import('@/account/WelcomePage'),
    YouHaventLearnedEnoughToRepeatPage: () => import('@/account/YouHaventLearnedEnoughToRepeatPage'),
    SomethingWentWrongPage: () => import('@/account/SomethingWentWrongPage'),
    AskNotificationsPage: () => import('@/account/AskNotificationsPage'),
    // Here the key differs from the module's file name. The key is the page name in the table; the
    // path only says where the code is.
    ThankYouForSharingPage: () => import('@/account/ShareNudgePage'),
  },
  '*Some* of the authentication-related pages': {
    LetsAuthenticatePageNoLaterOption: () => import('@/account/LetsAuthenticatePageNoLaterOption'),
    AuthCodePage: () => import('@/account/AuthCodePage'),
  },
  'Pages with input-fields': {
    LogInPage: () => import('@/account/LogInPage'),
    GiveNamePage: () => import('@/account/GiveNamePage'),
  },
  'Dictionary-page': {
    DictionaryPage: () => import('@/collections/DictionaryPage'),
  },
  'Home-page': {
    HomePage: () => import('@/home/HomePage'),
  },
  'Profile-related': {
    ProfilePage: () => import('@/home/ProfilePage'),
    SendFeedbackPage: () => import('@/home/SendFeedbackPage'),
  },
  'Repetition-related': {
    ChooseRepetitionTypePage: () => import('@/practice/ChooseRepetitionTypePage'),
    RepetitionWithCardsPage: () => import('@/practice/RepetitionWithCardsPage'),
    RepetitionWithTasksPage: () => import('@/practice/RepetitionWithTasksPage'),
  },
  'Streak-related': {
    StreakAchievementPage: () => import('@/home/StreakAchievementPage'),
    // The spelling of this name is the same in the key and in the path, so a rename has to cover
    // the file, this entry and the uses of the name together.
    StreakAcievementExplanationPage: () => import('@/home/StreakAcievementExplanationPage'),
    StreakExplanationPage: () => import('@/home/StreakExplanationPage'),
    StreakWasExtendedPage: () => import('@/home/StreakWasExtendedPage'),
    StreakEndedPage: () => import('@/home/StreakEndedPage'),
  },
  'Dev-pages (multi-platform)': {
    DevPage: () => import('@/devTools/testPanels/DevPage'),
    LogPage: () => import('@/devTools/inspector/LogPage'),
    DataPage: () => import('@/devTools/inspector/DataPage'),
    LessonAlgoPage: () => import('@/devTools/lessonAlgo/LessonAlgoPage'),
    SwoopPage: () => import('@/devTools/SwoopPage'),
    TestOnboadingPage: () => import('@/devTools/harness/TestOnboadingPage'),
    ...(isDevMode && {
      // Spreading false adds no properties, so outside dev mode these three keys are absent from
      // the table, not present with an undefined loader. The other entries of this category do not
      // depend on the flag.
      GalleryPage: () => import('@/devTools/GalleryPage'),
      SignBoxesPage: () => import('@/devTools/SignBoxesPage'),
      TaskTypesPage: () => import('@/devTools/TaskTypesPage'),
    }),
  },
  forScripts: { CodeDatePage: () => import('@/devTools/panel/CodeDatePage') },
  signRecognition: { SignRecTestPage: () => import('@/devTools/panel/SignRecTestPage') },
};

// This runs as a side effect of importing the module, so the import must happen before a page is
// looked up in the registry. It has to stay below the constant, which cannot be read before its
// initialization.
registerPages(pagesByCategory);
