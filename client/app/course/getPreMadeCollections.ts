import { doEval } from '@/core/doEval';
import { Collection } from './Collection';
import { getContentData } from './getContentData';
import { perRun } from './resetCaches';

/** The collections that come with the content, by id, in the order in which they are shown. None: null. */
export const getPreMadeCollections = perRun(() => {
  const { collections: entries } = getContentData();
  if (!entries) return null;
  const collections: Record<string, Collection> = Object.create(null);
  for (const [id, entry] of Object.entries(entries)) {
    entry.id = id;
    entry.idArr = entry.luIdArr || entry.lus;
    collections[id] = new Collection(entry);
  }
  doEval('pre-made collections', collections);
  return collections;
});
