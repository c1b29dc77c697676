/*
 * Makes a new, empty collection under a random id, puts it among the learner's own in gState and
 * then has it saved and logged. The id maker also serves the copying of collections.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';
import { trackObj } from '@/core/trackObj';
import { Collection } from '@/course/Collection';
import { persistUserCollection } from './persistUserCollection';

const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const ID_LENGTH = 9;

/** Makes an empty collection of the learner's own and saves it. */
export function createCollection(title: string): Collection {
  trackObj.IN('createCollection');
  if (!title) throw new Error('34e53aa7d4');
  const id = makeId();
  const collection = new Collection({ id, title, selfMade: true, idArr: [] });
  gState.myCollections[id] = collection;
  persistUserCollection(collection);
  logEventSegment('Created collection', { collectionId: id, title });
  trackObj.OUT('createCollection');
  return collection;
}

/**
 * The index runs from 0 to 61: a random 0.5 gives 31, which is "f".
 */
export const makeId = () =>
  Array.from({ length: ID_LENGTH }, () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)]).join('');
