/*
 * Gives the content height without the navigation bar, which counts as 0 until its height is
 * registered.
 */
import { androidContentHeight } from './androidContentHeight';
import { pageHasNavbar } from './pageHasNavbar';
import { registry } from './registry';

export const nonNavbarHeight = () =>
  androidContentHeight() - (pageHasNavbar() ? (registry.getNavbarHeight?.() ?? 0) : 0);
