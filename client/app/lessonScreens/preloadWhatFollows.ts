import { assets } from '@/assets/assets';
import { gState } from '@/core/gState';
import { sleep } from '@/core/sleep';
import { preloadPage } from '@/navigation/PageLoader';
import { preloadLottiePlayer } from '@/platform/LottiePlayer';
import { getIfWarm, warmBrowserCache } from '@/signs/warmBrowserCache';

const animations = ['Lottie_dogCelebrate', 'Lottie_loveYou', 'Lottie_highFive', 'Lottie_dogReading'] as const;
/** Marks on answers, verdicts, what was earned, the home page's bars and rings, and who asks in dialogs. */
const PICTURES = new RegExp(
  [
    '^(TaskAsset|BoxOption|BottomBar|TopBar|Sign_|FinishedRepetitionPage|AONB_Streak)',
    '^(Navbar|UserStats|NextLessonSection|ModuleBox)',
    '^Illustration_DogHead_(Happy1|Sad|Curious)$',
  ].join('|'),
);
const PICTURES_OF_CARDS = /^FlashCards_\w+Face|^Illustration_Dog_(Neutral|Curious|Happy\d)$/;

const activities = {
  lesson: {
    pages: ['FinishedLessonPage', 'StreakWasExtendedPage', 'NewModulePage', 'ModulePage', 'HomePage'],
    pictures: [PICTURES],
  },
  practice: {
    pages: ['FinishedRepetitionPage', 'StreakWasExtendedPage', 'ChooseRepetitionTypePage', 'HomePage'],
    pictures: [PICTURES, PICTURES_OF_CARDS],
  },
};

/** By then the first sign plays. */
const DELAY_MS = 2000;
/** A lesson whose media are still missing after a minute may never get them. */
const MOST_DELAYS = 30;

/** Fetches what answers and the end of an activity show: it comes at once, and even if the connection is lost. */
export async function preloadWhatFollows(activity: keyof typeof activities): Promise<void> {
  const { pages, pictures } = activities[activity];
  preloadPages(pages);
  for (let delays = 0; delays < MOST_DELAYS; delays++) {
    await sleep(DELAY_MS);
    if (getIfLessonIsHere()) break;
  }
  preloadAnimations();
  for (const id of Object.keys(assets.assets)) if (pictures.some((names) => names.test(id))) await preloadPicture(id);
}

/** On a slow line its signs come first: the next one is needed sooner. */
function getIfLessonIsHere(): boolean {
  const { activeLesson, lessonsWhereAssetLoadingIsFinished: finished } = gState;
  return !activeLesson || !!finished['SIGN-MP4-VIDEO']?.[activeLesson.getId()];
}

// One after the other: all at once would hold the few connections that a browser opens. A sign that plays meanwhile waits
// for one, even if it was loaded before, and on a line that has died unnoticed everything does.

async function preloadPages([first, ...others]: string[]): Promise<void> {
  await preloadPage(first!, DELAY_MS);
  for (const page of others) await preloadPage(page);
}

async function preloadAnimations(): Promise<void> {
  await preloadLottiePlayer();
  for (const id of animations) await assets.get(id).catch(() => {});
}

/** Phones have them in the package. */
async function preloadPicture(id: string): Promise<void> {
  const source = assets.get(id);
  const url = typeof source === 'object' && 'uri' in source && source.uri;
  if (url && !getIfWarm(url)) await warmBrowserCache(url);
}
