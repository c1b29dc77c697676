/** Calls the listener at each press of the system's back button; it answers whether the press is used up. */
export type OnBackPress = (listener: () => boolean) => void;
