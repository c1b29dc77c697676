import { fs } from '@/core/fs';

/** The font size of headers while learning. */
export const getDefaultFontSize = () => fs(18);
