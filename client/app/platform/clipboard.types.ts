/** Rejects when the platform doesn't let the app write there. */
export type CopyToClipboard = (text: string) => Promise<unknown>;
