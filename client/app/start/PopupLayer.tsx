import type { ComponentType } from 'react';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { type Events, SubComponent } from '@/core/SubComponent';
import { PageLoader } from '@/navigation/PageLoader';

let PopupBox: ComponentType | undefined;

/** Until the code of popups is there, they show nothing, and the learner goes on. */
export const canShowPopups = () => !!PopupBox;

/** Where popups lie. Their code comes late, and the page must not be drawn anew for it: a task would begin again. */
export class PopupLayer extends SubComponent {
  override subTo: Events = 'Popup box was added or removed';

  override componentDidUpdate() {
    loadPopupBox();
  }

  override render() {
    return PopupBox && <PopupBox />;
  }
}

/** It draws whatever a lesson can show, and nobody opens it before there is a page. */
async function loadPopupBox(): Promise<void> {
  if (PopupBox || !PageLoader.getPage(gState.activePage)) return;
  try {
    PopupBox = (await import('@/navigation/PopupBox')).PopupBox;
    notify('Popup box was added or removed');
  } catch {
    // The next redraw or popup tries again.
  }
}
