import { gState } from '@/core/gState';
import { share } from '@/platform/share';
import { transText } from '@/texts/transText';
import { getCollectionLink } from './getCollectionLink';

/** Offers the open collection for passing on. Closing the sheet counts as a failure, which is none. */
export async function openCollectionShareDialogue(): Promise<void> {
  const collection = gState.activeCollection!;
  const title = collection.getTitle();
  await share({
    url: getCollectionLink(collection),
    subject: transText('See "[title]" on [name of app]', title),
    message: transText('See the "[title]" collection on [name of app]:', title),
  }).catch(() => {});
}
