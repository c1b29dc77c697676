/** Calls the listener at each press of the system's back button; it answers whether the press is used up. */
export type OnBackPress = (listener: () => boolean) => void;
/** Notes that something was opened which a press of "back" leaves again. */
export type AddBackStep = () => void;
