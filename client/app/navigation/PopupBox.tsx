/*
 * Draws whatever lies over the page, read on each render from shared fields in `gState`: a list of
 * choices, a learn step, one or two signs, or a dialog box. `getContent` picks one of them, and
 * `getName` and `getBackdropColor` look at the same state, with an open choice list coming first
 * in all three. The fillers around the content take the presses beside it and hand them to
 * `pressBackdrop`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { LearnElement } from '@/engine/LearnElement';
import { Box } from '@/signs/Box';
import { plainText } from '@/texts/plainText';
import { transText } from '@/texts/transText';
import { Clickable } from '@/view/Clickable';
import { Dialog } from '@/view/Dialog';
import { ModalOptions } from './ModalOptions';
import { pressBackdrop } from './overlays';
import { PopupBoxContent } from './PopupBoxContent';

declare module '@/core/registry' {
  interface Registry {
    /** Draws one learn step by itself, with its header. */
    LearnContentInPopup: (props: { element: LearnElement }) => ReactNode;
  }
}

/**
 * Part of the keyboard's height kept free under the content: a keyboard of 300 gives a spacer of
 * 258.
 */
const KEYBOARD_SHARE = 0.86;

/** Whatever lies over the page: a list to choose from, learn content, a sign or a dialog. */
export class PopupBox extends SubComponent {
  /**
   * Nothing here watches the `gState` fields that `render` reads, so code that changes them has to
   * send a matching event.
   */
  override subTo: Events = ['Popup box was added or removed', 'Keyboard toggle'];

  override render() {
    const content = getContent();
    if (!content) return null;
    return (
      <Dialog name={getName()} style={{ backgroundColor: getBackdropColor() }}>
        <Filler />
        <View style={{ flexDirection: 'row' }}>
          <Filler />
          {content}
          <Filler />
        </View>
        {gState.keyboardIsOpened && <View style={{ height: KEYBOARD_SHARE * (gState.keyboardHeight ?? 0) }} />}
        <Filler />
      </Dialog>
    );
  }
}

/**
 * `??` passes over null and undefined only. With no box object, as for a lone sign, the name ends
 * up as the word for a sign.
 */
function getName(): string {
  const { modalOptionObj, popupBoxObj } = gState;
  if (modalOptionObj) return transText('Choose');
  return plainText(popupBoxObj?.getHeaderText() ?? popupBoxObj?.getText() ?? transText('Sign'));
}

/** A press beside the content, however little room there is: it must not reach over it. */
const Filler = () => (
  <Clickable
    onPress={pressBackdrop}
    hotkeys={['escape']}
    // Whoever doesn't see the page beside it has the dialog's own buttons.
    aria-hidden
    tabIndex={-1}
    style={{ flexGrow: 1, overflow: 'hidden' }}
  />
);

function getBackdropColor(): string {
  // 'ORANGY' is the default of `PopupBoxObj`, so a plain dialog gets the light backdrop; a choice
  // list opened over it turns it dark.
  const isOrangy = !gState.modalOptionObj && gState.popupBoxObj?.getBackdropId() === 'ORANGY';
  return isOrangy ? 'rgba(255, 234, 205, 0.76)' : 'rgba(0, 0, 0, 0.76)';
}

/**
 * The first field that is set wins. If none is, the result is falsy and `render` draws no
 * `Dialog`, hence no backdrop either.
 */
function getContent(): ReactNode {
  const { modalOptionObj, popupLearnContent, popupLU, secondaryPopupLU, popupBoxObj } = gState;
  if (modalOptionObj) return <ModalOptions />;
  if (popupLearnContent) {
    // The registry entry may be absent; then nothing is drawn, and the fields further down aren't
    // tried.
    const Content = registry.LearnContentInPopup;
    return Content && <Content element={popupLearnContent} />;
  }
  if (popupLU) {
    return (
      <View>
        <Box languageUnit={popupLU} width={cw(300)} showCaption />
        {secondaryPopupLU && (
          <View style={{ marginTop: cw(20) }}>
            <Box languageUnit={secondaryPopupLU} width={cw(300)} showCaption />
          </View>
        )}
      </View>
    );
  }
  return popupBoxObj && <PopupBoxContent box={popupBoxObj} />;
}
