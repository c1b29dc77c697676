import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { getCourse } from '@/course/getCourse';
import type { ExperimentVariation } from './ExperimentObj';

const ICONIC_SIGNS = 'STATICS_This_looks_like_2';

interface CourseVersion {
  versionTags: string[];
  firstModules: string[];
  /** For who isn't in the experiment. */
  firstLessons?: string[];
  iconicSigns: { title: string; subTitle: string };
}

const versions = {
  DEC_24: {
    versionTags: ['FEB-25', 'DEC-24', 'OLD'],
    firstModules: [
      ...['Welcome_NEW', 'Introduction_NEW', 'Fingerspelling_NEW', 'Small_talk_NEW', 'Facial_expressions_NEW'],
      ...['Languages_NEW', 'Family_NEW', 'Last_Names_NEW', 'Shopping_NEW', 'Class_NEW', 'Home_NEW'],
      ...['Street_Names_NEW', 'Family_2_NEW', 'Food_NEW', 'Names_of_Pets_NEW'],
    ],
    firstLessons: [
      'STATICS_Onboarding_lesson_2',
      'NORMAL_My_name_2',
      ICONIC_SIGNS,
      'CHAT_What_is_sign_language',
      'NORMAL_My_name_is_Mivra',
      'CHAT_Sign_Names',
      'NORMAL_What_is_your_sign_name',
      'CONVO_1',
    ],
    iconicSigns: { title: 'Learn about iconic signs', subTitle: 'Gain sign language insights' },
  },
  OLD: {
    versionTags: ['OLD', 'OLD-ONLY'],
    firstModules: ['Greetings'],
    iconicSigns: { title: 'This looks like?', subTitle: '' },
  },
} satisfies Record<string, CourseVersion>;

type VersionName = keyof typeof versions;

/** Changes the course; `firstLessons` says what its first module then consists of. */
function applyVersion(name: VersionName, firstLessons?: string[]): void {
  const version: CourseVersion = versions[name];
  const lessonIds = firstLessons ?? version.firstLessons;
  const course = getCourse();
  course.setVersionTags(version.versionTags);
  course.moveModulesToFront(...version.firstModules);
  if (lessonIds) course.specifyModuleLessons(version.firstModules[0]!, lessonIds);
  course.changeLessonTitle(ICONIC_SIGNS, version.iconicSigns.title);
  course.changeLessonSubTitle(ICONIC_SIGNS, version.iconicSigns.subTitle);
  course.calculateStuff();
}

const lessonsByLetter: Record<string, string> = {
  O: 'STATICS_Onboarding_lesson',
  P: 'STATICS_Onboarding_lesson_2',
  i: ICONIC_SIGNS,
  c: 'CHAT_What_is_sign_language',
  h: 'NORMAL_Saying_Hello',
  n: 'NORMAL_What_is_your_name',
  s: 'CHAT_Sign_Names',
  a: 'NORMAL_How_are_you',
  f: 'CONVO_A_first_meeting',
  m: 'NORMAL_My_name_2',
  M: 'NORMAL_My_name_is_Mivra',
  S: 'NORMAL_What_is_your_sign_name',
  C: 'CONVO_1',
};

/** Where the first module has its lessons on iconic signs and on the language: a letter for each lesson. */
const variations: [varId: string, prob: number, version: VersionName, firstLessons: string][] = [
  ['OLD-ic-ch-n-n', 0, 'OLD', 'Oichnsaf'],
  ['OLD-ic-n-ch-n', 0, 'OLD', 'Oihcnsaf'],
  ['OLD-ch-n-ic-n', 0, 'OLD', 'Ochinsaf'],
  ['OLD-ch-ic-n-n', 0, 'OLD', 'Ocihnsaf'],
  ['OLD-n-n-ic-ch', 0, 'OLD', 'Ohnicsaf'],
  ['OLD-ic-n-n-ch', 0, 'OLD', 'Oihncasf'],
  ['OLD-ch-n-n-ic', 0, 'OLD', 'Ochnisaf'],
  ['DEC-24-iconic-nr1', 1, 'DEC_24', 'PimcMsSC'],
  ['DEC-24-iconic-nr1_B', 3, 'DEC_24', 'PimcMsSC'],
  ['DEC-24-iconic-nr2', 1, 'DEC_24', 'PmicMsSC'],
  ['DEC-24-iconic-nr2_B', 3, 'DEC_24', 'PmicMsSC'],
  ['DEC-24-iconic-nr3', 1, 'DEC_24', 'PmciMsSC'],
  ['DEC-24-no-iconic', 4, 'DEC_24', 'PmcMsSC'],
];

export const courseVersionVariations = variations.map(
  ([varId, prob, version, letters]): ExperimentVariation => ({
    varId,
    prob,
    fun: () =>
      applyVersion(
        version,
        [...letters].map((letter) => lessonsByLetter[letter]!),
      ),
  }),
);

/** A returning learner keeps the course in which they began. */
export function keepCourseVersion(): true {
  const firstLessons = [lessonsByLetter.h, lessonsByLetter.n, lessonsByLetter.a, lessonsByLetter.f] as string[];
  const byHook = doEval('Curr-Dec24 earlierExclude');
  const beganEarlier = firstLessons.some((id) => gState.lessonHistoriesByLessonId[id]);
  applyVersion(byHook === 1 || (byHook !== 0 && beganEarlier) ? 'OLD' : 'DEC_24');
  return true;
}
