import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';

/** The run-time state as after a first start. */
export function resetState(): void {
  const defaults = new State();
  for (const name of Object.keys(gState)) if (!(name in defaults)) Reflect.deleteProperty(gState, name);
  Object.assign(gState, defaults);
}
