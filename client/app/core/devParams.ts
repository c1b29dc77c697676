export interface DevParams {
  startPageDev: string;
  /** Experiment name to variant, in place of the drawn ones. */
  ab: Record<string, unknown>;
  settingsOverwrite: Record<string, unknown>;
  gStateOverwrites?: Record<string, unknown>;
  devLessonId?: string;
  pretendNotLoggedIn?: boolean;
  /** Neither the server nor the device is asked for newer content. */
  useBuiltInContentData?: boolean;
}

/** What developers change to work on one thing; counts in developer mode only. */
export const devParams: DevParams = {
  startPageDev: 'StreakEndedPage',
  ab: {},
  settingsOverwrite: { quizTasksPerSession: 1, flashcardsPerSession: 1 },
};
