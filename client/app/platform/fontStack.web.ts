/** The browser shows the text at once in its own typeface, until the app's has arrived. */
export const fontStack = (family: string): string => `${family},System`;
