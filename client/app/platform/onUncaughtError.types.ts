/** Hands every error that nobody caught to the handler, in place of what the platform would do with it. */
export type OnUncaughtError = (handler: (error: unknown, isFatal: boolean) => void) => void;
