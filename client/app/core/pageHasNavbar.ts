import { gState } from './gState';

const pagesWithNavbar = new Set([
  'HomePage',
  'ChooseRepetitionTypePage',
  'DictionaryPage',
  'BrowsePage',
  'ProfilePage',
  'YouHaventLearnedEnoughToRepeatPage',
]);

/** Whether a page, else the active one, stands above the bottom navigation bar. */
export const pageHasNavbar = (page = gState.activePage): true | undefined => pagesWithNavbar.has(page) || undefined;
