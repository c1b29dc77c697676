import { gState } from '@/core/gState';
import { setFlashMessage } from '@/core/setFlashMessage';

/** Presses what the page registered under a label, and says so. Returns whether there was anything. */
export function tryClickable(label: string): boolean {
  const press = gState.clickables[label];
  if (!press) return false;
  setFlashMessage(`"${label}" from ${gState.activePage}`, 1000, true);
  press();
  return true;
}
