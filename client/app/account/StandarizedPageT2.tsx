/*
 * Lays out a page from `gState.activePageSettings`: an optional top bar, up to three texts, the
 * illustration in the middle of the remaining height, and the buttons. The settings are read at
 * render without a null check, so a page has to be active before any of these components is drawn.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { screenWidth } from '@/core/screenWidth';
import { ButtonSection } from '@/navigation/ButtonSection';
import { MainIllustrationSection } from '@/navigation/StandarizedPage';
import { TopBar } from '@/navigation/TopBar';
import { Div } from '@/view/Div';

/** As `StandarizedPage`, with the texts above the illustration. */
export const StandarizedPageT2 = () => (
  <View style={{ width: screenWidth(), height: nonNavbarHeight(), alignItems: 'center' }}>
    <TopSectionT2 />
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <MainIllustrationSection />
    </View>
    <ButtonSection />
  </View>
);

export const TopSectionT2 = () => (
  <>
    {gState.activePageSettings!.getIfTopBarIsIncluded() && <TopBar />}
    <HeadersSectionT2 />
  </>
);

/**
 * The order here is the order on the screen, and a text that is not set is left out together with
 * its margin. The index can be the key because the three places never change.
 */
export function HeadersSectionT2() {
  const page = gState.activePageSettings!;
  const texts = [
    { text: page.getPreHeaderText(), color: '#757575', fontSizeFS: 16 },
    { text: page.getHeaderText(), accessibilityRole: 'header' as const, color: '#011E2B', fontSizeFS: 24 },
    { text: page.getSubHeaderText(), color: '#757575', fontSizeFS: 16 },
  ];
  return (
    <Div makeStandardWidth>
      {texts.map(
        (text, i) =>
          text.text && <Div key={i} {...text} marginTopCW={12} textAlignCenter={page.getIfToCenterHeaderTexts()} />,
      )}
    </Div>
  );
}
