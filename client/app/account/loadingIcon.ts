import { gState } from '@/core/gState';
import { notify } from '@/core/notify';

function show(isActive: boolean): void {
  gState.loadingIconIsActive = isActive;
  notify('Loading icon was turned on or off');
}

/** While the icon is on, buttons show moving dots in place of their labels. */
export const turnOnLoadingIcon = () => show(true);
export const turnOffLoadingIcon = () => show(false);

/** For a page that is about to go anyway. */
export function clearLoadingIconQuietly(): void {
  gState.loadingIconIsActive = false;
}
