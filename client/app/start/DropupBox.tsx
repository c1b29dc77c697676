import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Div } from '@/view/Div';

/** The sheet at the bottom of the screen; whoever fills or empties `gState.dropupContent` publishes "dropupBox". */
export class DropupBox extends SubComponent {
  override subTo: Events = 'dropupBox';

  close = () => {
    gState.dropupContent = null;
    this.forceUpdate();
  };

  override render() {
    if (!gState.dropupContent) return null;
    return (
      <Div
        makeScreenSize
        flexDirection="column"
        backgroundColor="rgba(0, 0, 0, 0.6)"
        position="absolute"
        extraStyleParams={{ top: 0, left: 0 }}
      >
        <Div flexGrow onPress={this.close} label="DropupBox backdrop" />
        <Div makeWhite overflow="hidden">
          {gState.dropupContent}
        </Div>
      </Div>
    );
  }
}
