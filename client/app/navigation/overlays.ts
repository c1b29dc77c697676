import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { OverlaysState } from '@/core/stateTypes';

const closed = {
  modalOptionObj: null,
  popupBoxObj: null,
  popupLU: null,
  secondaryPopupLU: null,
  popupLearnContent: null,
} satisfies Partial<OverlaysState>;

/** Shows a dialog, a list, a sign or learn content over the page. */
export function openOverlay(overlay: Partial<Pick<OverlaysState, keyof typeof closed>>): void {
  Object.assign(gState, overlay);
  notify('Popup box was added or removed');
}

export const closeOverlays = (): void => openOverlay(closed);
