/** What the learner's time is counted by, with the pages that feed it; "Time in app" is fed by all. */
export const timeCategories = {
  'Time in lessons': ['LessonPage'],
  'Time in quiz-repetition': ['RepetitionWithTasksPage'],
  'Time in flashcard-repetition': ['RepetitionWithCardsPage'],
  'Time in collections': ['CollectionPage'],
  'Time dictionary/browse-page': ['BrowsePage', 'DictionaryPage'],
  'Time in app': [],
} satisfies Record<string, string[]>;

export type TimeCategory = keyof typeof timeCategories;
