/*
 * For platforms with no other tabs: news goes nowhere, and work begins at once without waiting for
 * a lock.
 */
import type { OtherTabs } from './otherTabs.types';

export const otherTabs: OtherTabs = { tell: () => {}, listen: () => {}, alone: (work) => work() };
