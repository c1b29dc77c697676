/** The colours of a card on the home page. */
export function getCardLook(isBlue: boolean, isYellow: boolean) {
  if (isBlue) return { backgroundColor: '#E6FDFE', fillColor: '#7CE0E7', buttonColor: '#BDF2F6' };
  return { backgroundColor: isYellow ? '#FFF8EE' : 'white', fillColor: '#FFCC87', buttonColor: undefined };
}
