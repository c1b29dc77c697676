/**
 * The services of the app by name, for what lies further down the folder list and for developer pages, hooks and tests.
 * A module puts its service here as it loads and declares its type next to it.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the modules that register themselves
export interface Registry {}

const holder = globalThis as unknown as { appRegistry?: Partial<Registry> };
holder.appRegistry ??= {};

/** A service that hasn't loaded (yet) is absent. */
export const registry: Partial<Registry> = holder.appRegistry;
