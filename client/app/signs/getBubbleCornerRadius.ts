import { cw } from '@/core/cw';

/** The round corners of a speech bubble. */
export const getBubbleCornerRadius = () => 0.036 * cw();

/** The corner next to whoever says it. */
export const getBubbleTailCornerRadius = () => 0.0135 * cw();
