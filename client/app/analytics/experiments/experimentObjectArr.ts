/*
 * Declares the experiments as data: who may take part, how heavily a variation weighs, and a `fun`
 * that puts it into effect. These functions change abParams, settings or the availability of
 * lessons in the course. An excludeFun decides whether a returning learner is left out, and some
 * also set what such a learner gets instead. Part of the array is computed while the module loads,
 * with helpers declared further down.
 */
import { type AbParams, abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { onboardingFlows } from '@/core/onboardingFlows';
import { settings } from '@/core/settings';
import { isAndroid } from '@/platform/os';
import type { TextId } from '@/texts/TextId';
import { courseVersionVariations, keepCourseVersion } from './courseVersions';
import type { ExperimentObj } from './ExperimentObj';
import { hideFirstOnboardingLesson, makeLessonAvailable, makeLessonUnavailable } from './lessonAvailability';
import { getFirstDayUserVisitedApp } from './visitDays';

const [AMERICAN, BRITISH] = ['American_Sign_Language', 'British_Sign_Language'];
const [AUSTRALIAN, FRENCH] = ['Australian_Sign_Language', 'French_Sign_Language'];

/** Every experiment of every edition. The German edition runs none; hooks may apply any variation by its id. */
export const experimentObjectArr: ExperimentObj[] = [
  {
    name: 'Pannic-onb-Aus&UK',
    include: [BRITISH, AUSTRALIAN],
    variations: [
      { varId: 'Pannic-and-dropUp', prob: 7, fun: addPannicOnboarding },
      { varId: 'Old-and-dropUp', prob: 1, fun: addOldOnboarding },
      { varId: 'Pannic-no-dropUp', prob: 1, fun: addPannicOnboarding },
      { varId: 'Old-no-dropUp', prob: 1, fun: addOldOnboarding },
    ],
  },
  { name: 'Curr-Dec24', include: AMERICAN, excludeFun: keepCourseVersion, variations: courseVersionVariations },
  {
    name: 'Length-trgt-lsns-t2',
    include: AMERICAN,
    excludeFun: getIfBeganBeforeLessonTests,
    variations: Object.entries({
      ...{ '15': 1, '16': 1, '17': 1, '15-B': 20, '16-B': 15, '17-B': 10 },
      ...{ '18': 1, '19': 1, '20': 1 },
    }).map(([varId, prob]) => ({ varId, prob, fun: setLengthTarget(Number.parseInt(varId, 10)) })),
  },
  {
    name: 'Ask-notifications-text',
    include: [AMERICAN, BRITISH],
    // Leaves out whoever it is asked about, and sets the wording here because a learner without
    // this experiment gets no variation of it.
    excludeFun: () => {
      abParams.AskNotificationsPage.textId = 'Users who say yes to reminders make more progress';
      return true;
    },
    variations: [
      askWith('V1', 1, 0, "With reminders you're more\nlikely to make progress"),
      askWith('V2', 1, 1, 'With reminders you\nmake more progress'),
      askWith('V3', 3, 3, 'Users who say yes to reminders\nmake 35% more progress'),
      askWith('V4', 2, 8, 'Users who say yes to\nreminders make more progress'),
      askWith('V5', 1, 0, 'You make more progress\nwith our reminders'),
      askWith('V6', 1, 0, 'You make more progress\nwith reminders'),
    ],
  },
  {
    name: 'Direct-lesson-lesson',
    include: AMERICAN,
    excludeFun: getIfBeganBeforeLessonTests,
    variations: [
      { varId: 'YES', prob: 1, fun: ({ lessonEnter }) => void (lessonEnter.directLessonToLesson = true) },
      { varId: 'NO', prob: 1, fun: ({ lessonEnter }) => void (lessonEnter.directLessonToLesson = false) },
    ],
  },
  {
    name: 'Sign-speed',
    include: AMERICAN,
    // Returning learners are left out of the comparison but still get the slowed signs, so this
    // call must come along with the `true`.
    excludeFun: () => {
      slowDownSigns(abParams);
      return true;
    },
    variations: [
      { varId: 'Unchanged', prob: 1, fun: setSignSpeeds(1, 0.4) },
      { varId: 'Slowed', prob: 1, fun: slowDownSigns },
      { varId: 'Slowed-JAN16', prob: 3, fun: slowDownSigns },
    ],
  },
  {
    name: 'Lesson-algo-Australia',
    include: AUSTRALIAN,
    variations: [15, 20].map((length) => ({
      varId: `Pannic-ish, length-target ${length}`,
      prob: 1,
      // Two settings go together here: the switch to the other algorithm and the length it aims
      // for, 15 or 20 depending on the variation.
      fun: () => {
        settings.newLessonAlgo = true;
        settings.lessonLengthTarget = length;
      },
    })),
  },
  {
    name: 'Onboarding-lesson-UK',
    include: [],
    variations: [
      ...['V0A', 'V0B', 'V1A', 'V1B', 'V2A', 'V2B', 'V3A', 'V3B'].map((version) => {
        // The id of the variation is also the id of the lesson, so renaming one of them makes the
        // lookup in makeLessonAvailable throw.
        const varId = `STATICS_Onboarding_${version}`;
        return { varId, prob: 1, fun: () => makeLessonAvailable(varId) };
      }),
      { varId: 'Iconic-signs', prob: 6, fun: () => hideFirstOnboardingLesson() },
    ],
  },
  {
    name: 'Onboarding-lesson-France',
    include: FRENCH,
    variations: [
      {
        varId: 'STATICS_Onboarding_lesson',
        prob: 1,
        fun: () => makeLessonAvailable('STATICS_Onboarding_lesson'),
      },
      {
        varId: 'STATICS_This_looks_like_2',
        prob: 1,
        // The order matters: marking the named lesson recalculates the course, and the second call
        // then looks at whichever lesson comes first among those still available.
        fun: () => {
          makeLessonUnavailable('STATICS_Onboarding_lesson');
          hideFirstOnboardingLesson();
        },
      },
    ],
  },
];

/** Android asks for reminders with a dialog of its own. */
const withoutOnAndroid = (flow: string[], page: string) => flow.filter((other) => !isAndroid || other !== page);

/** With the mascot. */
function addPannicOnboarding({ onboarding }: AbParams): void {
  // Filtering makes a new array, so the shared US flow stays as it is for other readers.
  const flow = onboardingFlows.US.filter((page) => page !== 'JoyLoading1MillUsersPage');
  onboarding.flow = withoutOnAndroid(flow, 'JoyNotificationsPage');
}

function addOldOnboarding({ onboarding }: AbParams): void {
  onboarding.flow = withoutOnAndroid(onboardingFlows.standard, 'AskNotificationsPage');
}

/**
 * Returns a function because the array calls this while it is being built, when nothing may be set
 * yet. The caller's parseInt drops the suffix, so '15' and '15-B' both aim for 15 and differ in
 * weight and in the id that is recorded.
 */
function setLengthTarget(length: number) {
  return () => void (settings.lessonLengthTarget = length);
}

/** Who began before, or was in an earlier test of lessons, stays out. */
function getIfBeganBeforeLessonTests(): boolean {
  const firstDay = getFirstDayUserVisitedApp();
  // Month 11 is December, and the moment is taken in the device's own time zone. Without a
  // recorded visit nobody counts as early.
  const isEarly = !!firstDay && new Date(firstDay) < new Date(2024, 11, 14, 2, 45, 26);
  // A truthy stored value for the earlier test is enough, whichever variation it was.
  return isEarly || !!gState.statsObject?.getAb()['Lesson-algo-1'];
}

/**
 * Runs while the module loads, so settings.isUS has to be right before the first import; a later
 * change no longer moves the weights. V4, for example, weighs 2 in the US and 8 elsewhere. It has
 * to remain a function declaration, since the array above uses it before this point is reached.
 */
function askWith(varId: string, probUS: number, prob: number, text: TextId) {
  return {
    varId,
    prob: settings.isUS ? probUS : prob,
    fun: ({ AskNotificationsPage }: AbParams) => void (AskNotificationsPage.text = text),
  };
}

function setSignSpeeds(normal: number, slow: number) {
  // Overwrites the two speeds on the object it is given and leaves the other parameters alone.
  return (params: AbParams) => void Object.assign(params, { normalSignSpeed: normal, slowSignSpeed: slow });
}

/**
 * Serves both as a variation and, through excludeFun, as the default for returning learners. With
 * weights 1, 1 and 3, it applies to four of five parts of the draw.
 */
function slowDownSigns(params: AbParams): void {
  setSignSpeeds(0.77, 0.33)(params);
}
