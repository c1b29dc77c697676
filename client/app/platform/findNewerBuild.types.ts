/** Finds out whether the app that runs was replaced by a newer one. Gives what starts that one at a path. */
export type FindNewerBuild = () => Promise<((path: string) => void) | undefined>;
