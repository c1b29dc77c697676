/** For an area that does what a button in it or beside it does: for keys and screen readers the button is enough. */
export const forFingers = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;
