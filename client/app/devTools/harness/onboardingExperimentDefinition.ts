/*
 * Lists four onboardings as sequences of page names and turns each into a variation of one
 * experiment. Calling a variation's fun writes its sequence into the onboarding params it is
 * given, which is how the test page switches between them.
 */
import type { ExperimentObj } from '@/analytics/experiments/ExperimentObj';
import { isDevMode } from '@/core/isDevMode';

/**
 * Shown in one block by the two short flows; the first flow spreads the same three pages among its
 * questions.
 */
const social = ['TrustedByTeachersPage', 'WorldUsersPage', 'MeetOurTeachersPage'];
/**
 * Closes every flow but the second.
 */
const ending = ['AskNotificationsPage', 'WelcomeNamePage', 'WelcomeEmailPage', 'WhatYouAchievePage'];

/**
 * Only the last flow's number depends on the mode: 999 in dev mode, otherwise 1 like the others.
 */
const flows: [varId: string, prob: number, flow: string[]][] = [
  [
    'Merrowin-onboarding',
    1,
    [
      ...['WelcomePage', 'GladYouWithUsPage', 'JoinMillPlusUsersPage', 'AskAgePage', 'AskWhyHerePage'],
      ...['AskFamiliarityPage', 'AskChallengesPastPage', 'TrustedByTeachersPage', 'AskDeafCulturePage'],
      ...['AskInclusivityStepPage', 'WorldUsersPage', 'AskLearnThoseLiveItPage', 'MeetOurTeachersPage'],
      ...['AskAspectsFirstPage', 'AskTimeDailyPage', 'WithNMinutesADayPage', 'LetsTryYourFirstLessonPage'],
      ...['LessonPage', ...ending],
    ],
  ],
  [
    'Pre-merrowin-onboarding',
    1,
    [
      ...['WelcomePage', 'OnbAskingNamePage', 'LessonPage', 'ReasonsForLearningPage', 'OnbTeacherIntroPage'],
      ...['OnbAskingEmailPage', 'AskNotificationsPage', 'OnbCongratsPage'],
    ],
  ],
  [
    'Short-onboarding',
    1,
    [
      ...['WelcomePage', 'JoinMillPlusUsersPage', 'AskWhyHerePage', ...social],
      ...['LetsTryYourFirstLessonPage', 'LessonPage', ...ending],
    ],
  ],
  [
    'Short-onboarding-early-lesson',
    isDevMode ? 999 : 1,
    [
      ...['WelcomePage', 'JoinMillPlusUsersPage', 'LetsTryYourFirstLessonPage', 'LessonPage', 'AskWhyHerePage'],
      ...[...social, ...ending],
    ],
  ],
];

/** Onboardings to compare on the test page. No learner is in this experiment. */
export const onboardingExperimentDefinition: ExperimentObj = {
  name: 'Mid-September-2024-onboarding',
  include: ['American_Sign_Language'],
  variations: flows.map(([varId, prob, flow]) => ({
    varId,
    prob,
    fun: ({ onboarding }) => {
      // Copied, so that a later change to the params cannot alter the definition.
      onboarding.flow = [...flow];
    },
  })),
};
