/*
 * Holds the web paths that open pages, as plain data, and picks the tables that apply to a
 * language. A translated table lists only the paths that differ, and the English one follows it,
 * so English links keep working in every language. The first item of a row is a page name, except
 * for CLASSROOM, which whoever reads the tables must turn into a real page.
 */
import { isEnglishLanguage } from '@/texts/isEnglishLanguage';

/** Stands for the page of a learner's classrooms, or the one that introduces them. */
export const CLASSROOM = 'classroom';

/** Pages with the web paths that open them; a part in brackets is a parameter of that name. */
export type PathTable = readonly (readonly [page: string, patterns: readonly string[]])[];

/**
 * A bracketed name is the key under which the page receives that part: 'lesson/[lessonId]' makes
 * 'lesson/L%20one' arrive as lessonId 'L one'. Renaming it therefore changes what the page is
 * given. Optional parts are written out as patterns of their own, as with signs-overview, which
 * has forms for no, one and two filters. No pattern stands under two pages; keep it so, since a
 * path could otherwise mean either.
 */
const english: PathTable = [
  [CLASSROOM, ['classroom']],
  ['JoinClassroomPage', ['find-classroom', 'join-classroom/[code]']],
  ['JoinedLessonsPage', ['joined-lessons']],
  ['LuOverviewsPage', ['signs-overview/[filter]', 'signs-overview/[filter]/[secondaryFilter]', 'signs-overview']],
  ['LessonOverviewsPage', ['lesson-overviews', 'lesson-overviews/[lessonId]', 'lesson-overview/[lessonId]']],
  ['LessonsSummaryPage', ['summary', 'summary/[filter]']],
  ['LessonPage', ['lesson/[lessonId]']],
  ['DraftPage', ['draft']],
  ['IndividualLuPage', ['lu/[videoIdOrLuId]']],
  ['LogInPage', ['log-in']],
  ['RegisterPage', ['register']],
  ['AllChatFlowsPage', ['chat-flows']],
  ['AllConversationFlowsPage', ['conversation-flows']],
  ['DevPagesOverviewPage', ['dev_old']],
  ['CurriculumReviewOverviewPage', ['dev', 'review']],
  ['DevScriptsPage', ['dev-scripts', 'dev-scripts/[selectedButton]/[resultKey]', 'dev-scripts/[selectedButton]']],
  ['DevOverviewsPage', ['dev-overview', 'dev-overviews']],
  ['DevInfoAboutUserPage', ['dev-info-about-user/[email]', 'ui/[email]']],
  ['DevFeedbackOverviewPage', ['dev-user-feedback']],
  [
    'ScreenTestingPage',
    [
      'screen-testing',
      'play-through-screens',
      'auto',
      'auto/[lessonId]',
      'playthrough',
      'play',
      'autoplay-through-task-types',
      'autoplay-through-task-types/[taskType]',
      'task-type/[taskType]',
      'task-type/[taskType]/lu/[luId]',
      'task-type-autoplay/[taskType]',
      'instruction-of-sequence',
      'instruction-of-sign',
    ],
  ],
  ['TaskTypesPage', ['task-types']],
  ['TasksWithTaskTypePage', ['task-type-example-lists']],
  [
    'GoThroughVideosPage',
    [
      'videos',
      'videos/[filter]',
      'videos/[filter]/[videoId]',
      'video-playthrough',
      'video-playthrough/[filter]',
      'video-playthrough/[filter]/[videoId]',
    ],
  ],
  ['PagesOverviewPage', ['pages-overview']],
  ['DevTranslationsPage', ['page-translations', 'page-translations/[page]']],
  ['TranslationsOverviewPage', ['translations', 'translations/[langFilter]/[filter]']],
  [
    'LessonInfoScreenPage',
    ['lesson-info-screen/[id]', 'info-screen/[id]', 'lesson-info-screens/[id]', 'lesson-info-screens'],
  ],
  [
    'PageListPage',
    ['screens', 'pages', 'page-list', 'page-list/[filter1]', 'page-test/[page]', 'page-list/[filter1]/[filter4]'],
  ],
  ['LuIssuesPage', ['issues/[filter]', 'issues', 'filters/[filter]', 'filters']],
  ['BrowsePage', ['collections', 'browse', 'browse/[searchStr]', 'sign/[searchStr]']],
  ['CollectionPage', ['collection/[collectionId]', 'collection/[collectionId]/[title]']],
  ['SwoopPage', ['swoop', 'test']],
  ['DevLogin', ['dev-auth/[email]']],
  ['GlossVideosPage', ['gloss-review', 'gloss-review/[filter]']],
  ['LessonAlgoPage', ['lesson-algo', 'lesson-algo/[filter1]/[filter2]']],
  ['HomePage', ['custom-settings']],
  ['DeleteUserPage', ['delete-user']],
  ['TestOnboadingPage', ['onboarding']],
  ['VidCategoriesPage', ['video-categories']],
  ['DevSearchPage', ['dev-search']],
];

/**
 * Paths not translated here, such as 'log-in', are found in the English table.
 */
const italian: PathTable = [
  [CLASSROOM, ['aula']],
  ['JoinClassroomPage', ['unirsi-classe/[code]']],
];
const brazilian: PathTable = [
  [CLASSROOM, ['sala-de-aula']],
  ['JoinClassroomPage', ['entrar-sala/[code]']],
];
/**
 * Only this translated table has its own paths for log-in and registration, and a second classroom
 * path that takes no code.
 */
const norwegian: PathTable = [
  [CLASSROOM, ['klasserom']],
  ['JoinClassroomPage', ['finn-klasserom', 'bli-med/[code]']],
  ['LogInPage', ['logg-inn']],
  ['RegisterPage', ['registrer']],
];
/**
 * The path is translated but the parameter is still called code, so 'beitritt-klasse/AB12' gives
 * the page the same code as 'join-classroom/AB12'.
 */
const german: PathTable = [
  [CLASSROOM, ['klassenzimmer']],
  ['JoinClassroomPage', ['beitritt-klasse/[code]']],
];
const french: PathTable = [
  [CLASSROOM, ['salle-de-classe']],
  ['JoinClassroomPage', ['rejoindre-classe/[code]']],
];

/**
 * Both Norwegian variants share one table. A language missing here gets an empty table before the
 * English one, so the result has two tables for any language that isn't English and a single one
 * for English. A new translated table has no effect until it is entered here.
 */
const byLanguage = new Map([
  ['Italian', italian],
  ['Brazilian', brazilian],
  ['Norwegian', norwegian],
  ['NorwegianNN', norwegian],
  ['German', german],
  ['French', french],
]);

/** The tables to search, in order: the language's own, then the English one. */
export const getPathToPageTables = (language: string): PathTable[] =>
  isEnglishLanguage(language) ? [english] : [byLanguage.get(language) ?? [], english];
