import type { Slide } from '@/account/getSlideshowSlides';
import { isAndroid } from '@/platform/os';
import type { TextId } from '@/texts/TextId';
import { onboardingFlows } from './onboardingFlows';
import { registry } from './registry';
import { settings } from './settings';
import type { EditionFlags } from './settingsTypes';

declare module './registry' {
  interface Registry {
    abParams: typeof abParams;
  }
}

function getOnboardingFlow({ isUS, isUK }: Partial<EditionFlags>): string[] {
  if (isUS) return onboardingFlows.US.filter((page) => !isAndroid || page !== 'JoyNotificationsPage');
  return [...(isUK ? onboardingFlows.UK : onboardingFlows.standard)];
}

/** What differs between editions and what experiments may change. Texts are ids, translated when shown. */
export function buildAbParams(edition: Partial<EditionFlags>) {
  let otherSlides: Slide[] | undefined;
  return {
    normalSignSpeed: 1,
    slowSignSpeed: 0.4,
    lessonEnter: {
      /** A tap on a module enters its next lesson at once. */
      skipModulePage: false,
      directLessonToLesson: true,
    },
    onboarding: {
      useOnboarding: !edition.isNorway && !edition.isIndia,
      newOnboarding: true,
      useProgressBar: true,
      usePercentagesProgressBar: true,
      includeSkip: true,
      lessonPopup: false,
      notNowPreLesson: true,
      flow: getOnboardingFlow(edition),
      /** Stays as the edition has it. */
      flow_initial: getOnboardingFlow(edition),
    },
    slideshow: {
      /** Made anew at each look, since the learner may change the language, until others are set. */
      get flow(): Slide[] {
        return otherSlides ?? registry.getSlideshowSlides?.({ fingerspelling: true }) ?? [];
      },
      set flow(slides) {
        otherSlides = slides;
      },
    },
    bottomBar: { thickerLines: true, makeGlaring: false, semiGlaring: false },
    WelcomePage: { sourceId: 'Lottie_loveYou' },
    LetsTryYourFirstLessonPage: { buttonText: 'Continue' as TextId },
    AskNotificationsPage: {
      textId: 'Users who say yes to reminders make more progress' as TextId,
      /** An experiment's text in place of the id's. */
      text: undefined as TextId | undefined,
    },
    showAppReviews: true,
    TrustedByTeachersPage: { showAsList: isAndroid, skipAppRating: false },
    HomePage: {
      nextLessonBox_makeYellow: true,
      nextLessonBox_makeBlue: false,
      nextLessonBox_dogIcon: false,
      homePageBox_makeBlue: true,
      homePageBox_makeYellow: false,
    },
  };
}

export type AbParams = ReturnType<typeof buildAbParams>;

export const abParams = buildAbParams(settings);
registry.abParams = abParams;
