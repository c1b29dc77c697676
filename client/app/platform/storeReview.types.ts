/** Asks for a review in the app. Resolves with whether the device could show the question. */
export type RequestStoreReview = () => Promise<boolean>;
export type OpenStorePage = (url: string) => Promise<unknown>;
