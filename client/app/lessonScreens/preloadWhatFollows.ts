import { Image } from 'react-native';
import { assets } from '@/devData/assets';
import { preloadPage } from '@/navigation/PageLoader';
import { preloadLottiePlayer } from '@/platform/LottiePlayer';

const pages = ['FinishedLessonPage', 'StreakWasExtendedPage', 'NewModulePage', 'ModulePage', 'HomePage'];
const animations = ['Lottie_dogCelebrate', 'Lottie_loveYou', 'Lottie_highFive', 'Lottie_dogReading'] as const;
const pictures = [
  'Illustration_DogHead_Happy1',
  'Illustration_DogHead_Sad',
  'TopBar_ExitIcon',
  'FinishedRepetitionPageHandIcon',
  'FinishedRepetitionPageArrowIcon',
  'FinishedRepetitionPageStarIcon',
];
/** By then the first sign plays. */
const DELAY_MS = 2000;

/** Fetches what the verdicts and the end of a lesson show: they come at once, and even if the connection is lost. */
export function preloadWhatFollows(): void {
  for (const page of pages) preloadPage(page, DELAY_MS);
  setTimeout(() => {
    preloadLottiePlayer();
    for (const id of animations) assets.get(id).catch(() => {});
    for (const id of pictures) preloadPicture(id);
  }, DELAY_MS);
}

/** Phones have them in the package. */
function preloadPicture(id: string): void {
  const source = assets.get(id);
  if (typeof source === 'object' && 'uri' in source && source.uri) Image.prefetch(source.uri).catch(() => {});
}
