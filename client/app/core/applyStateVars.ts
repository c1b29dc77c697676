import { State } from './defaultState';
import { gState, setGStateField } from './gState';
import { isDevMode } from './isDevMode';

/** Takes over the fields that the state has, as they are: plain records don't become objects of a class here. */
export function applyStateVars(record: object): void {
  if (isDevMode) {
    if (record instanceof State) throw new Error('3ab90f61e7');
    if (!record || typeof record !== 'object' || Array.isArray(record)) throw new Error('d27c5e08b4');
  }
  for (const [name, value] of Object.entries(record)) {
    if (Object.hasOwn(gState, name)) setGStateField(name, value);
    else if (isDevMode) console.log(`Field not found in gState: ${name}`);
  }
}
