import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getActiveInputField } from '@/fields/getActiveInputField';
import { LocalState_CollectionEdit as local } from './LocalState_CollectionEdit';
import { persistUserCollection } from './persistUserCollection';

/** Adds a sign, or its chosen variant, to the open collection and shows the list. */
export function addSignToCollection(sign: LanguageUnit): void {
  const collection = gState.activeCollection!;
  collection.addThing(local.activeVariant ?? sign.getId());
  Object.assign(local, { state: 'LIST', activeLU: null });
  gState.activeSignResults = null;
  getActiveInputField('add-lu-search')?.setValue('');
  notify('Page update');
  persistUserCollection(collection);
}
