import { ButtonSettings } from '@/navigation/ButtonSettings';
import type { PageFields } from '@/navigation/PageSettings';

/** What the pages that ask a guest for a profile before a lesson have in common. */
export const letsAuthenticateFields: PageFields = {
  topBar: { showBackIcon: true },
  headerTextId: "Let's create your profile",
  subHeaderTextId: "Creating your profile ensures that you don't lose your progress",
  mainIllustrationId: 'Illustration_DogModularFrontFireworks_Glasses',
  mainIllustrationSF: 0.9,
};

export const createProfileButton = () => new ButtonSettings({ textId: 'Continue', goTo: 'WelcomeEmailPage' });
