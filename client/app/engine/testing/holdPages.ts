import { registerPages } from '@/navigation/pageRegistry';

const pages = [
  ...['HomePage', 'ModulePage', 'LessonPage', 'FinishedLessonPage', 'NewModulePage'],
  ...['StreakWasExtendedPage', 'AskNotificationsPage', 'FinishedRepetitionPage'],
];

/** Lets a lesson come to its end where the pages that follow aren't loaded. */
export function holdPages(): void {
  registerPages({
    Pages: Object.fromEntries(pages.map((name) => [name, async () => ({ default: undefined as never })])),
  });
}
