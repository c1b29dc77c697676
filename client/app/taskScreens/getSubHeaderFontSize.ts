/*
 * Shared by line splitting and height estimate, which must agree.
 */
import { fs } from '@/core/fs';

export const getSubHeaderFontSize = () => fs(15);
