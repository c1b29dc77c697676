export type ShowAlert = (text: string) => Promise<void>;
/** Resolves with whether the learner agreed. */
export type Confirm = (question: string, texts: { yes: string; no: string }) => Promise<boolean>;
