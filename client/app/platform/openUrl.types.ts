/** Shows a web page: on phones inside the app, in the browser in a new tab. */
export type OpenPage = (url: string) => Promise<unknown>;
/** Hands an address to whatever the system opens it with. */
export type OpenOutside = (url: string) => Promise<unknown>;
