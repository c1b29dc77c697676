import { isDevMode } from '@/core/isDevMode';
import { isDevUser } from '@/core/isDevUser';
import { settings } from '@/core/settings';

/** Developers leaf through all pages, which then make up what they lack. A learner's records take no made-up answers. */
export const isInPageTour = (): boolean => !!settings.inCarousell && (isDevMode || isDevUser());
