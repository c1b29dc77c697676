import type { LanguageTexts } from './clientTranslations';
import { leadIn } from './leadIn';

/** The English texts that differ from their ids; an id without a row here is the English text itself. */
export const english: LanguageTexts = {
  MoreTexts: { 'Add sign [search row]': 'Add sign', 'See sign [search row]': 'See sign' },
  CollectionEditPage: {
    'Open [open popup]': 'Open',
    'Add [add sign]': 'Add',
    'Close [close popup]': 'Close',
  },
  BrowsePage: { 'OK [submit]': 'OK' },
  INSTRUCTION: {
    'This is how you sign [luText]': (sign) =>
      leadIn(`${sign ?? ''}`.length > 25 ? 'This means ' : 'This is how you sign ', sign),
    'Speed [bottom bar]': 'Speed',
    'Continue [bottom bar]': 'Next',
  },
  ConversationLesson: { 'Translate [bottom bar]': 'Captions' },
  AuthCodePage: { 'Code [AuthCodePage]': 'Code' },
  ChooseRepetitionTypePage: {
    'Take our quiz to test your knowledge.': 'Take our quiz to test your knowledge.\n',
  },
  RepetitionWithCardsPage: {
    'Answer [repeition with cards]': 'Answer',
    'How well did you remember this?': 'How well did you\nremember this?',
    'Well [FlashCard]': 'Well',
    'Partly [FlashCard]': 'Partly',
    'Badly [FlashCard]': 'Badly',
  },
  StreakWasExtendedPage: { 'day streak (singular)': 'day streak' },
  ShareNudgePage: {
    'Help friends and family learn sign language (...)':
      'Help friends and family learn sign language. Learning is more fun when you do it together!',
  },
  LessonPage: { 'Check [bottom bar]': 'Check', '[name of dog]': 'Joy' },
  ClassroomOverviewPage: {
    'You can see your students activity (...)':
      'You can see your students’ activity on this page. You can also invite new students to join your class.',
  },
};
