import type { OptionFields } from './QuestionaireStep';

/** Why somebody learns to sign. Every onboarding asks it. */
export const whyHereOptions: OptionFields[] = [
  { textId: 'Signing with a family member', responseId: "Let's chat with\nloved ones!", iconId: 'WhyHere_Family' },
  { textId: 'Signing at work', responseId: "Let's boost\nyour career!", iconId: 'WhyHere_Work' },
  { textId: 'Supporting my education', responseId: "Let's ace those tests!", iconId: 'WhyHere_Education' },
  { textId: "I'm Deaf myself", responseId: 'ASL is so fun!', iconId: 'WhyHere_DeafMyself' },
  {
    textId: 'Connecting with people',
    responseId: "Let's make the world\na bit more inclusive!",
    iconId: 'WhyHere_Connect',
  },
  { textId: 'For fun!', responseId: "You're in the\nright place!", iconId: 'WhyHere_Fun' },
];
