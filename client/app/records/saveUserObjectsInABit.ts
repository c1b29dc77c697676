/*
 * Holds changed records for 350 ms unless told otherwise, then saves them. A timer saves only what
 * it can still delete from the shared set, so what takeWaitingUserObjects has handed out isn't
 * saved again by its timer.
 */
import { settings } from '@/core/settings';
import { saveUserObjects } from './saveUserObjects';
import { laterInSession, onSessionEnd } from './session';
import type { UserObject } from './UserObject';

const waiting = new Set<UserObject | UserObject[]>();
onSessionEnd(() => waiting.clear());

export function saveUserObjectsInABit(objects: UserObject | UserObject[], ms?: number): void {
  if (!objects) throw new Error('No learner records to save');
  if (settings.dontUpdateScreen) return;
  waiting.add(objects);
  laterInSession(() => {
    if (waiting.delete(objects)) saveUserObjects(objects);
  }, ms || 350);
}

/** The learner leaves the app: what waits to be saved can't wait. */
export function takeWaitingUserObjects(): UserObject[] {
  const objects = [...waiting].flat();
  waiting.clear();
  return objects;
}
