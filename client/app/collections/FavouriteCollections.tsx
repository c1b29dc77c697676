/*
 * Shows the favourite collections as large boxes and asks for the list anew at every render.
 */
import { BrowseBoxSection } from './BrowseBoxSection';
import { getFavouriteCollections } from './getFavouriteCollections';

export const FavouriteCollections = () => (
  <BrowseBoxSection
    arr={getFavouriteCollections()}
    skipHeader
    boxType="LARGE-BOXES"
    layoutType="2N-ROWS"
    preButtonLimit={10}
    noBottomSeperator
  />
);
