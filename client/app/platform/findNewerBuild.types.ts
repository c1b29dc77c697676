/** Finds out whether the app that runs was replaced by a newer one, whose start it gives. */
export type FindNewerBuild = () => Promise<(() => void) | undefined>;
