/*
 * Shows the animation and text of the active flow screen, centred inside a NextView.
 */
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { Div } from '@/view/Div';
import { NextView } from '@/view/NextView';

/** The mascot says a word between two steps. */
export function FlowScreenView() {
  // Must be mounted only while a flow screen is active, as MainLearnContent does; otherwise the
  // next line throws.
  const screen = gState.activeFlowScreen!;
  // The id also sets the width: Lottie_dogReading gets 248.52, four fifths of the 310.65 that
  // other animations get.
  const id = screen.getLottieId();
  return (
    <NextView style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Div sourceId={id} widthCW={id === 'Lottie_dogReading' ? 248.52 : 310.65} />
      <Div
        text={screen.getText()}
        accessibilityRole="header"
        fontSizeFS={18}
        color="#011E2B"
        textAlignCenter
        maxWidthNum={0.9 * screenWidth()}
        marginTopCW={48}
      />
    </NextView>
  );
}
