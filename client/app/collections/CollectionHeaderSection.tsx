import { gState } from '@/core/gState';
import { TopBar } from '@/navigation/TopBar';
import { Div } from '@/view/Div';

export const CollectionHeaderSection = () => (
  <>
    <TopBar />
    <Div
      text={gState.activeCollection!.getTitle()}
      accessibilityRole="header"
      makeStandardWidth
      makeBoldest
      fontSizeFS={20}
      color="#011E2B"
      textAlignCenter
      marginBottomCW={24}
    />
  </>
);
