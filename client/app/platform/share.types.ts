export interface Shared {
  url: string;
  subject: string;
  message: string;
}
/** Offers something for passing on. Tells whether it was copied, where there is nothing to choose from; rejects when nothing was passed on. */
export type Share = (what: Shared) => Promise<{ wasCopied: boolean }>;
