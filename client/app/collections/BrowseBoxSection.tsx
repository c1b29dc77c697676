/*
 * Lays out a list of collections or signs as a scroller, as search rows or in two columns, with an
 * optional heading and separator. `BrowseBoxSection` draws the frame and passes the rest on to
 * `BrowseSectionElements`, which can also be used alone. There `boxType` picks how one element
 * looks and `layoutType` how they are arranged; the two are chosen separately.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import type { Collection } from '@/course/Collection';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TextId } from '@/texts/TextId';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { CollectionBead } from './CollectionBead';
import { CollectionBoxLarge } from './CollectionBoxLarge';
import { SearchRow } from './SearchRow';
import { Seperator } from './Seperator';

interface ElementsProps {
  /** Signs only in rows. */
  arr: (Collection | LanguageUnit)[];
  boxType: 'BEADS' | 'SEARCH-ROWS' | 'LARGE-BOXES';
  layoutType: 'HORIZONTAL-SCROLL' | 'SEARCH-ROWS' | '2N-ROWS';
  /** How many show before "Show more". */
  preButtonLimit?: number;
}

interface Props extends ElementsProps {
  textIdHeader?: TextId;
  skipHeader?: boolean;
  noBottomSeperator?: boolean;
}

/** Collections or signs under a heading. */
export function BrowseBoxSection({ textIdHeader, skipHeader, noBottomSeperator, ...elements }: Props) {
  return (
    <View style={{ width: screenWidth(), alignItems: 'center' }}>
      {!skipHeader && (
        <Div
          textId={textIdHeader}
          accessibilityRole="header"
          aria-level={2}
          makeStandardWidth
          makeBoldest
          fontSizeFS={16}
          color="#011E2B"
          marginBottomCW={8}
        />
      )}
      <BrowseSectionElements {...elements} />
      {!noBottomSeperator && <Seperator marginTop={cw(elements.boxType === 'BEADS' ? 13 : 24)} />}
    </View>
  );
}

/**
 * Defaults are worked out before the body runs, so `?.` lets a missing list reach the check below
 * instead of failing here. Without a limit the list's own length is used, and no button appears.
 */
export function BrowseSectionElements({ arr, boxType, layoutType, preButtonLimit = arr?.length }: ElementsProps) {
  const [showsAll, setShowsAll] = useState(false);
  if (!arr) throw new Error('3388dd7e0e');
  const elements = arr.map((thing) => drawElement(thing, boxType));
  switch (layoutType) {
    case 'HORIZONTAL-SCROLL':
      return <BeadScroller>{elements}</BeadScroller>;
    case 'SEARCH-ROWS':
      return <View style={{ width: getStandardWidth() }}>{elements}</View>;
    // An odd limit is rounded up to fill the last row: a limit of 5 with 9 elements shows 6, and
    // the button brings out the other 3.
    case '2N-ROWS':
      return (
        <>
          <TwoColumns>{showsAll ? elements : elements.slice(0, evenLimit(preButtonLimit!))}</TwoColumns>
          {!showsAll && arr.length > preButtonLimit! && (
            <Button textId="Show more" onPress={() => setShowsAll(true)} marginTop={cw(24)} />
          )}
        </>
      );
    default:
      throw new Error('1d9c6e5169');
  }
}

/** Rows show whole. */
const evenLimit = (limit: number) => limit + (limit % 2);

function drawElement(thing: Collection | LanguageUnit, boxType: ElementsProps['boxType']) {
  // Ids serve as React keys, so they must differ within one list.
  const key = thing.getId();
  if (boxType === 'SEARCH-ROWS') return <SearchRow key={key} luOrStr={thing} />;
  // The cast is not checked when running: a sign passed with this box type would reach a component
  // made for collections.
  if (boxType === 'BEADS') return <CollectionBead key={key} obj={thing as Collection} />;
  if (boxType === 'LARGE-BOXES') return <CollectionBoxLarge key={key} obj={thing as Collection} />;
  throw new Error('1136bd6332');
}

const DESIGN_WIDTH = 375;
const EDGE = 24;

/** On phones the beads come out from under the edge; where there is more room, or a mouse, they stand in rows. */
function BeadScroller({ children }: { children: ReactNode }) {
  // The extra 1 lets a screen a fraction wider than the design still count as phone-sized.
  const isPhoneSized = screenWidth() <= cw(DESIGN_WIDTH) + 1;
  // On a phone the scroller leaves out the left margin and is pushed to the right, so beads start
  // at the margin but run off the screen's far edge. The padding on the right gives the last bead
  // the same margin. Elsewhere the fixed content width is what makes the beads wrap.
  const width = isPhoneSized ? screenWidth() - cw(EDGE) : getStandardWidth();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ width, alignSelf: isPhoneSized ? 'flex-end' : 'center', marginBottom: cw(6) }}
      contentContainerStyle={isPhoneSized ? { paddingRight: cw(EDGE) } : { flexWrap: 'wrap', width, rowGap: cw(6) }}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The two columns come from the children's own widths: two must fit side by side, and the space
 * left goes between them. A single one in the last row stands on the left.
 */
const TwoColumns = ({ children }: { children: ReactNode }) => (
  <View
    style={{
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: cw(16),
      width: getStandardWidth(),
    }}
  >
    {children}
  </View>
);
