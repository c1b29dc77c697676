import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { transText } from '@/texts/transText';
import { Clickable } from '@/view/Clickable';
import { Dialog } from '@/view/Dialog';
import { Div } from '@/view/Div';

function close(): void {
  gState.dropupContent = null;
  notify('dropupBox');
}

/** The sheet at the bottom of the screen; whoever fills or empties `gState.dropupContent` publishes "dropupBox". */
export class DropupBox extends SubComponent {
  override subTo: Events = 'dropupBox';

  override render() {
    if (!gState.dropupContent) return null;
    return (
      <Dialog name={transText('Choose')} style={{ backgroundColor: 'rgba(0, 0, 0, 0.6)' }}>
        <Clickable
          label="DropupBox backdrop"
          aria-label={transText('Close')}
          hotkeys={['escape']}
          onPress={close}
          style={{ flexGrow: 1 }}
        />
        <Div makeWhite overflow="hidden">
          {gState.dropupContent}
        </Div>
      </Dialog>
    );
  }
}
