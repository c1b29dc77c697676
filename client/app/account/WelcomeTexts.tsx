import type { TextId } from '@/texts/TextId';
import { Div } from '@/view/Div';

/** The app's welcome with a line below it. */
export const WelcomeTexts = ({ subHeaderId }: { subHeaderId: TextId }) => (
  <>
    <Div
      textId="Welcome to ASL Kestrune 👋"
      accessibilityRole="header"
      fontSizeFS={23}
      makeBolder
      textAlignCenter
      color="#011E2B"
    />
    <Div textId={subHeaderId} fontSizeFS={15} textAlignCenter color="#23292C" marginTopCW={8} />
  </>
);
