/*
 * Opens a popup with a text field and saves what is typed there, as a new collection or as another
 * title of the given one. The button and the return key share one confirm function, which saves,
 * closes the popup and then has the page redrawn. Saving a given collection goes through
 * persistUserCollection.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { trackObj } from '@/core/trackObj';
import { type Collection, UNTITLED } from '@/course/Collection';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { openOverlay } from '@/navigation/overlays';
import { PopupBoxObj } from '@/navigation/PopupBoxObj';
import { trans } from '@/texts/trans';
import { createCollection } from './createCollection';
import { persistUserCollection } from './persistUserCollection';

/** Asks for the title of a new collection, or for another title of this one. */
export function openCollectionTitleField(collection?: Collection): void {
  trackObj.IN('openCollectionTitleField');
  // Uses field and popup, which are declared below; it runs only on a press, when both exist.
  const confirm = () => {
    // The button and the return key can come together.
    if (gState.popupBoxObj !== popup) return;
    saveTitle(field.getValue(), collection);
    // From here on a second confirm fails the check above, so no second collection is created.
    gState.popupBoxObj = null;
    notify('Page update');
    notify('Popup box was added or removed');
  };
  const field = new InputFieldObj({
    id: 'collection-title',
    value: collection?.title && collection.getTitle(),
    initiallySelected: true,
    forceSelect: true,
    onSubmit: confirm,
  });
  const popup = new PopupBoxObj({
    headerText: trans(collection ? 'Enter new title' : 'Enter collection title'),
    button1Text: trans('OK [submit]'),
    button1Type: 'ORANGE',
    button1OnPress: confirm,
    closableOnClickOutside: true,
    faceId: 'NONE',
    inputFieldObj: field,
  });
  openOverlay({ popupBoxObj: popup });
  trackObj.OUT('openCollectionTitleField');
}

function saveTitle(typed: string, collection?: Collection): void {
  // Blank input keeps the earlier title: "  " leaves "Bei Oma" as it is, while a new collection
  // gets UNTITLED.
  const title = typed.trim() || collection?.title || UNTITLED;
  if (!collection) {
    createCollection(title);
    return;
  }
  collection.title = title;
  persistUserCollection(collection);
}
