/*
 * Builds a whole page from `gState.activePageSettings`, stacked as a top section, a middle with
 * picture and headers, and a bottom with the buttons. The top and bottom sections grow to share
 * the free height, which places the middle. The sections take no props and are exported, so each
 * can be used in another layout as long as the active page settings are set. Texts go through
 * `Header`, which has one way of drawing plain strings and another for styled texts.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { screenWidth } from '@/core/screenWidth';
import { topBarHeight } from '@/core/topBarHeight';
import { SplitIntoLines } from '@/signs/SplitIntoLines';
import type { TextValue } from '@/texts/TextValue';
import { Div } from '@/view/Div';
import { getStandardButtonWidth } from '@/view/getButtonHeight';
import { ButtonSection } from './ButtonSection';
import { TopBar } from './TopBar';

/** The shape of simple pages: a picture, what it says, and one to three buttons, all from the page's settings. */
export function StandarizedPage() {
  // The `!` is a precondition: settings must be in place before this page or one of its sections
  // is drawn, or the call throws.
  const isYellow = gState.activePageSettings!.getIfYellowBackground();
  return (
    <View
      style={{
        width: screenWidth(),
        height: nonNavbarHeight(),
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: isYellow ? '#FFF8EE' : undefined,
      }}
    >
      <TopSectionT1 />
      <MiddleSectionT1 />
      <BottomSectionT1 />
    </View>
  );
}

/**
 * A page without a bar still keeps an empty strip here, so its content doesn't start at the very
 * top: a bar height of 60 leaves 36.
 */
export const TopSectionT1 = () => (
  <View style={{ flexGrow: 1 }}>
    <View style={{ minHeight: 0.6 * topBarHeight() }}>
      {gState.activePageSettings!.getIfTopBarIsIncluded() && <TopBar />}
    </View>
  </View>
);

export const MiddleSectionT1 = () => (
  <View style={{ alignItems: 'center' }}>
    <MainIllustrationSection />
    <View style={{ height: cw(52) }} />
    <HeadersSectionT1 />
  </View>
);

/** Takes a little more of the free height than the top section, so that the middle lies above the screen's centre. */
export const BottomSectionT1 = () => (
  <View style={{ flexGrow: 1.25, flexBasis: topBarHeight(), justifyContent: 'flex-end' }}>
    <ButtonSection />
  </View>
);

/**
 * Without an illustration id the row remains but has no height; the gap that the middle section
 * puts under it stays.
 */
export function MainIllustrationSection() {
  const page = gState.activePageSettings!;
  const id = page.getMainIllustrationId();
  return (
    <View style={{ width: screenWidth(), alignItems: 'center', justifyContent: 'center' }}>
      {id && <Div sourceId={id} illustrationSizeFraction={page.getMainIllustrationSF()} />}
    </View>
  );
}

/**
 * Either text may be missing, since `Header` then draws nothing. Sizes are given twice, once for
 * plain strings and once in `spans`, and they differ for the title: 26 against 24.
 */
export function HeadersSectionT1() {
  const page = gState.activePageSettings!;
  const width = getStandardButtonWidth();
  return (
    <>
      <Header
        text={page.getHeaderText()}
        isTitle
        fontSize={26}
        lineHeight={30}
        shrinkAt3Lines={0.78}
        color="#011E2B"
        spans={{ fontSizeFS: 24, lineHeightFS: 30, maxWidthNum: width }}
      />
      <Header
        text={page.getSubHeaderText()}
        fontSize={18}
        shrinkAt3Lines={0.85}
        color="#757575"
        spans={{ fontSizeFS: 18, maxWidthNum: 0.6 * width }}
      />
    </>
  );
}

interface HeaderProps {
  text?: TextValue;
  isTitle?: boolean;
  fontSize: number;
  lineHeight?: number;
  shrinkAt3Lines: number;
  color: string;
  /** How a text with styled parts is drawn, which can't be split. */
  spans: { fontSizeFS: number; lineHeightFS?: number; maxWidthNum: number };
}

/**
 * A plain string is drawn by `SplitIntoLines` with `fontSize`, `lineHeight` and `shrinkAt3Lines`;
 * any other text goes to `Div` with `spans`. A change of size meant for both has to be made in
 * both places.
 */
function Header({ text, isTitle, fontSize, lineHeight, shrinkAt3Lines, color, spans }: HeaderProps) {
  if (!text) return null;
  // For a subheader this is false or undefined, and spreading either adds no props.
  const role = isTitle && ({ accessible: true, accessibilityRole: 'header', 'aria-level': 1 } as const);
  if (typeof text !== 'string')
    return <Div text={text} {...role} {...spans} color={color} fontFamily="normal" textAlignCenter marginTopCW={12} />;
  // Only strings get this far. A missing `lineHeight` skips `fs` and is passed on as undefined.
  return (
    <View {...role} style={{ marginTop: cw(12) }}>
      <SplitIntoLines
        text={text}
        fontSize={fs(fontSize)}
        lineHeight={lineHeight && fs(lineHeight)}
        sf3Lines={shrinkAt3Lines}
        maxWidth={getStandardButtonWidth()}
        fontFamily="normal"
        color={color}
      />
    </View>
  );
}
