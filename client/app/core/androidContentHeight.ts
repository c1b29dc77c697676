import { getScreen, getStatusBarHeight, getWindow, hasOnScreenKeyboard, onDimensionsChange } from '@/platform/screen';
import { registry } from './registry';

declare module './registry' {
  interface Registry {
    updateAndroidHeight: typeof updateAndroidHeight;
  }
}

let current = 0;
let highest = 0;
let { width } = getWindow();

/** For a view that measured the height itself. */
export function updateAndroidHeight(height: number): void {
  current = height;
}
registry.updateAndroidHeight = updateAndroidHeight;

/** Some Androids count the status bar in the window's height, some don't. */
function measure(window: number, screen: number, statusBar: number): number {
  return screen - window >= statusBar - 1 ? window : window - statusBar;
}

/** For a window with other system bars than before. */
export function measureAndroidHeight(): void {
  highest = 0;
  updateAndroidHeight(measure(getWindow().height, getScreen().height, getStatusBarHeight()));
}
measureAndroidHeight();
onDimensionsChange(({ window, screen }) => {
  const { width: newWidth } = getWindow();
  // A keyboard takes height alone. Whoever turns the phone or resizes the browser wants pages that fit.
  if (newWidth !== width || !hasOnScreenKeyboard()) highest = 0;
  width = newWidth;
  updateAndroidHeight(measure(window.height, screen.height, getStatusBarHeight()));
});

/** The height that pages can use, on every platform. A keyboard doesn't shrink it, so it moves nothing. */
export function androidContentHeight(): number {
  highest = Math.max(highest, current);
  return highest;
}
