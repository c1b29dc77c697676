/*
 * Rearranges the course for an experiment: which versions of lessons it contains, which modules
 * come first and which lessons open the first module. Each variation names a course version and a
 * list of first lessons, and its function passes both to `applyVersion`. Learners outside the
 * experiment go through `keepCourseVersion`, which picks the version from a hook or from their
 * lesson history. All of it changes the one course that `getCourse` returns.
 */
import { doEval } from '@/core/doEval';
import { getCourse } from '@/course/getCourse';
import { getLessonHistory } from '@/course/getLessonHistory';
import type { ExperimentVariation } from './ExperimentObj';

/**
 * Named apart from the table below because its title and subtitle change with the version too.
 */
const ICONIC_SIGNS = 'STATICS_This_looks_like_2';

/** What the lists of first lessons call them. */
const lessonsByWord: Record<string, string> = {
  begin: 'STATICS_Onboarding_lesson',
  begin2: 'STATICS_Onboarding_lesson_2',
  iconic: ICONIC_SIGNS,
  language: 'CHAT_What_is_sign_language',
  hello: 'NORMAL_Saying_Hello',
  name: 'NORMAL_What_is_your_name',
  signNames: 'CHAT_Sign_Names',
  howAreYou: 'NORMAL_How_are_you',
  meeting: 'CONVO_A_first_meeting',
  myName: 'NORMAL_My_name_2',
  mivra: 'NORMAL_My_name_is_Mivra',
  yourSignName: 'NORMAL_What_is_your_sign_name',
  convo: 'CONVO_1',
};

type VersionName = 'DEC_24' | 'OLD';

/**
 * The first entry of `firstModules` is also the module whose lessons get replaced.
 */
interface CourseVersion {
  versionTags: string[];
  firstModules: string[];
  /** For who isn't in the experiment. */
  firstLessons?: string;
  /**
   * The same lesson is titled differently in each version, so both texts are set whenever a
   * version is applied.
   */
  iconicSigns: { title: string; subTitle: string };
}

const versions: Record<VersionName, CourseVersion> = {
  DEC_24: {
    versionTags: ['FEB-25', 'DEC-24', 'OLD'],
    firstModules: [
      ...['Welcome_NEW', 'Introduction_NEW', 'Fingerspelling_NEW', 'Small_talk_NEW', 'Facial_expressions_NEW'],
      ...['Languages_NEW', 'Family_NEW', 'Last_Names_NEW', 'Shopping_NEW', 'Class_NEW', 'Home_NEW'],
      ...['Street_Names_NEW', 'Family_2_NEW', 'Food_NEW', 'Names_of_Pets_NEW'],
    ],
    firstLessons: 'begin2 myName iconic language mivra signNames yourSignName convo',
    iconicSigns: { title: 'Learn about iconic signs', subTitle: 'Gain sign language insights' },
  },
  OLD: {
    versionTags: ['OLD', 'OLD-ONLY'],
    firstModules: ['Greetings'],
    iconicSigns: { title: 'This looks like?', subTitle: '' },
  },
};

/** Changes the course; `firstLessons` says what its first module then consists of. */
function applyVersion(name: VersionName, firstLessons = versions[name].firstLessons): void {
  const version = versions[name];
  // 'begin iconic' becomes STATICS_Onboarding_lesson and STATICS_This_looks_like_2. The `!` hides
  // a word missing from the table, so a new word has to be added there first. OLD without a list
  // gives undefined, and its first module keeps the lessons it has.
  const lessonIds = firstLessons?.split(' ').map((word) => lessonsByWord[word]!);
  const course = getCourse();
  course.setVersionTags(version.versionTags);
  course.moveModulesToFront(...version.firstModules);
  if (lessonIds) course.specifyModuleLessons(version.firstModules[0]!, lessonIds);
  course.changeLessonTitle(ICONIC_SIGNS, version.iconicSigns.title);
  course.changeLessonSubTitle(ICONIC_SIGNS, version.iconicSigns.subTitle);
  // Comes last, so that it works on the course with all changes made.
  course.calculateStuff();
}

/** They differ in where the first module has its lessons on iconic signs and on the language. */
const variations: [varId: string, prob: number, version: VersionName, firstLessons: string][] = [
  ['OLD-ic-ch-n-n', 0, 'OLD', 'begin iconic language hello name signNames howAreYou meeting'],
  ['OLD-ic-n-ch-n', 0, 'OLD', 'begin iconic hello language name signNames howAreYou meeting'],
  ['OLD-ch-n-ic-n', 0, 'OLD', 'begin language hello iconic name signNames howAreYou meeting'],
  ['OLD-ch-ic-n-n', 0, 'OLD', 'begin language iconic hello name signNames howAreYou meeting'],
  ['OLD-n-n-ic-ch', 0, 'OLD', 'begin hello name iconic language signNames howAreYou meeting'],
  ['OLD-ic-n-n-ch', 0, 'OLD', 'begin iconic hello name language howAreYou signNames meeting'],
  ['OLD-ch-n-n-ic', 0, 'OLD', 'begin language hello name iconic signNames howAreYou meeting'],
  ['DEC-24-iconic-nr1', 1, 'DEC_24', 'begin2 iconic myName language mivra signNames yourSignName convo'],
  ['DEC-24-iconic-nr1_B', 3, 'DEC_24', 'begin2 iconic myName language mivra signNames yourSignName convo'],
  ['DEC-24-iconic-nr2', 1, 'DEC_24', 'begin2 myName iconic language mivra signNames yourSignName convo'],
  ['DEC-24-iconic-nr2_B', 3, 'DEC_24', 'begin2 myName iconic language mivra signNames yourSignName convo'],
  ['DEC-24-iconic-nr3', 1, 'DEC_24', 'begin2 myName language iconic mivra signNames yourSignName convo'],
  ['DEC-24-no-iconic', 4, 'DEC_24', 'begin2 myName language mivra signNames yourSignName convo'],
];

/**
 * Weights are relative: those of the DEC_24 rows add up to 13, so DEC-24-no-iconic with 4 has
 * about 31 percent. The OLD rows weigh 0 but can still be found by id for a learner who has one
 * stored.
 */
export const courseVersionVariations = variations.map(
  ([varId, prob, version, firstLessons]): ExperimentVariation => ({
    varId,
    prob,
    // The course changes only when the variation is applied, not while this list is built.
    fun: () => applyVersion(version, firstLessons),
  }),
);

/** A returning learner keeps the course in which they began. */
export function keepCourseVersion(): true {
  // These four lessons appear in the OLD lists and in none of the DEC_24 ones, so a history in any
  // of them points to the earlier course.
  const { hello, name, howAreYou, meeting } = lessonsByWord;
  const byHook = doEval('Curr-Dec24 earlierExclude');
  const beganEarlier = [hello, name, howAreYou, meeting].some((id) => getLessonHistory(id!));
  // A hook result of 1 forces OLD and 0 forces DEC_24; anything else leaves the choice to the
  // history. No list is passed, so DEC_24 uses its own, in the same order as DEC-24-iconic-nr2.
  applyVersion(byHook === 1 || (byHook !== 0 && beganEarlier) ? 'OLD' : 'DEC_24');
  return true;
}
