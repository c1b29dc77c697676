/**
 * Maps page names to the labels that autoplay may press there, each with a probability between 0
 * and 1. Small shared rows are spread into the rows of many pages, and the last statement unfolds
 * each group of pages into one Map entry a page. Order within a row matters, because labels are
 * tried from left to right until the page changes. A page without a row falls back to the button
 * of its page settings, while an empty row means that nothing is pressed.
 */
type Row = [label: string, probability: number][];

/**
 * The chance is drawn anew in each round on the page, so about three rounds in a hundred press it.
 */
const back: Row = [['Top-bar back-icon', 0.03]];
const skip: Row = [['Top-bar skip-icon', 0.03]];
const exit: Row = [['Top-bar exit-icon', 0.03]];
/**
 * A probability of 1 passes every draw, because Math.random stays below 1.
 */
const goOn: Row = [['Button Continue', 1]];
const next: Row = [['Button Next', 1]];

/**
 * Rare presses mostly stand before the sure one, since after a sure press that leaves the page
 * they would not get their draw. A page belongs in one group only: listed twice, it would keep
 * just its last row in the Map.
 */
const rows: [pages: string[], row: Row][] = [
  [
    ['ModulePage'],
    [
      ['SmallButton Continue', 0.98],
      ['Top-bar back-icon', 1],
    ],
  ],
  [
    ['FinishedLessonPage'],
    [...exit, ['Top-bar back-icon', 0.1], ['Button Repeat lesson', 0.1], ['Button Next lesson', 1], ...goOn],
  ],
  [['FinishedRepetitionPage', 'ShareNudgePage'], exit],
  [
    ['NewModulePage', 'OnbGreetingPage', 'OnbAskingEmailPage', 'WelcomeEmailPage', 'WelcomeNamePage', 'AuthCodePage'],
    [...back, ...goOn],
  ],
  [
    ['LetsAuthenticatePageNoLaterOption', 'RegisterPage', 'LogInPage', 'GiveNamePage', 'RepetitionWithCardsPage'],
    [...back, ...goOn],
  ],
  [
    ['OnbAdvantagesPage', 'OnbAskingNamePage', 'OnbCongratsPage'],
    [...back, ...skip, ...goOn],
  ],
  [
    ['OnbLetsUnderstandPage', 'OnbModulesForYouPage'],
    [...back, ...skip, ...goOn],
  ],
  [['OnbTeacherIntroPage'], [...back, ...goOn, ...skip]],
  [['HowYouFoundUsPage'], [['Other', 1], ...back, ...skip, ...goOn]],
  [['AskAgePage', 'AskAspectsFirstPage', 'AskChallengesPastPage', 'AskDeafCulturePage', 'AskFamiliarityPage'], next],
  [['AskInclusivityStepPage', 'AskLearnThoseLiveItPage', 'AskTimeDailyPage', 'AskWhyHerePage'], next],
  [['MeetOurTeachersPage', 'WorldUsersPage', 'TrustedByTeachersPage'], next],
  // Its button says one or the other.
  [['LetsTryYourFirstLessonPage'], [...next, ...goOn]],
  [['WithNMinutesADayPage', 'OnbSlideShowPage'], next],
  [['GladYouWithUsPage'], [...back, ["Button I'm ready", 1]]],
  [['JoinMillPlusUsersPage'], [["Button I'm ready", 1]]],
  [['WhatYouAchievePage'], [...back, ...next]],
  [['BrowsePage'], [['Mobile navbar HomePage', 0.6]]],
  [['CollectionPage', 'DeleteUserPage'], back],
  [['LetsAuthenticatePageWithLaterOption'], [...back, ...goOn, ['Button Later', 1]]],
  [['WelcomePage'], [['Button Get started', 1]]],
  [
    ['SomethingWentWrongPage', 'StreakAchievementPage', 'StreakAcievementExplanationPage'],
    [...exit, ...goOn],
  ],
  [
    ['StreakExplanationPage', 'ThankYouForSharingPage'],
    [...exit, ...goOn],
  ],
  [['AskNotificationsPage'], [...exit, ['Button Maybe later', 1]]],
  [['HomePage'], [['NextLessonSection', 1]]],
  [['SendFeedbackPage'], [['Top-bar exit-icon', 1]]],
  [['ThankYouForFeedbackPage'], [['Button OK', 1]]],
  [['StreakWasExtendedPage'], goOn],
  [['StreakEndedPage'], [...exit, ['Button How streaks work', 0.5], ...goOn]],
  // Nothing is pressed here: whoever watches goes on.
  [['CollectionEditPage', 'DictionaryPage', 'ProfilePage', 'ProfilePageWhenNotLoggedIn', 'SignsLearnedPage'], []],
  [['ChooseRepetitionTypePage', 'YouHaventLearnedEnoughToRepeatPage', 'SuccessfullyCreatedUserPage'], []],
];

/** What the autoplay presses on each page, by its label, and how often. */
export const autoplayClickTable = new Map(rows.flatMap(([pages, row]) => pages.map((page) => [page, row] as const)));
