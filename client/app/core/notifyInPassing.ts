import { startTransition } from 'react';
import type { EventName } from './EventName';
import { notify } from './notify';

/** Publishes an event that views may answer a moment later, so that what matters more is on screen first. */
export const notifyInPassing = (name: EventName) => startTransition(() => notify(name));
