import type { LanguageTexts } from '../clientTranslations';
import { fill } from '../fill';

/** What an edition says where it names its own sign language, and where the common texts name that of another. */
export const englishEdition = (sign: string): LanguageTexts => ({
  JoyWhatYouAchievePage: { 'Sign in ASL with confidence': `Sign in ${sign} with confidence` },
  JoyLoading1MillUsersPage: {
    'Get ready to join the more than *1,000,000 people* who have learned ASL with ASL Kestrune!': `Get ready to join the *many people* who are learning ${sign}!`,
  },
  AskInclusivityStepPage: {
    'Do you believe that learning ASL is a step towards a more inclusive society?': `Do you believe that\nlearning ${sign} is a step towards\na more inclusive society?`,
  },
  JoyAskWhyHerePage: { 'Why are you learning ASL?': `Why are you learning ${sign}?` },
  HomePage: {
    'Someone you know may want to learn sign language too!': `Someone you know may\nwant to learn ${sign} too!`,
  },
  ShareNudgePage: {
    'Share the joy of sign language': `Share the joy of ${sign}`,
    'Help friends and family learn sign language (...)': `Help friends and family learn ${sign}. Learning is more fun when you do it together!`,
  },
  ThankYouForSharingPage: {
    'Thank you for sharing the joy of ASL with others!': `Thank you for sharing the joy of ${sign} with others!`,
  },
  Notifications: {
    'Just waiting to learn some sign language with you 🤗': `Just waiting to learn some ${sign} with you 🤗`,
    'How about a quick break to practice sign language?': `How about a quick break to practice ${sign}?`,
    '🕓 Time for your daily sign language lesson': `🕓 Time for your daily ${sign} lesson`,
    'Do you remember "[sign]" in sign language?': fill(`Do you remember "[sign]" in ${sign}?`),
    'Ready for a break with some sign language?': `Ready for a break with some ${sign}?`,
    "Your sign language lessons won't do themselves 🤷\u200d♀\uFE0F": `Your ${sign} lessons won't do themselves 🤷\u200d♀\uFE0F`,
    'Continue your sign language journey 🌞': `Continue your ${sign} journey 🌞`,
    "We can't wait to teach you more sign language": `We can't wait to teach you more ${sign}`,
    "Don't forget your goal of learning sign language 💫": `Don't forget your goal of learning ${sign} 💫`,
    'Get back into sign language with a quick lesson?': `Get back into ${sign} with a quick lesson?`,
  },
});
