import type { OnBackPress } from './backButton.types';

/** The app keeps one entry of its own on top of the browser's history, so that "back" first reaches the app. */
export const onBackPress = (listener: () => boolean) => {
  const keepEntry = () => history.pushState(null, '');
  keepEntry();
  addEventListener('popstate', () => {
    if (listener()) keepEntry();
    else history.back();
  });
};
onBackPress satisfies OnBackPress;
