import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { goPage } from '@/navigation/goPage';
import { pageSources } from '@/navigation/pageRegistry';

let isFirstCall = true;

/** Leafs through all pages: first to the first one, then from the page on screen to the one after it. */
export function goToNextPageTesting(): void {
  const names = Object.keys(pageSources);
  const isOnKnownPage = names.includes(gState.activePage);
  const next = isFirstCall ? names[0] : isOnKnownPage && names[names.indexOf(gState.activePage) + 1];
  isFirstCall = false;
  if (next) goPage(next);
}
registry.goToNextPageTesting = goToNextPageTesting;
