/** The value of `fontFamily` for one of the app's families. */
export const fontStack = (family: string): string => family;
