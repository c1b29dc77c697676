import { cw } from '@/core/cw';

/** The height of the standard button and of the fields in forms. */
export const getButtonHeight = () => cw(52);

/** The width of the standard button: the content column's. */
export const getStandardButtonWidth = () => cw(327);
