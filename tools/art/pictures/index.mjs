import { encouragementPictures } from './encouragement.mjs';
import { interfacePictures } from './interface.mjs';
import { mascotPictures } from './mascots.mjs';
import { onboardingPictures } from './onboarding.mjs';
import { pagePictures } from './pages.mjs';
import { streakPictures } from './streaks.mjs';

/** Every picture by its id. */
export const pictures = {
  ...interfacePictures,
  ...mascotPictures,
  ...encouragementPictures,
  ...streakPictures,
  ...pagePictures,
  ...onboardingPictures,
};
