import { State } from './defaultState';
import { registry } from './registry';
import type { GState } from './stateTypes';

declare module './registry' {
  interface Registry {
    gState: GState;
  }
}

/** The one mutable record of all run-time state. */
export const gState = new State() as GState;
registry.gState = gState;

/** Sets a field whose name comes from outside: the server, a stored record, developer code. */
export function setGStateField(name: string, value: unknown): void {
  if (name === '__proto__') return;
  (gState as unknown as Record<string, unknown>)[name] = value;
}
