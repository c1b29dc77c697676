import { gState } from '@/core/gState';
import { share } from '@/platform/share';
import { getCollectionLink } from './getCollectionLink';

/** Offers the open collection for passing on. Closing the sheet counts as a failure, which is none. */
export async function openCollectionShareDialogue(): Promise<void> {
  const collection = gState.activeCollection!;
  const title = collection.getTitle();
  await share({
    url: getCollectionLink(collection),
    subject: `See "${title}" on ASL Kestrune`,
    message: `See the "${title}" collection on ASL Kestrune:`,
  }).catch(() => {});
}
