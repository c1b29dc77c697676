import { fs } from '@/core/fs';

/** A row of word buttons, and the gap to the next one. */
export const optionRowHeight = (scale = 1) => fs(32) * scale;
export const optionRowGap = () => fs(6);
