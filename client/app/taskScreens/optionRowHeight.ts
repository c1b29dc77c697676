import { fs } from '@/core/fs';
import { atLeastReach } from '@/view/reach';

/** A row of word buttons, and the gap to the next one. */
export const optionRowHeight = (scale = 1) => fs(35) * scale;
export const optionRowGap = () => atLeastReach(optionRowHeight() + fs(6)) - optionRowHeight();
