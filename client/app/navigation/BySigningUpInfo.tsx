/*
 * Shows a checkbox beside the terms and keeps its state in gState.tosCheckButtonValue as 1 or 0.
 * The box and the row around it run the same toggle, which changes the value, announces it so that
 * this line redraws, and then passes it to setStateVar.
 */
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { setStateVar } from '@/core/stateVars';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';
import { atLeastReach } from '@/view/reach';
import { Checkbox } from './Checkbox';

/**
 * Serves as the text id both for the words on screen and for the label that a screen reader
 * speaks.
 */
const TERMS = 'I accept Terms Of Service and Privacy Policy';

/** The line by which a learner accepts the terms. Its links open them. */
export class BySigningUpInfo extends SubComponent {
  override subTo: Events = 'TOS checkbox was updated';

  override render() {
    const isAccepted = !!gState.tosCheckButtonValue;
    // The words begin close to the box, so its reach grows to the other side.
    const beside = atLeastReach(cw(40)) - cw(40);
    // The box is 24 wide with a margin of 16 on its right, together 40. The negative margin
    // outside and the equal margin inside cancel out, so the box stays where it is while the area
    // that takes the press grows to the left.
    return (
      <Div
        label="BySigningUpInfo"
        onPress={toggle}
        {...forFingers}
        makeStandardWidth
        putSelfCenterHorizontal
        flexDirection="row"
        alignItems="center"
        paddingTopCW={18}
        paddingBottomCW={36}
      >
        <Div
          marginLeftNum={-beside}
          accessibilityRole="checkbox"
          aria-checked={isAccepted}
          aria-label={transText(TERMS)}
          onPress={toggle}
        >
          <Checkbox isSelected={isAccepted} marginLeft={beside} />
        </Div>
        <Div
          textId={TERMS}
          fontSizeFS={12}
          fontFamily="normal"
          color="#011E2B"
          marginTopCW={1.4}
          paddingRightCW={8}
          extraStyleParams={{ flexShrink: 1 }}
        />
      </Div>
    );
  }
}

function toggle(): void {
  gState.buttonPressHistory.push(`BySigningUpInfo <${gState.activePage}>`);
  const value = gState.tosCheckButtonValue ? 0 : 1;
  // Set before the event goes out, because whoever redraws on it reads the value from gState.
  gState.tosCheckButtonValue = value;
  notify('TOS checkbox was updated');
  setStateVar('tosCheckButtonValue', value);
}
