import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { setStateVar } from '@/core/stateVars';
import { Div } from '@/view/Div';
import { Checkbox } from './Checkbox';

/** The line by which a learner accepts the terms. Its links open them. */
export class BySigningUpInfo extends SubComponent {
  override subTo: Events = 'TOS checkbox was updated';

  override render() {
    const isAccepted = !!gState.tosCheckButtonValue;
    return (
      <Div
        label="BySigningUpInfo"
        accessibilityRole="checkbox"
        aria-checked={isAccepted}
        onPress={toggle}
        makeStandardWidth
        putSelfCenterHorizontal
        flexDirection="row"
        alignItems="center"
        paddingTopCW={18}
        paddingBottomCW={36}
      >
        <Checkbox isSelected={isAccepted} marginLeft={0} />
        <Div
          textId="I accept Terms Of Service and Privacy Policy"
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
  gState.tosCheckButtonValue = value;
  notify('TOS checkbox was updated');
  setStateVar('tosCheckButtonValue', value);
}
