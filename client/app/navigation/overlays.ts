import { type GState, gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { addBackStep } from '@/platform/backButton';

const closed = {
  modalOptionObj: null,
  popupBoxObj: null,
  popupLU: null,
  secondaryPopupLU: null,
  popupLearnContent: null,
} satisfies Partial<GState>;

export const isOverlayOpen = (): boolean =>
  !!(gState.modalOptionObj || gState.popupBoxObj || gState.popupLU || gState.popupLearnContent);

/** Shows a dialog, a list, a sign or learn content over the page. */
export function openOverlay(overlay: Partial<Pick<GState, keyof typeof closed>>): void {
  Object.assign(gState, overlay);
  if (isOverlayOpen()) addBackStep();
  notify('Popup box was added or removed');
}

export const closeOverlays = (): void => openOverlay(closed);

/** A press beside what lies over the page, or on the back button. */
export function pressBackdrop(): void {
  const { popupBoxObj, modalOptionObj, popupLU, popupLearnContent } = gState;
  const ownHandler = popupBoxObj?.getBackgroundOnPress();
  if (ownHandler) ownHandler();
  else if (popupLU || modalOptionObj || popupLearnContent || popupBoxObj?.getIfClosableOnClickOutside())
    closeOverlays();
}
