/** Until a weight has arrived, the browser shows the text at once in the usual one, or in its own typeface. */
export const fontStack = (family: string): string => `${family},normal,System`;
