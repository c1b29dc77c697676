export type GetOpeningLink = () => Promise<string | null>;
/** Tells of links opened while the app runs. */
export type OnLinkOpened = (listener: (link: { url: string }) => void) => void;
/** Changes the address shown, without loading anything; does nothing where there is none. */
export type PushPath = (path: string) => void;
/** Lets the app begin at its start when it is loaded anew, with the settings that the address holds. */
export type ForgetPath = () => void;
/** Starts the app anew at an address; does nothing where there is none. */
export type LoadPath = (path: string) => void;
