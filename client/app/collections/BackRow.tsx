import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';

/** Leads back from a screen within a page. */
export const BackRow = ({ label, onPress }: { label?: string; onPress: () => void }) => (
  <Div
    key={label}
    label={label}
    aria-label={transText('Back')}
    onPress={onPress}
    makeStandardWidth
    flexDirection
    alignItems="center"
    heightCW={48}
    marginTopCW={12}
  >
    <Div sourceId="TopBar_BackIcon" sizeCW={24} marginRightCW={12} />
    <Div textId="Back" makeBoldest fontSizeFS={16} color="#011E2B" />
  </Div>
);
