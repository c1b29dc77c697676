/** The colours of a card on the home page. */
export function getCardLook(isBlue: boolean, isYellow: boolean) {
  if (isBlue) return { backgroundColor: '#E6FDFE', fillColor: '#7CE0E7', buttonColor: '#BDF2F6' };
  return { backgroundColor: isYellow ? '#FFF8EE' : 'white', fillColor: '#FFCC87', buttonColor: undefined };
}

/** A card does what its button does. For the keyboard and screen readers the button is enough. */
export const BEHIND_ITS_BUTTON = { accessibilityRole: 'none', tabIndex: -1 } as const;
