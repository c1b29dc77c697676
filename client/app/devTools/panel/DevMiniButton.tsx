/*
 * Renders a small button for the developers' panel, which clears the drop-up before it runs its
 * action unless told to keep it open.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { Div } from '@/view/Div';

interface Props {
  text: string;
  onPress: () => unknown;
  keepPanelOpen?: boolean;
}

export const DevMiniButton = ({ text, onPress, keepPanelOpen }: Props) => (
  <Div
    text={text}
    makeBoldest
    fontSizeFS={11}
    backgroundColor="#e8e8e8"
    paddingHorizontalCW={9}
    paddingVerticalCW={6}
    marginCW={3}
    borderRadiusCW={12}
    label={`DevMiniButton ${text}`}
    onPress={() => {
      // The drop-up is emptied before the action runs, so an action that fills it again isn't
      // wiped out here.
      if (!keepPanelOpen) {
        gState.dropupContent = null;
        notify('dropupBox');
      }
      onPress();
    }}
  />
);
