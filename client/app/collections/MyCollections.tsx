/*
 * Reads the learner's collections from gState at every render and puts the button for a new one
 * beneath them. Nothing here listens for changes, so a redraw has to come from outside.
 */
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { Button } from '@/view/Button';
import { BrowseBoxSection } from './BrowseBoxSection';
import { openCollectionTitleField } from './openCollectionTitleField';

/** The learner's own collections, and the way to a new one. */
export function MyCollections() {
  // No collections give an empty array, and the button's top margin then grows from 50 to 150.
  const collections = Object.values(gState.myCollections);
  return (
    <>
      <BrowseBoxSection
        arr={collections}
        skipHeader
        boxType="LARGE-BOXES"
        layoutType="2N-ROWS"
        preButtonLimit={10}
        noBottomSeperator
      />
      <Button
        textId="Add collection"
        widthCW={180}
        marginTop={cw(collections.length ? 50 : 150)}
        onPress={() => openCollectionTitleField()}
      />
    </>
  );
}
