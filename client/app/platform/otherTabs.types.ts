/** A browser may have the app open in several tabs, which share what the device keeps. */
export interface OtherTabs {
  tell(what: TabNews): void;
  /** After a log-in or log-out elsewhere the tab loads anew. It waits for what the listeners promise, but not for long. */
  listen(listener: (what: TabNews) => unknown): void;
  /** Does something while no other tab does such a thing: what it reads from the device stays so until it has written. */
  alone(work: () => Promise<void>): Promise<void>;
}

export type TabNews = 'wrote records' | 'logged in' | 'logged out';
