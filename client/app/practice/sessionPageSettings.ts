import { preloadWhatFollows } from '@/lessonScreens/preloadWhatFollows';
import { PageSettings } from '@/navigation/PageSettings';

/** Of both pages of a practice session. It can be left at any time and goes on later. */
export const sessionPageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  postMountFunction: () => preloadWhatFollows('practice'),
});
