import type { LanguageTexts } from './clientTranslations';
import { countForms } from './countForms';
import { fill } from './fill';
import { leadIn } from './leadIn';
import { legalLinks } from './legalLinks';
import { styledTextSpan } from './styledTextSpan';

/** The English texts that differ from their ids; an id without a row here is the English text itself. */
export const english: LanguageTexts = {
  MoreTexts: {
    'Add sign [search row]': 'Add sign',
    'See sign [search row]': 'See sign',
    'See "[title]" on [name of app]': fill('See “[title]” on Palvido'),
    'See the "[title]" collection on [name of app]:': fill('See the “[title]” collection on Palvido:'),
  },
  JoyAfterHelloPage: {
    'Just X quick questions before we start your first lesson!': (n) =>
      `Just *${n || 3} quick questions*\nbefore we start your first lesson!`,
  },
  WelcomePage: {
    'Welcome to ASL Kestrune 👋': 'Welcome to Palvido 👋',
    '[name of app]': 'Palvido',
    '[app slogan]': 'Open up the world of sign language.',
    'I accept Terms Of Service and Privacy Policy': () => [
      'I accept the ',
      legalLinks.terms('Terms of Service'),
      ' and the ',
      legalLinks.privacy('Privacy Policy'),
    ],
    'You need to accept Terms Of Service and Privacy Policy before going further.': () => [
      'You need to accept the ',
      legalLinks.terms('Terms of Service'),
      ' and the ',
      legalLinks.privacy('Privacy Policy'),
      ' before going further.',
    ],
  },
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
  YES_OR_NO_TO_TRANSLATION: {
    'Is she signing [luText]?': (sign) => leadIn('Is she signing ', sign, true),
    'Is he signing [luText]?': (sign) => leadIn('Is he signing ', sign, true),
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: { 'Pick out [luText]': (sign) => leadIn('Pick out ', sign) },
  HomePage: { 'Welcome to [name of app]!': 'Welcome to Palvido!' },
  ConversationLesson: { 'Translate [bottom bar]': 'Captions' },
  AuthCodePage: {
    'Code [AuthCodePage]': 'Code',
    "We've sent a code to [email]. If it doesn't arrive, check your spam folder.": (email) => [
      "We've sent a code to ",
      styledTextSpan(`${email ?? ''}`, 'bold', 'rgb(104, 109, 115)'),
      ". If it doesn't arrive, check your spam folder.",
    ],
  },
  ProfilePage: { '[n] days': countForms('[n] day', '[n] days') },
  SuccessfullyCreatedUserPage: {
    'Welcome, [name]': (name) => ['Welcome, ', styledTextSpan(`${name ?? ''}`, 'boldest')],
  },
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
    "I've enjoyed learning sign language with [name of app]. Maybe you would as well?":
      "I've enjoyed learning sign language with Palvido. Maybe you would as well?",
    'Learn sign language with [name of app]': 'Learn sign language with Palvido',
  },
  LessonPage: { 'Check [bottom bar]': 'Check', '[name of dog]': 'Joy', '[name of women]': 'Kestrune' },
  ClassroomIntroPage: { 'Welcome to [name of school service]': 'Welcome to Palvido Classrooms' },
  ClassroomOverviewPage: {
    'Brimsel Klasserom': 'Palvido Classrooms',
    'You can see your students activity (...)':
      'You can see your students’ activity on this page. You can also invite new students to join your class.',
  },
};
