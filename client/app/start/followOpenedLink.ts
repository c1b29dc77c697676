import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { resetActiveLessonState } from '@/engine/resetActiveLessonState';
import { getPageOfLink } from '@/navigation/getPageOfLink';
import { goPage } from '@/navigation/goPage';
import { closeOverlays } from '@/navigation/overlays';

/** For a link that is opened while the app runs: whoever opens it wants its page now. */
export function followOpenedLink(): void {
  const { activePageParams } = gState;
  // Not together with those of an earlier link.
  gState.activePageParams = undefined;
  const page = getPageOfLink();
  if (!page) {
    gState.activePageParams = activePageParams;
    return;
  }
  closeOverlays();
  // These pages show what is open already before what a link names. All else goes on when the learner is back.
  if (page === 'LessonPage') resetActiveLessonState();
  const openCollection = { collectionId: activePageParams?.collectionId };
  if (page === 'CollectionPage') Object.assign(gState, { activeCollection: null, activeCollectionSign: null });
  else gState.activePageParams = Object.assign(openCollection, gState.activePageParams);
  if (page === gState.activePage) registry.forceUpdateDevPurposes!();
  else goPage(page);
}
