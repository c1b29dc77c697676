import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { getPreMadeCollectionArr } from '@/course/getPreMadeCollectionArr';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { Box } from '@/signs/Box';
import { NextView } from '@/view/NextView';
import { BrowseBoxSection } from './BrowseBoxSection';
import { FavouriteCollections } from './FavouriteCollections';
import { getLargestSignWidth } from './getLargestSignWidth';
import { MyCollections } from './MyCollections';

const MOST_BEADS = 10;
const MOST_ROWS = 9;

/** What was found for the text in the search field; without one, the collections. */
export class BrowsePageMainContent extends SubComponent {
  override subTo: Events = 'Page update';

  override render() {
    const text = getInputFieldValue('search', true);
    if (text) return <SearchResults text={text} />;
    if (gState.browsePageTab === 'Favourites') return <FavouriteCollections />;
    if (gState.browsePageTab === 'My collections') return <MyCollections />;
    return (
      <BrowseBoxSection
        key="pre-made"
        arr={getPreMadeCollectionArr()}
        skipHeader
        boxType="LARGE-BOXES"
        layoutType="2N-ROWS"
        preButtonLimit={10}
        noBottomSeperator
      />
    );
  }
}

function SearchResults({ text }: { text: string }) {
  const { activeSearchFieldSign, activeCollectionResults, activeSignResults, activeUserCollectionResults } = gState;
  if (activeSearchFieldSign) return <SingleSign key={activeSearchFieldSign.getId()} sign={activeSearchFieldSign} />;
  const [collections, signs] = text === '0' ? [] : [activeCollectionResults, activeSignResults];
  return (
    <>
      {!!collections?.size && (
        <BrowseBoxSection
          arr={[...collections].slice(0, MOST_BEADS)}
          textIdHeader="Matching collections"
          boxType="BEADS"
          layoutType="HORIZONTAL-SCROLL"
          noBottomSeperator={!signs?.size}
        />
      )}
      {!!signs?.size && (
        <BrowseBoxSection
          arr={[...signs].slice(0, MOST_ROWS)}
          textIdHeader="Matching signs"
          boxType="SEARCH-ROWS"
          layoutType="SEARCH-ROWS"
          noBottomSeperator={!activeUserCollectionResults?.size}
        />
      )}
      {!!activeUserCollectionResults?.size && (
        <BrowseBoxSection
          arr={[...activeUserCollectionResults].slice(0, MOST_ROWS)}
          textIdHeader="User-made collections"
          boxType="SEARCH-ROWS"
          layoutType="SEARCH-ROWS"
          noBottomSeperator
        />
      )}
    </>
  );
}

const HIGHEST_SHARE = 0.66;

const SingleSign = ({ sign }: { sign: LanguageUnit }) => (
  <NextView role="group" aria-label={sign.getTranslation()}>
    <Box languageUnit={sign} width={getLargestSignWidth(HIGHEST_SHARE)} showCaption captionsAreInGloss />
  </NextView>
);
